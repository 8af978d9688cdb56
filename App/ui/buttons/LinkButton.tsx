/*
 * Draws a link as an icon, a label or both, straight on Touchable instead of through Button. A
 * press runs the caller's handler or else opens the address outside, while `onPressOut` is passed
 * along separately and does not replace the opening.
 */
import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { openOutside } from '../openOutside';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { useActionLabel } from './actionSubject';
import { ButtonStyles } from './ButtonStyles';
import { Touchable } from './Touchable';

export interface LinkButtonProps {
  link?: string | null;
  /** Replaces the opening of `link`. */
  onPress?: () => void;
  /**
   * React Native also calls this when a touch ends without counting as a press, so it must not
   * depend on the link having been opened.
   */
  onPressOut?: () => void;
  icon?: IconComponent;
  showIcon?: boolean;
  label?: string;
  /** Shows the label also when none is given, with the default text. */
  showLabel?: boolean;
  smallText?: boolean;
  smallIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  activeFlex?: boolean;
}

export function LinkButton({
  link,
  onPress,
  onPressOut,
  icon,
  showIcon = true,
  label,
  showLabel,
  smallText,
  smallIcon,
  style,
  activeFlex,
}: LinkButtonProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(ButtonStyles);
  // An empty label counts as none, hence `||`. The default text is then still spoken, but is drawn
  // only with `showLabel`.
  const text = label || t('contact_buttons_web');
  // A missing or empty address makes the press do nothing.
  const open = () => {
    if (link) openOutside(link);
  };
  return (
    <Touchable
      style={[styles.buttonContainer, style]}
      onPress={onPress ?? open}
      onPressOut={onPressOut}
      activeFlex={activeFlex}
      accessibityText={useActionLabel(text) ?? text}
    >
      {showIcon && <ThemeIcon icon={icon ?? images.link} small={smallText || smallIcon} />}
      {(showLabel || !!label) && <Text style={styles.getDefaultLabel2(smallText, smallIcon, showIcon)}>{text}</Text>}
    </Touchable>
  );
}
