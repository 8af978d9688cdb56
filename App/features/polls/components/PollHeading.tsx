/*
 * Shows the icon, name and status of a poll, and below them an error text when its stored answers
 * couldn't be had. All but that text is derived from the poll's record: pollIcon picks the picture
 * by the name, and PollsStatus works out the state by itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { showWord } from '../../../core/i18n/knownWords';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { CircleXLarge } from '../../../ui/pictures/CircleXLarge';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { PollSummary } from '../PollsApi';
import { pollIcon } from '../pollRules';
import { PollsStatus } from './PollsStatus';

interface PollHeadingProps {
  /**
   * May be undefined, as when the list has come without this poll. Then the icon is 'star', and
   * PollsStatus gets to its last case, with the subtitle of a poll that can't be edited.
   */
  poll?: PollSummary;
  /** The stored answers can't be had: the questions may stand there as if they had never been answered. */
  lacksAnswers: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    heading: { alignItems: 'center', gap: dimensions.margin_s, margin: dimensions.margin_m },
    name: { ...fonts.title2, color: colors.general_1, textAlign: 'center' },
    status: { alignSelf: 'stretch' },
    failure: { ...fonts.regular, color: colors.general_2, textAlign: 'center' },
  });

/** What stands above the questions of a poll. */
export function PollHeading({ poll, lacksAnswers }: PollHeadingProps) {
  // The images are looked up by the name that pollIcon returns, so a new name there needs a
  // picture in the theme.
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.heading}>
      <CircleXLarge backgroundColor={colors.primary_90}>
        <ThemeIcon icon={images[pollIcon(poll)]} size={dimensions.icon_size_medium} color={colors.general_1} />
      </CircleXLarge>
      <Text style={styles.name} accessibilityRole="header">
        {showWord(poll?.nombre_encuesta)}
      </Text>
      <PollsStatus data={poll} style={styles.status} />
      {lacksAnswers && <Text style={styles.failure}>{t('service_error_description')}</Text>}
    </View>
  );
}
