/*
 * Draws a square box around its children, as a button when there is something to press and as a
 * plain view otherwise.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useStyles } from '../../core/theme/useStyles';
import { ButtonStyles } from '../buttons/ButtonStyles';
import { Touchable } from '../buttons/Touchable';

export interface SquareProps {
  children?: ReactNode;
  onPress?: () => void;
  onPressIn?: () => void;
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Square({ children, onPress, onPressIn, isActive, style }: SquareProps) {
  // Both branches share this style, and the hook in it has to run before either returns.
  const box = [useStyles(ButtonStyles).buttonContainerSquare, style];
  // One handler of the two is enough to make it a button, whose spoken text offers removal when
  // `isActive` and addition otherwise.
  if (!onPress && !onPressIn) {
    return (
      <View style={box} testID="viewSquare">
        {children}
      </View>
    );
  }
  return (
    <Touchable
      style={box}
      onPress={onPress}
      onPressIn={onPressIn}
      accessibityText={t(isActive ? 'accessibility_remove_widgets' : 'accessibility_add_widgets')}
      testID="Square"
    >
      {children}
    </Touchable>
  );
}
