/*
 * Hands a text or address to the platform's sharing, from an icon with an optional label. The box
 * follows the label: a row that can hold both, or a square for the icon alone.
 */
import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { readableColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { shareLink } from '../../platform/share';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { useActionLabel } from './actionSubject';
import { ButtonStyles } from './ButtonStyles';
import { Touchable } from './Touchable';

export interface ShareButtonProps {
  /** The text or address to share. */
  data?: string;
  /** White when absent, or what else can be read on a header. */
  color?: string;
  small?: boolean;
  /**
   * Only switches the text on; the wording itself is always the translated one.
   */
  label?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export function ShareButton({ data, color, small, label, labelStyle, style }: ShareButtonProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(ButtonStyles);
  // Without a subject-specific label, the plain translated word is spoken.
  const text = useActionLabel(t('share_tag')) ?? t('share_tag');
  // Empty data makes the press do nothing. The sharing is asynchronous and nobody awaits it, so a
  // failure is caught and logged here instead of becoming an unhandled rejection.
  return (
    <Touchable
      style={[label ? styles.buttonContainer : styles.buttonContainerSquare, style]}
      onPress={() => data && shareLink({ url: data, title: t('share_tag') }).catch(console.log)}
      accessibityText={text}
    >
      <ThemeIcon icon={images.share} small={small} color={color ?? readableColor(colors.white, colors.primary)} />
      {label && <Text style={[styles.getNavigationLabel(small, small), labelStyle]}>{t('share_tag')}</Text>}
    </Touchable>
  );
}
