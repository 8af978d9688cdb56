/*
 * Shows one mark in large type under a heading, which is that of the final grade unless a title is
 * given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { AccessSummary } from '../AccessMarksApi';

interface AccessMarksExamProps {
  /** Absent: it is the final grade. */
  title?: string | null;
  /**
   * A number, a string or null, as the back end sends it; it goes to `writeNumber` unchanged.
   */
  mark: AccessSummary['nota_final'];
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.regular, color: colors.general_2 },
    mark: {
      ...fonts.roboto_bold_24,
      color: readableColor(colors.secondary, colors.base),
      marginTop: dimensions.margin_s / 2,
    },
  });

/** One mark under what it is for. */
export function AccessMarksExam({ title, mark }: AccessMarksExamProps) {
  const styles = useStyles(getStyles);
  // The fallback uses `||` rather than `??`, so an empty title also gives way to the final grade's
  // label, not just null or undefined. The title is announced as a header, which lets screen
  // reader users move between marks.
  return (
    <View testID="accessMarksExam">
      <Text style={styles.title} accessibilityRole="header">
        {title || t('access_marks_summary_final_mark')}
      </Text>
      <Text style={styles.mark}>{writeNumber(mark)}</Text>
    </View>
  );
}
