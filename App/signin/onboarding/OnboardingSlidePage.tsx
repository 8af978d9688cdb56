/*
 * Draws one slide of the onboarding, with the illustration card above and the button below, in a
 * page as wide as the parent says. The slide's data and the tap handler come from the parent too,
 * and so does isShown, which decides both when the page takes the focus and whether assistive
 * technology can reach it.
 */
import { useRef } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import type { OnboardingSlide } from '../../core/menu/webviewSlice';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { focusElement } from '../../platform/accessibility';
import { SecondaryButton } from '../../ui/buttons/SecondaryButton';
import { useOnSuccess } from '../../ui/hooks/useOnSuccess';
import { IllustrationCard } from './IllustrationCard';

interface OnboardingSlidePageProps {
  slide: OnboardingSlide;
  width: number;
  isShown: boolean;
  onPress: () => void;
}

/** Beside the slide on show: neither a screen reader nor the keyboard may come here. */
const OUT_OF_REACH = { inert: true, 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants' } as const;

/**
 * With flexGrow the content fills at least the height of the page, so space-between pushes the
 * button to the bottom; a longer text makes the page scroll instead.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    slide: { flexGrow: 1, flexShrink: 1 },
    page: { flexGrow: 1, justifyContent: 'space-between', marginHorizontal: dimensions.margin_xl },
    button: { marginTop: dimensions.margin_m, marginBottom: dimensions.size_64 },
  });

export function OnboardingSlidePage({ slide, width, isShown, onPress }: OnboardingSlidePageProps) {
  const styles = useStyles(getStyles);
  const page = useRef<View>(null);
  // The ref points to the outer view, whose tabIndex of -1 lets code focus it while the Tab key
  // passes it by.
  useOnSuccess(isShown, () => focusElement(page));

  const { illustration, title, description, button } = slide;
  return (
    <View
      ref={page}
      tabIndex={-1}
      accessible={Platform.OS === 'android'}
      style={[styles.slide, { width }]}
      {...(!isShown && OUT_OF_REACH)}
    >
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <IllustrationCard illustration={illustration} title={title} description={description} />
        <SecondaryButton label={button.title} onPress={onPress} style={styles.button} />
      </ScrollView>
    </View>
  );
}
