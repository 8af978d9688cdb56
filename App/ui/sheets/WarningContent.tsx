/*
 * Lays out a question with an icon, a title, an optional subtitle and two answers, the second
 * drawn as a link. It holds no state and closes nothing itself, so each answer's onPress has to do
 * whatever should follow.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { IconComponent } from '../../core/theme/icon';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton, type FullButtonProps } from '../buttons/FullButton';
import { ThemeIcon } from '../pictures/ThemeIcon';

/**
 * Callers choose just the text and the action; the looks of both buttons are settled here.
 */
type Answer = Pick<FullButtonProps, 'title' | 'onPress'>;

interface WarningContentProps {
  icon?: IconComponent;
  /**
   * Null and undefined fall back to the theme's size, but 0 is kept.
   */
  iconSize?: number;
  title: string;
  /**
   * An empty one draws nothing: `!!` turns it into false, as a bare string must not stand directly
   * in a View.
   */
  subtitle?: string;
  button: Answer;
  linkButton: Answer;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_m },
    title: { ...fonts.bold, color: colors.general_1, textAlign: 'center' },
    subtitle: { ...fonts.mediumRegular, color: colors.general_1, textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  });

/** What a sheet shows that asks before something is lost. */
export function WarningContent({ icon, iconSize, title, subtitle, button, linkButton }: WarningContentProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.content}>
      <ThemeIcon
        icon={icon ?? images.alertTriangle}
        size={iconSize ?? dimensions.size_64}
        color={colors.warning_text}
      />
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      <FullButton {...button} style={styles.button} />
      <FullButton {...linkButton} useLinkStyle style={styles.button} />
    </View>
  );
}
