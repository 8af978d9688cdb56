/*
 * Shows how many workplaces are occupied, as a text and as a bar. Both rest on the same two
 * counts, picked by status from the list in the props, so they agree with each other.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { PercentBar } from '../../../ui/indicators/PercentBar';
import type { SpaceStatusCount } from '../SpacesUseApi';
import { FREE, OCCUPIED } from '../spaceTables';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    box: { marginHorizontal: dimensions.margin_m, gap: dimensions.margin_s },
    row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: dimensions.margin_m },
    title: { ...fonts.mediumRegular, color: colors.general_1, flexShrink: 1 },
    numbers: { ...fonts.medium, color: colors.general_1 },
  });

/** How many of the workplaces that anyone may take are occupied. */
export function OccupancyPercentBar({ counts }: { counts: readonly SpaceStatusCount[] }) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // A status that the list lacks, or whose count is null, is taken as 0.
  const countOf = (status: string) => counts.find(({ id_estado }) => id_estado === status)?.num_espacios ?? 0;
  const occupied = countOf(OCCUPIED);
  // Other statuses don't enter the total: 6 free, 2 occupied and 3 reserved read as 2 of 8, and
  // the bar gets 0.25. With a total of 0 the bar gets 0, as 0 / 0 would be NaN.
  const total = countOf(FREE) + occupied;
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text style={styles.title}>{t('spaces_occupied_title')}</Text>
        <Text style={styles.numbers}>{`${occupied} ${t('of')} ${total}`}</Text>
      </View>
      <PercentBar percent={total ? occupied / total : 0} color={colors.status_light_red_2} />
    </View>
  );
}
