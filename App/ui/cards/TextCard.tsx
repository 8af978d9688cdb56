/*
 * Shows a text in a card, with a small label above it and a dropdown icon beside it where asked
 * for. While loading, a placeholder replaces all three. The props for pressing go straight to
 * `Card`.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { BasicPlaceholder } from '../placeholders/BasicPlaceholder';
import { Card, type CardProps } from './Card';

export interface TextCardProps extends Pick<CardProps, 'onPress' | 'activeOpacity' | 'showArrowIcon'> {
  text?: string | null;
  /** A small text above the main one. */
  label?: string;
  isLoading?: boolean;
  /**
   * The icon is only drawn; a press on it belongs to the card.
   */
  iconShow?: boolean;
  /** Minimum height. */
  size?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * `flex: 1` on the text pushes the icon to the far end of the row and makes a long text wrap
 * before it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { minHeight: dimensions.margin_l },
    content: { justifyContent: 'center', paddingVertical: dimensions.margin_s / 2 },
    loading: { paddingVertical: dimensions.margin_m },
    label: { ...fonts.roboto_regular_10, color: colors.general_2 },
    row: { flexDirection: 'row' },
    text: { ...fonts.mediumRegular, color: colors.general_1, flex: 1 },
  });

/**
 * `card` collects what isn't named here, that is `onPress`, `activeOpacity` and `showArrowIcon`.
 * They are passed on during loading too, so the placeholder doesn't take the press away.
 */
export function TextCard({ text, label, isLoading, iconShow, size, textStyle, style, ...card }: TextCardProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // `style` goes to the outer view, so it places the card without changing its surface. A `size`
  // of 80 replaces the default minimum height, while 0 or none keeps it.
  return (
    <View style={style}>
      <Card
        {...card}
        style={[styles.card, !!size && { minHeight: size }]}
        contentStyle={[styles.content, isLoading && styles.loading]}
      >
        {isLoading ? (
          <BasicPlaceholder />
        ) : (
          <>
            {!!label && <Text style={styles.label}>{label}</Text>}
            <View style={styles.row}>
              <Text style={[styles.text, textStyle]} accessibilityRole="header">
                {text}
              </Text>
              {iconShow && <ThemeIcon icon={images.dropdown} color={colors.general_2} />}
            </View>
          </>
        )}
      </Card>
    </View>
  );
}
