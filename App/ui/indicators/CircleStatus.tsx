/*
 * Shows a number or short text inside a circle, with a label beneath it. The size picks one of the
 * circle components, and the number's colour is passed through readableColor together with the
 * background before it is drawn. The same content then goes into a plain view or, when there is an
 * onPress, into a Touchable.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { CircleLarge } from '../pictures/CircleLarge';
import { CircleRegular } from '../pictures/CircleRegular';
import { CircleSmall } from '../pictures/CircleSmall';
import { CircleXLarge } from '../pictures/CircleXLarge';
import { CircleXXLarge } from '../pictures/CircleXXLarge';

const CIRCLES = {
  small: CircleSmall,
  regular: CircleRegular,
  large: CircleLarge,
  xLarge: CircleXLarge,
  xxLarge: CircleXXLarge,
};

export interface CircleStatusProps {
  number?: number | string | null;
  label?: string;
  numberColor?: string;
  backgroundColor?: string;
  size?: keyof typeof CIRCLES;
  labelStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    // The label is read first.
    container: { flexDirection: 'column-reverse', justifyContent: 'flex-end', alignItems: 'center' },
    number: fonts.roboto_bold_18,
    label: { ...fonts.regular, color: colors.general_2, marginTop: dimensions.margin_s / 2, textAlign: 'center' },
  });

export function CircleStatus({
  number,
  label = '',
  numberColor,
  backgroundColor,
  size = 'small',
  labelStyle,
  onPress,
  disabled,
  style,
}: CircleStatusProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The default of `size` covers only undefined; a null or unknown size at run time finds no
  // circle here and gets the small one.
  const Circle = CIRCLES[size] ?? CircleSmall;
  // Without a background the colour is matched against colors.base, while the circle itself still
  // receives undefined and keeps its own default.
  const color = readableColor(numberColor ?? colors.general_1, backgroundColor ?? colors.base);
  const content = (
    <>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <Circle backgroundColor={backgroundColor}>
        <Text style={[styles.number, { color }]}>{number}</Text>
      </Circle>
    </>
  );
  // Without a handler, `accessible` joins label and number into one element for screen readers.
  // `disabled` matters only in the branch below.
  if (!onPress) {
    return (
      <View style={[styles.container, style]} accessible>
        {content}
      </View>
    );
  }
  return (
    <Touchable style={[styles.container, style]} onPress={onPress} disabled={disabled}>
      {content}
    </Touchable>
  );
}
