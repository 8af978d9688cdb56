/*
 * Lets a range be set by two markers on a track, by dragging, keys or screen reader actions. The
 * shown range is kept here and starts again from the props when `start` or `stop` changes, or
 * through the handle. Each gesture first notes the range it starts from in a ref; moves are worked
 * out from that and drawn at once, and the caller is told at the end if something changed. Low
 * stays at or below high throughout.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { accentColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { MIN_TARGET } from '../buttons/touchTarget';
import { useLatest } from '../hooks/useLatest';
import { dragArea, keySteps } from './markerSupport';

type Value = number | null;

/**
 * Both methods set the range without calling `onChange`. An end left out or null goes to that end
 * of the track.
 */
export interface SliderHandle {
  forceReset: (start?: Value, stop?: Value) => void;
  requestReset: (start?: Value, stop?: Value, force?: boolean) => void;
}

export interface SliderProps {
  min?: number;
  max?: number;
  /**
   * Null or undefined stands for the end of the track: `min` here, `max` for `stop`.
   */
  start?: Value;
  stop?: Value;
  /** Called when a drag ends. */
  onChange?: (start: number, stop: number) => void;
  title?: string;
  /**
   * Asked at each render with the range on show, so the text follows a drag before `onChange` is
   * called.
   */
  getSubtitle?: (start: number, stop: number) => string | undefined;
  sliderRef?: Ref<SliderHandle>;
  style?: StyleProp<ViewStyle>;
}

/** Presses of a key, or swipes of a screen reader, from one end to the other. */
const STEPS = 20;

const getStyles = (theme: Theme) => {
  const { colors, dimensions, fonts } = theme;
  const accent = accentColor(theme);
  // A marker's width, which the component also uses to work out places, so the two must stay the
  // same. A marker sits at the right of the low target and at the left of the high one. The low
  // target's margin shifts its wider area to the left, so that the marker itself still starts at
  // `left`.
  const size = dimensions.margin_l;
  const thickness = dimensions.icons_stroke_width_large;
  return StyleSheet.create({
    title: { ...fonts.small, color: colors.general_2, marginBottom: dimensions.margin_s / 2 },
    subtitle: { ...fonts.mediumRegular, color: colors.general_2 },
    control: { height: size, marginVertical: dimensions.margin_s, justifyContent: 'center' },
    track: { height: thickness, backgroundColor: colors.general_3 },
    range: { position: 'absolute', height: thickness, backgroundColor: accent },
    // Each marker's area reaches away from the other one, so that they never cover each other.
    target: {
      position: 'absolute',
      top: (size - MIN_TARGET) / 2,
      width: MIN_TARGET,
      height: MIN_TARGET,
      justifyContent: 'center',
      ...dragArea,
    },
    low: { alignItems: 'flex-end', marginLeft: size - MIN_TARGET },
    high: { alignItems: 'flex-start' },
    marker: {
      width: size,
      height: size,
      borderRadius: size / 2,
      borderWidth: dimensions.icons_stroke_width_xlarge,
      borderColor: accent,
      backgroundColor: colors.base,
    },
  });
};

