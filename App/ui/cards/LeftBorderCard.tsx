/*
 * Wraps its children in a card that can carry a coloured strip along the left edge. The padding
 * sits on the body instead of the card's content, so that the strip reaches the edge while the
 * children keep their distance.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Card } from './Card';

export interface LeftBorderCardProps {
  standOutCard?: boolean;
  /**
   * Matters only with `standOutCard`. Without it the strip takes the primary colour, adapted to
   * the card's base colour.
   */
  borderColor?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the body beside the strip, not to the card's content, so a padding given here leaves
   * the strip in place.
   */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    content: { padding: 0 },
    row: { flexDirection: 'row', flex: 1 },
    strip: {
      width: dimensions.margin_s / 2,
      borderTopLeftRadius: dimensions.border_radius_regular,
      borderBottomLeftRadius: dimensions.border_radius_regular,
    },
    body: { flex: 1, padding: dimensions.margin_m },
  });

export function LeftBorderCard({
  standOutCard,
  borderColor,
  onPress,
  style,
  contentStyle,
  children,
  testID,
}: LeftBorderCardProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Card style={style} onPress={onPress} contentStyle={styles.content} testID={testID}>
      <View style={styles.row}>
        {standOutCard && (
          <View
            style={[styles.strip, { backgroundColor: borderColor ?? readableColor(colors.primary, colors.base) }]}
          />
        )}
        <View style={[styles.body, contentStyle]}>{children}</View>
      </View>
    </Card>
  );
}
