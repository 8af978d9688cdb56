/*
 * Lays out a translated title and a clear button at the two ends of one row. It holds no state and
 * clears nothing itself: the press goes straight to the caller, who owns the filters.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from '../buttons/Button';

export interface CleanFiltersSectionProps {
  onPressClean?: () => void;
  /**
   * Applied after the row's own style, so it can override the margins set here.
   */
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: dimensions.margin_m,
      marginBottom: dimensions.margin_s,
      marginHorizontal: dimensions.margin_m,
    },
    title: { ...fonts.roboto_medium_18, color: colors.general_1 },
  });

/** The head of a filter screen. */
export function CleanFiltersSection({ onPressClean, style }: CleanFiltersSectionProps) {
  // Goes through the hook because colours, fonts and margins come from the theme.
  const styles = useStyles(getStyles);
  return (
    <View style={[styles.row, style]} testID="CleanFiltersSection">
      <Text style={styles.title}>{t('filter_screen_search_title')}</Text>
      <Button label={t('filter_screen_clean')} onPress={onPressClean} />
    </View>
  );
}
