/*
 * Draws a pressable field that shows either the chosen text or a placeholder, with an icon at its
 * end. It keeps no value: the owner passes `text`, opens whatever picker it likes in `onPress`,
 * and empties the field in `onClear`. The clear button is a sibling laid over the field, so the
 * styles of the text, the icon and that button depend on each other's measures.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { MIN_TARGET } from '../buttons/touchTarget';
import { Card } from '../cards/Card';
import { useLargeLetters } from '../hooks/useLetterScale';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { actionLabel, selectorLabelShort } from '../texts/accessibilityTexts';

export interface DateCardProps {
  /** What was chosen. */
  text?: string;
  /**
   * Serves three ends: it is shown while there is no text, names the field for screen readers
   * together with the text, and names what the clear button clears unless `clearedName` is given.
   */
  placeholder: string;
  icon?: IconComponent;
  /**
   * Only puts "* " before the placeholder; the mark goes once there is text, and nothing is
   * checked here.
   */
  required?: boolean;
  disabled?: boolean;
  onPress: () => void;
  /** Shows a button that clears the field. */
  onClear?: () => void;
  /** What that button clears, for screen readers; absent: the placeholder. */
  clearedName?: string;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  // The text's right margin and the icon's left margin add up to `MIN_TARGET`, exactly the width
  // of the clear button between them. With a gap of 4 and a target of 48, that is 44 + 4. Change
  // one of them alone and the button would cover the text or leave a hole.
  const gap = dimensions.margin_s / 2;
  return StyleSheet.create({
    content: { padding: 0 },
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: dimensions.margin_xxxl,
      paddingHorizontal: dimensions.margin_m,
      borderRadius: dimensions.border_radius_regular,
    },
    disabled: { backgroundColor: colors.general_3 },
    text: { ...fonts.mediumRegular, flex: 1, color: colors.general_2 },
    value: { color: colors.general_1 },
    disabledText: { color: readableColor(colors.general_2, colors.general_3) },
    textBesideButton: { marginRight: MIN_TARGET - gap },
    calendar: { marginLeft: gap },
    // Over the field's own button, not in it: a button holds no other one. It covers neither the text nor the icon.
    cancelButton: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      right: dimensions.margin_m + dimensions.icon_size,
      width: MIN_TARGET,
      paddingRight: gap,
      alignItems: 'flex-end',
      justifyContent: 'center',
    },
  });
};

/** What the fields for dates, times and files look like. */
export function DateCard({
  text,
  placeholder,
  icon,
  required,
  disabled,
  onPress,
  onClear,
  clearedName = placeholder,
  style,
}: DateCardProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Large letters get a second line, since a single one would cut the text off sooner.
  const hasLargeLetters = useLargeLetters();
  // An empty string counts as no text, as it does for the placeholder below, so the button never
  // stands beside a placeholder. A disabled field can't be cleared either.
  const canClear = !disabled && !!onClear && !!text;
  return (
    <Card contentStyle={styles.content} containerStyle={style}>
      <Touchable
        onPress={onPress}
        activeOpacity={1}
        disabled={disabled}
        accessibityText={selectorLabelShort(placeholder, text)}
        style={[styles.field, disabled && styles.disabled]}
      >
        <Text
          numberOfLines={hasLargeLetters ? 2 : 1}
          style={[
            styles.text,
            !!text && styles.value,
            disabled && styles.disabledText,
            canClear && styles.textBesideButton,
          ]}
        >
          {text || `${required ? '* ' : ''}${placeholder}`}
        </Text>
        <ThemeIcon
          icon={icon ?? images.calendar}
          color={disabled ? colors.general_2 : undefined}
          style={styles.calendar}
        />
      </Touchable>
      {canClear && (
        <Touchable
          onPress={onClear}
          accessibityText={actionLabel(t('filter_screen_clean'), clearedName)}
          style={styles.cancelButton}
          testID="CancelButton"
        >
          <ThemeIcon icon={images.close} />
        </Touchable>
      )}
    </Card>
  );
}
