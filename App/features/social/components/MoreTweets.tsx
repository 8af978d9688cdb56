/*
 * Draws the card that ends the row of tweets, by giving `MoreCard` an icon, a translated text and
 * styles from the theme. What a press opens is up to the caller.
 */
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { MoreCard } from '../../shared/widgets/MoreCard';

/**
 * The half of `margin_s` taken off the side margin equals the margin that a `TweetCard` has around
 * itself.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    column: { paddingHorizontal: 0, marginHorizontal: dimensions.size_96 - dimensions.margin_s / 2 },
    text: {
      color: readableColor(colors.terciary, colors.general_background),
      marginTop: dimensions.margin_l,
      width: '60%',
    },
  });

/** Closes the row of tweets. */
export function MoreTweets({ onPress }: { onPress: () => void }) {
  const styles = useStyles(getStyles);
  return (
    <MoreCard
      icon={useTheme().theme.images.twitter}
      text={t('tweets_more')}
      onPress={onPress}
      style={styles.column}
      textStyle={styles.text}
    />
  );
}
