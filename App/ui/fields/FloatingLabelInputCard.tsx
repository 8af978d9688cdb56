/*
 * Draws a text field on a card, whose label lies on the text line while the field is empty and
 * idle, and shrinks upwards once it has focus or text. Typing is kept in `keptText` as it is and
 * reported through `onChangeInput`; losing the focus reports the text once more through
 * `onChange`. A `controlledValue` that isn't empty is shown over the kept text. Focus and blur
 * also go to `useSheetKeyboard`, before the caller's own handlers.
 */
import { type Ref, type RefObject, useEffect, useImperativeHandle, useState } from 'react';
import {
  Animated,
  type BlurEvent,
  type FocusEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { Card } from '../cards/Card';
import { useLetterScale } from '../hooks/useLetterScale';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { useSheetKeyboard } from '../sheets/useSheetKeyboard';
import { FieldError } from './FieldError';

export interface FloatingLabelInputCardHandle {
  /** Replaces the text, or empties the field, and reports nothing. */
  resetValue: (text?: string) => void;
}

export interface FloatingLabelInputCardProps {
  ref?: Ref<FloatingLabelInputCardHandle>;
  label?: string;
  /**
   * Read at the first render only; to change the text later, use `resetValue` or
   * `controlledValue`.
   */
  defaultValue?: string;
  /** Shown in place of what was typed, unless it is empty. */
  controlledValue?: string;
  onChangeInput?: (text: string) => void;
  /** Called when editing ends. */
  onChange?: (text: string) => void;
  /**
   * Chooses the numeric keyboard, ahead of the one that `autoComplete` would give, and reports a
   * comma as a point.
   */
  isNumeric?: boolean;
  /**
   * Hides the text at first, adds the button that shows it, and makes `current-password` the
   * autofill unless the caller names another.
   */
  isPassword?: boolean;
  /**
   * Shown below the card and given to screen readers as the hint. It also marks the field as
   * wrong, unless the caller passes `isWrong` itself.
   */
  error?: string;
  /** Marks the field without words of its own. */
  isWrong?: boolean;
  /** The colour that the field stands on, where that is neither the screen's nor a card's. */
  ground?: string;
  editable?: boolean;
  autoFocus?: boolean;
  /**
   * Reaches the inner `TextInput`, so that another field can take it as its `nextField`; `ref`
   * offers only `resetValue`.
   */
  libraryRef?: Ref<TextInput>;
  /** The field lies in the bottom sheet. */
  handleKeyboardEvents?: boolean;
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
  /** What is asked for: it chooses the autofill, the keyboard and whether it corrects what one types. */
  autoComplete?: TextInputProps['autoComplete'];
  /** The return key goes on to this field. */
  nextField?: RefObject<TextInput | null>;
  /** The return key sends the form. */
  onSubmit?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * In milliseconds, for the way up and the way down.
 */
const LABEL_ANIMATION = 200;
/**
 * Autofill kinds that are not listed get no keyboard type, which leaves the platform's default.
 */
const KEYBOARDS: Partial<Record<string, TextInputProps['keyboardType']>> = { email: 'email-address', tel: 'phone-pad' };
/** Texts that have to stay as they are typed. */
const EXACT_TEXTS = ['email', 'username', 'current-password', 'new-password', 'one-time-code'];

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    wrong: { borderWidth: dimensions.icons_stroke_width, borderColor: colors.error_text },
    row: { flexDirection: 'row', alignItems: 'center', padding: 0 },
    field: {
      ...fonts.mediumRegular,
      flex: 1,
      minWidth: 0,
      alignSelf: 'stretch',
      paddingBottom: 0,
      paddingHorizontal: dimensions.margin_m,
      borderWidth: 0,
      borderRadius: dimensions.border_radius_regular,
      color: colors.general_1,
    },
    label: {
      ...fonts.mediumRegular,
      position: 'absolute',
      left: dimensions.margin_m,
      right: dimensions.margin_m,
      color: colors.general_2,
      transformOrigin: 'left',
    },
    labelBesideIcon: { right: dimensions.margin_xl + dimensions.icon_size },
    toggle: { marginRight: dimensions.margin_m },
  });

