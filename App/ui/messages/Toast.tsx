/*
 * Shows one short message at a time, which fades in, stays a while and fades out. `Toast` holds
 * the current options, set through its ref, and `ToastCard` draws them and runs the animation and
 * the timer. Once the fade-out has ended, the card reports back and `Toast` drops the options,
 * which unmounts the card. A message that comes while another is showing reuses the mounted card,
 * whose effect starts over for the new options.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Platform, StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { announce } from '../../platform/accessibility';
import { startTimeout } from '../../platform/timers';
import { Touchable } from '../buttons/Touchable';
import { ThemeIcon } from '../pictures/ThemeIcon';

/**
 * `text1` is the title and `text2` the message under it. Both may be missing, in which case the
 * type supplies a text.
 */
export interface ToastOptions {
  type: 'success' | 'error' | 'info' | 'warning';
  text1?: string;
  text2?: string;
}

/**
 * Through this handle `hide` removes the toast at once, whereas the close button and the timer let
 * it fade first.
 */
export interface ToastHandle {
  show: (options: ToastOptions) => void;
  hide: () => void;
}

export interface ToastProps {
  ref?: Ref<ToastHandle>;
  /** Distance from the bottom of the screen. */
  position?: number;
  /** Distance from the top of the screen, where the toast stands instead. */
  top?: number;
  /** Milliseconds before the toast hides by itself. */
  visibilityTime?: number;
}

/**
 * In milliseconds, for each direction.
 */
const FADE_TIME = 200;

/** The look of each kind of toast, and the text of one that says nothing. */
export const toastConfig = ({ colors, images }: Theme) => ({
  success: {
    background: colors.success,
    title: colors.success_text,
    message: colors.success_text,
    icon: images.checkCircle,
    text: t('toast_success'),
  },
  error: {
    background: colors.error,
    title: colors.error_text,
    message: colors.error_text,
    icon: images.alert,
    text: t('toast_error'),
  },
  info: {
    background: colors.info,
    title: colors.general_1,
    message: colors.general_2,
    icon: images.info,
    text: t('toast_info'),
  },
  warning: {
    background: colors.warning,
    title: colors.warning_text,
    message: colors.warning_text,
    icon: images.alertTriangle,
    text: t('toast_warning'),
  },
});

const getStyles = ({ dimensions, fonts }: Theme) =>
  StyleSheet.create({
    toast: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      maxWidth: 480,
      padding: dimensions.margin_m,
      borderRadius: dimensions.margin_s,
      shadowColor: '#000000',
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: dimensions.shadow_opacity,
      shadowRadius: dimensions.margin_s,
      elevation: 4,
    },
    texts: { flex: 1, marginHorizontal: dimensions.margin_m, gap: dimensions.margin_s / 2 },
    title: fonts.mediumSmall,
    message: fonts.regular,
  });

interface ToastCardProps {
  options: ToastOptions;
  visibilityTime: number;
  /**
   * Called when a fade-out has run to its end, not when it was interrupted.
   */
  onHidden: () => void;
}

function ToastCard({ options, visibilityTime, onHidden }: ToastCardProps) {
  const { theme } = useTheme();
  const { dimensions, images } = theme;
  const styles = useStyles(getStyles);
  // The initializer runs once per mounted card, so renders share one value. It starts at 0 for the
  // first fade-in to be seen.
  const [opacity] = useState(() => new Animated.Value(0));

  // Starting an animation on a value stops the one already running there, which then reports
  // `finished: false`. So a message that arrives during a fade-out brings the card back to full
  // opacity, and `onHidden` isn't called for the old one. The native driver doesn't exist on the
  // web.
  const fade = (toValue: number, then?: () => void) =>
    Animated.timing(opacity, { toValue, duration: FADE_TIME, useNativeDriver: Platform.OS !== 'web' }).start(
      ({ finished }) => finished && then?.(),
    );
  const hide = () => fade(0, onHidden);

  const look = toastConfig(theme)[options.type];
  // With `text1` "Saved" alone there is no message, just the title. With neither text, the default
  // of the type stands here, and with `text2` that one does, whatever the title.
  const message = options.text2 || (options.text1 ? undefined : look.text);
  // Depends on the identity of `options`, not on their content: each new object fades in and gets
  // a full time of its own.
  useEffect(() => {
    fade(1);
    // iOS has no live regions.
    if (Platform.OS === 'ios') announce([options.text1, message].filter(Boolean).join('. '));
    // The time counts from the start of the fade-in: with 4000 the fade-out begins at about 4000
    // ms and ends 200 ms later. What `startTimeout` returns is the effect's cleanup, run before
    // the next options take effect and on unmount.
    return startTimeout(hide, visibilityTime);
  }, [options]);

  return (
    <Animated.View style={[styles.toast, { backgroundColor: look.background, opacity }]} testID="toastConfig">
      <ThemeIcon icon={look.icon} strokeWidth={dimensions.icons_stroke_width_medium} color={look.title} />
      <View style={styles.texts}>
        {!!options.text1 && (
          <Text style={[styles.title, { color: look.title }]} numberOfLines={3}>
            {options.text1}
          </Text>
        )}
        {!!message && (
          <Text style={[styles.message, { color: look.message }]} numberOfLines={3}>
            {message}
          </Text>
        )}
      </View>
      <Touchable onPress={hide} accessibityText={t('close')}>
        <ThemeIcon icon={images.close} small color={look.title} />
      </Touchable>
    </Animated.View>
  );
}

/** The short report at the bottom of a screen. Each screen has its own, so that it shows where it was called. */
export function Toast({ ref, position = 125, top, visibilityTime = 4000 }: ToastProps) {
  const { dimensions } = useTheme().theme;
  // Undefined while nothing is shown; the outer view stays mounted even then.
  const [options, setOptions] = useState<ToastOptions>();

  // The empty dependency list keeps one handle for the life of the toast, which works because both
  // methods use nothing but the stable `setOptions`.
  useImperativeHandle(
    ref,
    () => ({
      show(newOptions) {
        // The copy makes a repeated call with the same object count as a change; otherwise React
        // would skip the update and the timer would not restart.
        setOptions({ ...newOptions });
      },
      hide: () => setOptions(undefined),
    }),
    [],
  );
  // Another message may have come by then.
  const empty = () => setOptions((current) => (current === options ? undefined : current));

  // A screen reader notices only what appears inside a region that was there before.
  return (
    <View
      style={{
        position: 'absolute',
        left: dimensions.margin_m,
        right: dimensions.margin_m,
        ...(top === undefined ? { bottom: position - dimensions.size_100 } : { top }),
        alignItems: 'center',
      }}
      pointerEvents="box-none"
      accessibilityLiveRegion={options?.type === 'error' ? 'assertive' : 'polite'}
      testID="Toast"
    >
      {options && <ToastCard options={options} visibilityTime={visibilityTime} onHidden={empty} />}
    </View>
  );
}
