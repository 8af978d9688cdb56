/*
 * Shows a coloured card that tells how far a poll has been answered. getPollStatus picks the
 * title, icon and colours from the record and the theme; the component then keeps its subtitle for
 * an editable poll and replaces it for one that no longer takes answers.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { PollSummary } from '../PollsApi';
import { isEditable } from '../pollRules';

const getStyles = ({ dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    texts: { flex: 1, gap: dimensions.margin_s / 2 },
    title: fonts.mediumSmall,
    subtitle: fonts.regular,
  });

/**
 * The order of the cases counts. With completada 'N' and 3 unanswered questions the poll is shown
 * as incomplete; with 'S' and 3 it is shown as having missing questions.
 */
function getPollStatus(poll: PollSummary | undefined, { colors, images }: Theme) {
  if (poll?.completada === 'N') {
    return {
      title: t('polls_status_incompleted'),
      subtitle: t('polls_status_editable_subtitle'),
      icon: images.alert,
      textColor: colors.warning_text,
      backgroundColor: colors.warning,
      borderAlpha: '15',
    };
  }
  const subtitle = t('polls_status_editable_completed_subtitle');
  // The count may come as text, and '2' becomes 2. Null becomes 0 and undefined becomes NaN;
  // neither is above 0, so both go on to the last case.
  if (Number(poll?.preguntas_sin_contestar) > 0) {
    return {
      title: t('polls_status_missing_questions'),
      subtitle,
      icon: images.alertTriangle,
      textColor: colors.general_1,
      backgroundColor: colors.info,
      borderAlpha: '35',
    };
  }
  // What remains, which includes a missing record and a completada other than 'N'.
  return {
    title: t('polls_status_completed'),
    subtitle,
    icon: images.info,
    textColor: colors.success_text,
    backgroundColor: colors.success,
    borderAlpha: '35',
  };
}

/** How far a poll is answered, and whether it still takes answers. */
export function PollsStatus({ data, style }: { data?: PollSummary; style?: StyleProp<ViewStyle> }) {
  const { theme, isDark } = useTheme();
  const styles = useStyles(getStyles);
  const { title, subtitle, icon, textColor, backgroundColor, borderAlpha } = getPollStatus(data, theme);
  // The alpha is two hex digits put after the text colour, so the text colours used above have to
  // be six-digit hex strings. In dark mode the border has the full colour.
  const border = { borderWidth: theme.dimensions.border_ml, borderColor: isDark ? textColor : textColor + borderAlpha };
  return (
    <Card notShadow containerStyle={style} style={[{ backgroundColor }, border]} contentStyle={styles.content}>
      <ThemeIcon icon={icon} small color={textColor} />
      <View style={styles.texts}>
        <Text style={[styles.title, { color: textColor }]}>{title}</Text>
        <Text style={[styles.subtitle, { color: textColor }]}>
          {isEditable(data) ? subtitle : t('polls_status_no_editable_subtitle')}
        </Text>
      </View>
    </Card>
  );
}
