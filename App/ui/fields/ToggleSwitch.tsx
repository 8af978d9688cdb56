/*
 * Draws a switch whose knob slides between two ends of its track. A press may be refused by the
 * caller; otherwise it changes the value, tells the caller and announces the new state. The
 * position is kept through a field hook fed by `value` and `defaultValue`, and the animation
 * follows that position whatever changed it, so a reset through the ref moves the knob too.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { leaveSpot } from '../../platform/touches';
import { Touchable } from '../buttons/Touchable';
import { useFieldValue } from '../hooks/useFieldValue';
import { useOnChange } from '../hooks/useOnChange';
import { getSwitchLabel } from '../texts/accessibilityTexts';
import { announceChoice } from './announceChoice';

export interface ToggleSwitchHandle {
  /** Sets the value without telling `onChange`; false when it was so already. */
  resetSwitch: (value: boolean) => boolean;
}

export interface ToggleSwitchProps {
  ref?: Ref<ToggleSwitchHandle>;
  /** The first value only. */
  defaultValue?: boolean;
  /** The position that the caller holds: the switch follows its changes. */
  value?: boolean;
  isEnabled?: boolean;
  /** Asked at each press: false leaves the switch as it is, and whatever else the press does goes on. */
  mayChange?: () => boolean;
  /**
   * Called by a press, after `mayChange` has let it through.
   */
  onChange?: (value: boolean) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Two hexadecimal digits put after the colour to make the track a faint shade of the knob. The
 * theme colours used must therefore be written as "#" and six digits.
 */
const TRACK_ALPHA = '20';
const MOVE_TIME = 150;

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    track: { width: dimensions.margin_l * 2, height: dimensions.margin_l, borderRadius: dimensions.margin_l / 2 },
    disabled: { opacity: 0.5 },
    knob: { width: dimensions.margin_l, height: dimensions.margin_l, borderRadius: dimensions.margin_l / 2 },
  });

export function ToggleSwitch({
  ref,
  defaultValue = false,
  value,
  isEnabled = true,
  mayChange,
  onChange,
  accessibilityLabel,
  style,
}: ToggleSwitchProps) {
  const { colors, dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [isOn, setIsOn] = useFieldValue(value, defaultValue);
  // Made once and kept for the component's life. It starts at 0 or 1 to match the first value, so
  // a switch that is on at first doesn't slide there.
  const [place] = useState(() => new Animated.Value(Number(isOn)));

  // The native driver isn't available on the web, so the animation runs in JavaScript there.
  useOnChange(isOn, () =>
    Animated.timing(place, {
      toValue: Number(isOn),
      duration: MOVE_TIME,
      useNativeDriver: Platform.OS !== 'web',
    }).start(),
  );

  useImperativeHandle(
    ref,
    () => ({
      // The answer compares with `isOn` of the last render; without it in the dependencies the
      // handle would compare with an old value.
      resetSwitch: (value) => {
        setIsOn(value);
        return value !== isOn;
      },
    }),
    [isOn],
  );

  const toggle = () => {
    // Just an explicit false stops the press; having no `mayChange` gives undefined and lets it go
    // on.
    if (mayChange?.() === false) return;
    // As good as typed: the button that saves it may be right below.
    leaveSpot();
    // `isOn` keeps the value of this render even after being set, so all three calls get the same
    // new value.
    setIsOn(!isOn);
    onChange?.(!isOn);
    announceChoice(t('switch'), !isOn);
  };

  const color = isOn ? colors.status_green : colors.general_2;
  // The track is two knobs wide, so the knob travels exactly its own width: halfway through, at
  // 0.5, it has moved by half of `margin_l`.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, dimensions.margin_l] });
  return (
    <View style={style}>
      <Touchable
        style={[styles.track, { backgroundColor: `${color}${TRACK_ALPHA}` }, !isEnabled && styles.disabled]}
        activeOpacity={1}
        onPress={toggle}
        disabled={!isEnabled}
        accessibilityRole="switch"
        accessibilityState={{ checked: isOn, disabled: !isEnabled }}
        accessibityText={getSwitchLabel(accessibilityLabel, isOn)}
        testID="LibrarySwitch"
      >
        <Animated.View style={[styles.knob, { backgroundColor: color, transform: [{ translateX }] }]} />
      </Touchable>
    </View>
  );
}