export function FloatingLabelInputCard({
  ref,
  label,
  defaultValue = '',
  controlledValue,
  onChangeInput,
  onChange,
  isNumeric,
  isPassword = false,
  error,
  isWrong = Boolean(error),
  ground,
  editable = true,
  autoFocus,
  libraryRef,
  handleKeyboardEvents = false,
  onFocus,
  onBlur,
  autoComplete = isPassword ? 'current-password' : undefined,
  nextField,
  onSubmit,
  style,
}: FloatingLabelInputCardProps) {
  const { dimensions, fonts, images } = useTheme().theme;
  const letterScale = useLetterScale();
  const styles = useStyles(getStyles);
  const sheetKeyboard = useSheetKeyboard(handleKeyboardEvents);
  // Holds the text exactly as typed, with its comma; only what is reported gets converted.
  const [keptText, setKeptText] = useState(defaultValue);
  const [isFocused, setIsFocused] = useState(false);
  const [isHidden, setIsHidden] = useState(isPassword);
  // The empty dependency list is enough, because the handle uses nothing but a state setter, which
  // React keeps the same. While a `controlledValue` covers the kept text, a reset changes only
  // what lies behind it.
  useImperativeHandle(ref, () => ({ resetValue: (text = '') => setKeptText(text) }), []);

  const text = controlledValue || keptText;
  // The label must be up whenever there is text, or the two would be drawn over each other.
  const isRaised = isFocused || text !== '';
  // Created once, and already at its end position for a field that starts with text, so that its
  // label doesn't travel on the first draw.
  const [raise] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  useEffect(() => {
    const toValue = isRaised ? 1 : 0;
    // Browsers have no native driver. Elsewhere it can animate transforms but not layout
    // properties such as `top` or `fontSize`, which is why the label is moved and scaled instead.
    Animated.timing(raise, { toValue, duration: LABEL_ANIMATION, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [raise, isRaised]);
  // The label keeps its large font and is scaled down to the small one: sizes of 10 and 16, for
  // instance, would give 0.625.
  const raisedScale = fonts.roboto_regular_10.fontSize / fonts.mediumRegular.fontSize;
  // At 0 the label is unmoved and full size, at 1 it is half a `margin_l` higher, times the letter
  // scale, and small. The shift stands before the scale, so it isn't shrunk with it, and the
  // origin at the left keeps the label's start in line with the text.
  const labelPlace = {
    transform: [
      {
        translateY: raise.interpolate({
          inputRange: [0, 1],
          outputRange: [0, (-dimensions.margin_l / 2) * letterScale],
        }),
      },
      { scale: raise.interpolate({ inputRange: [0, 1], outputRange: [1, raisedScale] }) },
    ],
  };

  // The text is pushed down to leave room for the raised label, and the room grows with the
  // reader's letter size.
  const paddingTop = (Platform.OS === 'android' ? dimensions.margin_s : dimensions.margin_m) * letterScale;

  // An iPhone offers the comma of its language and no point, and the back end reads only points.
  const toReport = (typed: string) => (isNumeric ? typed.replace(',', '.') : typed);

  // Switches off capitals and correction. A password field counts as exact through its default
  // autofill; a field without `autoComplete` doesn't.
  const isExact = EXACT_TEXTS.includes(autoComplete ?? '');
  const ToggleIcon = isHidden ? images.eye : images.eyeOff;
  return (
    <View style={style}>
      <Card
        notShadow={isWrong}
        style={isWrong && styles.wrong}
        contentStyle={[styles.row, { minHeight: dimensions.margin_xxxl * letterScale }]}
      >
        <Animated.Text
          numberOfLines={1}
          aria-hidden
          importantForAccessibility="no"
          pointerEvents="none"
          style={[styles.label, isPassword && styles.labelBesideIcon, labelPlace]}
        >
          {label}
        </Animated.Text>
        <TextInput
          ref={libraryRef}
          style={[styles.field, { paddingTop }]}
          value={text}
          onChangeText={(typed) => {
            // With `isNumeric`, typing "12,5" reports "12.5" while the field goes on showing
            // "12,5".
            onChangeInput?.(toReport(typed));
            setKeptText(typed);
          }}
          onFocus={(event) => {
            setIsFocused(true);
            sheetKeyboard.onFocus(event);
            onFocus?.(event);
          }}
          // Editing ends with the focus; browsers report nothing else.
          onBlur={(event) => {
            setIsFocused(false);
            sheetKeyboard.onBlur();
            // `text` is what was drawn last, so a `controlledValue` is what gets reported where
            // there is one. It is reported even if nothing was edited.
            onChange?.(toReport(text));
            onBlur?.(event);
          }}
          onSubmitEditing={() => {
            // With a `nextField`, the submit itself leaves the focus alone, so the keyboard
            // needn't close on the way, and this call moves it. If `onSubmit` is given too, both
            // happen.
            nextField?.current?.focus();
            onSubmit?.();
          }}
          submitBehavior={nextField ? 'submit' : 'blurAndSubmit'}
          returnKeyType={nextField ? 'next' : onSubmit ? 'go' : 'done'}
          keyboardType={isNumeric ? 'numeric' : KEYBOARDS[autoComplete ?? '']}
          autoComplete={autoComplete}
          autoCapitalize={isExact ? 'none' : undefined}
          autoCorrect={!isExact}
          secureTextEntry={isHidden}
          editable={editable}
          autoFocus={autoFocus}
          accessible
          accessibilityLabel={label}
          accessibilityHint={error}
          aria-invalid={isWrong}
        />
        {isPassword && (
          <Touchable
            onPress={() => setIsHidden(!isHidden)}
            accessibityText={t(isHidden ? 'show_password' : 'hide_password')}
            style={styles.toggle}
          >
            <ThemeIcon icon={ToggleIcon} strokeWidth={dimensions.icons_stroke_width_medium} />
          </Touchable>
        )}
      </Card>
      <FieldError error={error} ground={ground} />
    </View>
  );
}
