/*
 * Draws a text box of fixed height on a card, which holds its own text and reports it while typing
 * and when editing ends. The caller can't replace the text from outside, but gets a handle to
 * focus, blur or clear the box. Focus and blur are also passed to `useSheetKeyboard`.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Card } from '../cards/Card';
import { useSheetKeyboard } from '../sheets/useSheetKeyboard';

type InputBoxHandle = Pick<TextInput, 'focus' | 'blur' | 'clear'>;

export interface InputBoxProps {
  /**
   * Also the name of the box for screen readers.
   */
  placeholder?: string;
  placeholderTextColor?: string;
  /**
   * Read at the first render only.
   */
  defaultValue?: string;
  /** Called when editing ends, which a press on a button of the bottom sheet doesn't do: there use `onChangeInput`. */
  onChange?: (text: string) => void;
  onChangeInput?: (text: string) => void;
  textInputRef?: Ref<InputBoxHandle>;
  /**
   * Applied to the typed text, after the box's own style, so it wins over it.
   */
  labelStyle?: StyleProp<TextStyle>;
  /** The box lies in the bottom sheet. */
  handleKeyboardEvents?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The card gives up its padding to the field. `textAlignVertical` matters on Android, where the
 * text would otherwise start halfway down.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { padding: 0 },
    field: {
      ...fonts.regular,
      height: dimensions.card_xxxs,
      padding: dimensions.margin_m,
      borderRadius: dimensions.border_radius_regular,
      textAlignVertical: 'top',
      color: colors.general_1,
    },
  });

export function InputBox({
  placeholder,
  placeholderTextColor,
  defaultValue = '',
  onChange,
  onChangeInput,
  textInputRef,
  labelStyle,
  handleKeyboardEvents = false,
  style,
}: InputBoxProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  const sheetKeyboard = useSheetKeyboard(handleKeyboardEvents);
  const [text, setText] = useState(defaultValue);

  const field = useRef<TextInput>(null);
  // The handle can stay the same for good: it looks up `field.current` at each call, and the state
  // setter doesn't change.
  useImperativeHandle(
    textInputRef,
    () => ({
      focus: () => field.current?.focus(),
      blur: () => field.current?.blur(),
      // The shown text comes from the state, so that is what has to be emptied. Neither callback
      // is called.
      clear: () => setText(''),
    }),
    [],
  );

  return (
    <View style={style}>
      <Card contentStyle={styles.content}>
        <TextInput
          ref={field}
          multiline
          // The return key ends the editing; a browser adds its line break all the same unless something listens.
          blurOnSubmit
          onSubmitEditing={() => undefined}
          returnKeyType="done"
          style={[styles.field, labelStyle]}
          value={text}
          onChangeText={(typed) => {
            onChangeInput?.(typed);
            setText(typed);
          }}
          onFocus={sheetKeyboard.onFocus}
          onBlur={() => {
            sheetKeyboard.onBlur();
            // Reports the text drawn last, even if nothing was edited.
            onChange?.(text);
          }}
          placeholder={placeholder}
          placeholderTextColor={placeholderTextColor ?? colors.general_2}
          accessibilityLabel={placeholder}
        />
      </Card>
    </View>
  );
}
