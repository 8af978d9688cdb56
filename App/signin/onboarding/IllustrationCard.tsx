/*
 * Draws a title and a description in the centre, under an illustration if one is given. The
 * picture's size follows the theme but is capped by the height of the window.
 */
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { IllustrationProps } from '../../Assets/illustrations/illustrations';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';

interface IllustrationCardProps {
  /**
   * Left out by OnboardingFrame, which has its picture in the header above the card.
   */
  illustration?: ComponentType<IllustrationProps>;
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The largest share of the window's height that the picture may take: 120 in a window 400 high,
 * unless image_xxl is smaller still.
 */
const MAX_HEIGHT = 0.3;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { alignItems: 'center' },
    illustration: { color: colors.primary_70 },
    title: {
      ...fonts.roboto_bold_24,
      color: colors.general_1,
      textAlign: 'center',
      marginBottom: dimensions.margin_s,
    },
    description: { ...fonts.mediumRegular, color: colors.general_2, textAlign: 'center' },
  });

export function IllustrationCard({ illustration: Illustration, title, description, style }: IllustrationCardProps) {
  const { colors, dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // On a phone held sideways the texts have to fit too.
  const height = Math.min(dimensions.image_xxl, useWindowDimensions().height * MAX_HEIGHT);
  // The width is worked out from the height with the ratio of image_xxxl to image_xxl, so a
  // picture that was capped keeps its proportions: at half of image_xxl it is half of image_xxxl
  // wide.
  return (
    <View style={[styles.card, style]} testID="IllustrationCard">
      {Illustration && (
        <Illustration
          width={(height * dimensions.image_xxxl) / dimensions.image_xxl}
          height={height}
          fill={colors.primary}
          style={styles.illustration}
        />
      )}
      <Text style={styles.title} accessible accessibilityRole="header">
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
    </View>
  );
}
