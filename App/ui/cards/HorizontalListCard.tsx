/*
 * Shows one card that scrolls sideways, with a section for each element of `data` standing side by
 * side in it. `loading` wins over `data`: three placeholders stand in the row, and the caller's
 * component isn't rendered. With no elements nothing is rendered at all, so the caller needn't
 * hide an empty card.
 */
import type { ComponentType } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { rowStop } from '../lists/rowStop';
import { BasicPlaceholder } from '../placeholders/BasicPlaceholder';
import { Card } from './Card';

export interface HorizontalListCardProps<Item> {
  data?: readonly Item[] | null;
  /** Renders one element of `data`. */
  renderItem: ComponentType<{ data: Item }>;
  loading?: boolean;
  /** What the keyboard's stop at the row is called. */
  label?: string;
  minHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * An undefined item is what makes the render below choose the placeholder, so an undefined element
 * in `data` would look like one that is loading.
 */
const LOADING_SECTIONS = [undefined, undefined, undefined];

/**
 * The row's padding and the card's margin add up to `margin_m` on each side: with 16 and 8 that is
 * 12 + 4 = 16.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    scrollContent: { paddingHorizontal: dimensions.margin_m - dimensions.margin_s / 2 },
    card: { margin: dimensions.margin_s / 2 },
    content: { paddingHorizontal: 0, flexDirection: 'row' },
    section: { flexDirection: 'row', flex: 1, width: dimensions.size_272, paddingHorizontal: dimensions.margin_m },
    separated: { borderLeftWidth: dimensions.border_m, borderLeftColor: colors.general_3 },
  });

export function HorizontalListCard<Item>({
  data,
  renderItem: Section,
  loading,
  label,
  minHeight,
  style,
}: HorizontalListCardProps<Item>) {
  const styles = useStyles(getStyles);
  const items: readonly (Item | undefined)[] = loading ? LOADING_SECTIONS : (data ?? []);
  // This return has to stay below `useStyles`, as hooks must run in every render, also in an empty
  // one.
  if (items.length === 0) return null;
  return (
    <ScrollView
      {...rowStop(label)}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={styles.scrollContent}
    >
      <Card style={styles.card} contentStyle={[styles.content, { minHeight }]}>
        {items.map((item, index) => (
          <View key={index} style={[styles.section, index > 0 && styles.separated]}>
            {item === undefined ? <BasicPlaceholder /> : <Section data={item} />}
          </View>
        ))}
      </Card>
    </ScrollView>
  );
}
