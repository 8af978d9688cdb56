/*
 * Lays out an onboarding screen: picture, title and description above, a round button with its
 * text below, all in one scroll view. The callers supply the contents and what a press does;
 * IllustrationHeader draws the picture and IllustrationCard the texts.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { IllustrationProps } from '../../Assets/illustrations/illustrations';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { CircularButton } from '../../ui/buttons/CircularButton';
import { BouncesView } from '../../ui/lists/BouncesView';
import { ScreenView } from '../../ui/screens/ScreenView';
import { IllustrationCard } from './IllustrationCard';
import { IllustrationHeader } from './IllustrationHeader';

interface OnboardingFrameProps {
  image: ComponentType<IllustrationProps>;
  title: string;
  description: string;
  /**
   * Used twice, as the visible text and as the accessibility text of the round button, which shows
   * nothing but an arrow.
   */
  button: string;
  isButtonTextShown?: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
  /** What Android's back button does, instead of going back. */
  onBackButton?: () => void;
}

/**
 * The growing content with space between keeps the button at the bottom of a tall screen; on a
 * short one it follows the texts and is reached by scrolling.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    scroll: { flexGrow: 1, justifyContent: 'space-between' },
    card: { marginTop: dimensions.margin_m, marginHorizontal: dimensions.margin_xl },
    foot: {
      alignItems: 'center',
      gap: dimensions.margin_m,
      marginTop: dimensions.margin_l,
      marginBottom: dimensions.margin_xl,
    },
    buttonText: { ...fonts.large, color: colors.general_1, textAlign: 'center' },
  });

/** What the first and the last screen of the onboarding share. */
export function OnboardingFrame({
  image,
  title,
  description,
  button,
  isButtonTextShown = true,
  onPress,
  accessibilityLabel,
  onBackButton,
}: OnboardingFrameProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The safe area is turned off so that the coloured shape can reach the top edge behind the
  // status bar; IllustrationHeader adds the inset for its own header. The back handler goes to
  // ScreenView alone, not to that header.
  return (
    <ScreenView fullScreen disableSafeArea useTransparentStatusBar goBack={onBackButton}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.scroll}
        accessibilityLabel={accessibilityLabel}
      >
        <View>
          <BouncesView />
          <IllustrationHeader image={image} />
          <IllustrationCard title={title} description={description} style={styles.card} />
        </View>
        <View style={styles.foot}>
          {isButtonTextShown && <Text style={styles.buttonText}>{button}</Text>}
          <CircularButton icon={images.arrowRight} accessibilityText={button} onPress={onPress} />
        </View>
      </ScrollView>
    </ScreenView>
  );
}