/** A range between two markers. They stay side by side, though both ends may have the same value. */
export function Slider({
  min = 0,
  max: givenMax,
  start,
  stop,
  onChange,
  title,
  getSubtitle,
  sliderRef,
  style,
}: SliderProps) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Zero counts as not given, like undefined. With the default `min` this also keeps `max - min`,
  // by which places are divided, from being zero.
  const max = givenMax || 100;
  // Known after the first layout; until then no track or markers are drawn.
  const [width, setWidth] = useState(0);

  const clamp = (value: number, from = min, to = max) => Math.min(Math.max(value, from), to);
  // Low is settled first and then bounds high. From 0 to 100, a start of 80 with a stop of 30
  // gives 80 and 80, and a missing stop gives 100.
  const toRange = (from?: Value, to?: Value) => {
    const low = clamp(from ?? min);
    return { low, high: clamp(to ?? max, low) };
  };
  const [range, setRange] = useState(() => toRange(start, stop));
  const [last, setLast] = useState({ start, stop });
  // Compares with the props last seen, not with the range, so a caller that doesn't pass the new
  // values back leaves the dragged range in place.
  if (start !== last.start || stop !== last.stop) {
    setLast({ start, stop });
    setRange(toRange(start, stop));
  }
  // The handle is made once, so it reads the function through a ref; otherwise it would keep the
  // `min` and `max` of the first render.
  const latestToRange = useLatest(toRange);
  useImperativeHandle(sliderRef, () => {
    const reset = (from?: Value, to?: Value) => setRange(latestToRange.current(from, to));
    return { forceReset: reset, requestReset: reset };
  }, []);

  const size = dimensions.margin_l;
  // Both markers' widths are taken off, as they stand side by side. With a width of 300 and
  // markers of 24 the room is 252. At least 1 keeps the division in `follow` from being by zero or
  // a negative number.
  const room = Math.max(width - 2 * size, 1);
  // Gives the distance along the room: 50 between 0 and 100 is at 126 of 252. The high marker is
  // drawn one marker width further, so equal values put the two next to each other.
  const placeOf = (value: number) => ((value - min) / (max - min)) * room;
  const subtitle = getSubtitle?.(range.low, range.high);

  // The finger's place and the range at the start of a gesture. A ref, because it is needed
  // between renders and changing it needs no drawing.
  const drag = useRef({ x: 0, range });
  // Moves one marker and leaves the other as it was at the start. With a range of 20 to 60, moving
  // low to 75 stops at 60. The result is also returned, since `range` keeps its old value until
  // the next render.
  const moveTo = (marker: 'low' | 'high', value: number) => {
    const { low, high } = drag.current.range;
    const moved =
      marker === 'low'
        ? { low: clamp(Math.round(value), min, high), high }
        : { low, high: clamp(Math.round(value), low) };
    setRange(moved);
    return moved;
  };
  // Compares with the start of the gesture, so a tap or a drag back to the same values doesn't
  // call `onChange`.
  const finish = ({ low, high }: typeof range) => {
    const from = drag.current.range;
    if (low !== from.low || high !== from.high) onChange?.(low, high);
  };
  const drawMarker = (marker: 'low' | 'high') => {
    const value = range[marker];
    // A key press or action is a whole gesture: it notes its start, moves and finishes. From 0 to
    // 100 each step is 100 / 20 = 5, so 20 becomes 25, or 15 with direction -1. Without the first
    // line `finish` would compare with an older gesture.
    const step = (direction: number) => {
      drag.current.range = range;
      finish(moveTo(marker, value + (direction * (max - min)) / STEPS));
    };
    // Measures from the start of the drag instead of adding up moves, so rounding errors don't
    // gather. With a room of 252, 63 to the right is a quarter: 25 more on a track from 0 to 100.
    // `pageX` is used because the marker itself moves under the finger.
    const follow = ({ nativeEvent }: GestureResponderEvent) => {
      const from = drag.current.range[marker];
      return moveTo(marker, from + ((nativeEvent.pageX - drag.current.x) / room) * (max - min));
    };
    const name = t(marker === 'low' ? 'booking_input_minimum' : 'booking_input_maximum');
    // Letting go moves to the last place before finishing. If the system ends the gesture, the
    // range last drawn is kept and told in the same way.
    return (
      <View
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={({ nativeEvent }) => {
          drag.current = { x: nativeEvent.pageX, range };
          // Or Android's list takes the finger away as soon as it scrolls.
          return true;
        }}
        onResponderMove={follow}
        onResponderRelease={(event) => finish(follow(event))}
        onResponderTerminate={() => finish(range)}
        {...keySteps(step)}
        accessible
        focusable
        accessibilityRole="adjustable"
        accessibilityLabel={[title, name].filter(Boolean).join('. ')}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        style={[styles.target, styles[marker], { left: placeOf(value) + (marker === 'high' ? size : 0) }]}
      >
        <View style={styles.marker} />
      </View>
    );
  };

  // The coloured part runs from the low marker's right edge to the high marker's left edge, so it
  // has no width when both values are equal.
  return (
    <View style={style}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      <View style={styles.control} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && (
          <>
            <View style={styles.track} />
            <View
              style={[
                styles.range,
                { left: placeOf(range.low) + size, width: placeOf(range.high) - placeOf(range.low) },
              ]}
            />
            {drawMarker('low')}
            {drawMarker('high')}
          </>
        )}
      </View>
    </View>
  );
}
