/*
 * Draws the arrow that folds and unfolds a section. It keeps no state: the caller owns visible and
 * changes it on a press, and icon, spoken text and expanded state all follow from that one value.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { ButtonStyles } from './ButtonStyles';
import { Touchable } from './Touchable';

export interface ChevronButtonProps {
  onPress?: () => void;
  /** Whether what the chevron unfolds is shown. */
  visible?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ChevronButton({ onPress, visible = false, style }: ChevronButtonProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(ButtonStyles);
  // The arrow shows what a press will do: up to fold what is open, down to unfold.
  const Chevron = visible ? images.chevronUp : images.chevronDown;
  return (
    <Touchable
      style={[styles.buttonContainerSquare, style]}
      onPress={onPress}
      accessibityText={t(visible ? 'dropdown_hide' : 'show_more_text')}
      accessibilityState={{ expanded: visible }}
    >
      <ThemeIcon icon={Chevron} />
    </Touchable>
  );
}
