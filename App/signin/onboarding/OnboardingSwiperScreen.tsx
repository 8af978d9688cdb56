/*
 * Shows the onboarding slides side by side in a horizontal pager and leads the user through them
 * to the final onboarding screen. The index state says which slide is on show; it follows the
 * scroll events while the pager glides and is set directly when it jumps. A slide's button either
 * moves on at once or opens the slide's own screen, and in that case the position is kept in a ref
 * until the focus comes back and the pager can move on. The refs hold what must outlast a render
 * without causing one.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { checkGoBack } from '../../core/menu/checkGoBack';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import type { OnboardingSlide } from '../../core/menu/webviewSlice';
import type { RouteName } from '../../core/routes';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { BuildConfig } from '../../platform/BuildConfig';
import { Button } from '../../ui/buttons/Button';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';
import { useFocus } from '../../ui/hooks/useFocus';
import { ScreenView } from '../../ui/screens/ScreenView';
import { OnboardingSlidePage } from './OnboardingSlidePage';

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center' },
    leave: { flex: 1 },
    skip: { marginRight: dimensions.margin_m },
    pager: { flex: 1, marginBottom: dimensions.margin_xxl },
    dots: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      flexDirection: 'row',
      justifyContent: 'center',
      gap: dimensions.margin_s,
    },
    dot: {
      width: dimensions.margin_s,
      height: dimensions.margin_s,
      borderRadius: dimensions.margin_s,
      backgroundColor: colors.general_3,
    },
    currentDot: { backgroundColor: readableColor(colors.primary, colors.general_background) },
  });

/** A second tap so soon after the first isn't meant for the slide that has come meanwhile. */
const DOUBLE_TAP = 300;
const NO_SLIDES: OnboardingSlide[] = [];

export function OnboardingSwiperScreen() {
  const navigation = useNavigation();
  const opener: ScreenOpener = navigation;
  const styles = useStyles(getStyles);
  // Without slides, last is -1 and index stays 0, so no skip button is drawn and any step forward
  // would lead to the final screen.
  const slides = useAppSelector((state) => state.webview.onboardingSlides) ?? NO_SLIDES;
  const [index, setIndex] = useState(0);
  // Zero until the pager has been laid out; onScroll checks for it before it divides.
  const [width, setWidth] = useState(0);
  const pager = useRef<ScrollView>(null);
  /** The slide whose screen is open. */
  const navigationIndex = useRef<number>(undefined);
  const lastPress = useRef(0);
  const last = slides.length - 1;

  const navigateToScreen = (screen: RouteName) =>
    opener.navigate(screen, { useTransparentHeader: true, showOnboardingNextButton: true });
  // An animated move leaves the index alone, since the scroll events update it on the way. A jump
  // sets it here, so that the new slide is on show without waiting for an event. With a width of
  // 400, position 2 lies at x = 800.
  const moveTo = (position: number, animated: boolean) => {
    if (!animated) setIndex(position);
    pager.current?.scrollTo({ x: position * width, animated });
  };
  // The slide stays when the phone is turned, also under the screen that it has opened.
  useLayoutEffect(() => moveTo(index, false), [width]);
  // The index changes once a slide is more than half in view: at a width of 400, an offset of 500
  // gives 1.25 and stays on slide 1, while 600 gives 1.5 and counts as slide 2.
  const onScroll = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    // Until the slides have the pager's new width, the place says nothing.
    if (width && Math.abs(layoutMeasurement.width - width) < 1) setIndex(Math.round(contentOffset.x / width));
  };
  const navigateNextScreen = (position: number) => {
    if (position >= last) navigateToScreen(ScreenCodes.login.onboarding.final);
    else moveTo(position + 1, false);
  };
  // Skipping goes to the last slide, not out of the onboarding: of four slides, a skip on index 1
  // glides past 2 and stops at 3.
  const onPressSkip = () => {
    if (index >= last) navigateNextScreen(index);
    else moveTo(last, true);
  };
  const onPressButton = ({ screen, skip }: OnboardingSlide['button'], position: number) => {
    const sincePress = Date.now() - lastPress.current;
    // The time is noted even for a tap that is then ignored, so taps at 0, 200 and 400 ms count as
    // one: each comes 200 ms after the one before.
    lastPress.current = Date.now();
    if (sincePress < DOUBLE_TAP) return;
    if (skip) {
      navigateNextScreen(position);
      return;
    }
    // Noted before the navigation, because the focus handler needs it to know which slide the user
    // returns from.
    navigationIndex.current = position;
    navigateToScreen(screen);
  };

  // Whoever comes back from a slide's screen is done with the slide.
  useFocus(() => {
    // Read and cleared in one go, so one return moves on by one slide. On the first focus, or on
    // coming back from the final screen, it is undefined and the pager stays where it is.
    const position = navigationIndex.current;
    navigationIndex.current = undefined;
    // The tap that has led away counts no longer.
    lastPress.current = 0;
    if (position !== undefined) navigateNextScreen(position);
  });

  const goBack = BuildConfig.SDK ? () => checkGoBack(navigation, undefined, undefined, true) : undefined;
  return (
    <ScreenView fullScreen useTransparentStatusBar goBack={goBack}>
      <View style={styles.header}>
        <TransparentHeader close={BuildConfig.SDK} goBack={goBack} style={styles.leave} />
        {slides[index]?.skippable && (
          <Button label={t('onboarding_skip_button_label')} onPress={onPressSkip} style={styles.skip} />
        )}
      </View>
      <View
        style={styles.pager}
        // A screen under another one measures nothing.
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
      >
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
        >
          {slides.map((slide, position) => (
            <OnboardingSlidePage
              key={slide.button.screen}
              slide={slide}
              width={width}
              isShown={position === index}
              onPress={() => onPressButton(slide.button, position)}
            />
          ))}
        </ScrollView>
        {!BuildConfig.SDK && (
          <View style={styles.dots} aria-hidden pointerEvents="none">
            {slides.map(({ button }, position) => (
              <View key={button.screen} style={[styles.dot, position === index && styles.currentDot]} />
            ))}
          </View>
        )}
      </View>
    </ScreenView>
  );
}
