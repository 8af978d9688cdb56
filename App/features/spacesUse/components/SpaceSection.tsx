/*
 * Puts a heading above a column of workplace cards and passes `selectAction` down to them, so they
 * show buttons rather than a status. Cards are keyed by position, which works because SpaceCard
 * holds no state of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { SpaceListItem } from '../SpacesUseApi';
import type { SelectAction } from './SpaceActions';
import { SpaceCard } from './SpaceCard';

interface SpaceSectionProps {
  title: string;
  /**
   * An entry without `espacio` draws no card. The length of this list, not the number of cards
   * drawn, decides whether `emptyMessage` appears.
   */
  spaces: readonly SpaceListItem[];
  selectAction: SelectAction;
  emptyMessage?: ReactNode;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    section: { margin: dimensions.margin_m, marginTop: dimensions.margin_s, gap: dimensions.margin_m },
    title: { ...fonts.bold, color: colors.general_1 },
  });

/** A heading and its workplaces. */
export function SpaceSection({ title, spaces, selectAction, emptyMessage }: SpaceSectionProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.section}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {spaces.length === 0 && emptyMessage}
      {spaces.map(
        ({ espacio }, index) => espacio && <SpaceCard key={index} data={espacio} selectAction={selectAction} />,
      )}
    </View>
  );
}
