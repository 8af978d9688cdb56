/*
 * Turns a list of any items into a horizontal row of image cards, with the caller's `toCard`
 * deciding what each one shows. While loading, the row is filled with empty entries that become
 * placeholders; afterwards an empty list gives way to a text.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { SquareImageCard, type SquareImageCardProps } from '../../ui/SquareImageCard';

type Card = Pick<SquareImageCardProps, 'image' | 'alt' | 'onPress' | 'children'>;

interface WidgetCardsProps<Item> {
  items: readonly Item[];
  /** Shows placeholders in place of the cards. */
  isLoading: boolean;
  /**
   * Called only for real items, never for placeholders.
   */
  toCard: (item: Item) => Card;
  emptyText: string;
  /** Closes a row that has cards. */
  lastCard?: ReactElement;
  /** For cards of another size than the usual one. */
  size?: Pick<SquareImageCardProps, 'contentStyle' | 'imageHeight'>;
}

/**
 * Three entries, as many as the list renders at first.
 */
const PLACEHOLDERS = [undefined, undefined, undefined];

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  // Each card carries half the gap, and the row's padding is reduced by it. With margins of 16 and
  // 8, the padding is 12 and the card adds 4, so the first card starts at 16.
  const margin = dimensions.margin_s / 2;
  return StyleSheet.create({
    row: { paddingHorizontal: dimensions.margin_m - margin },
    card: { margin },
    empty: { ...fonts.regular, color: colors.general_1, margin },
  });
};

/** The body of a home widget that shows a row of cards. */
export function WidgetCards<Item>({ items, isLoading, toCard, emptyText, lastCard, size }: WidgetCardsProps<Item>) {
  const styles = useStyles(getStyles);
  // Loading hides items that are already there. As the placeholders count as cards, `lastCard` is
  // shown behind them too.
  const cards: readonly (Item | undefined)[] = isLoading ? PLACEHOLDERS : items;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      data={cards}
      keyExtractor={(_item, index) => String(index)}
      renderItem={({ item }) => (
        <SquareImageCard {...size} {...(item ? toCard(item) : { isLoading: true })} style={styles.card} />
      )}
      initialNumToRender={3}
      ListEmptyComponent={<Text style={styles.empty}>{emptyText}</Text>}
      ListFooterComponent={cards.length > 0 ? lastCard : undefined}
    />
  );
}
