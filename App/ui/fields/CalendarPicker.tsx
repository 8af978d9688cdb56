import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Dayjs } from '../../core/dayjs';
import { t } from '../../core/i18n/Translator';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { type DateInput, readInstant } from '../../core/zoneDates';
import { Touchable } from '../buttons/Touchable';
import { MIN_TARGET } from '../buttons/touchTarget';
import { Card } from '../cards/Card';
import { useOnChange } from '../hooks/useOnChange';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { selectorLabelShort } from '../texts/accessibilityTexts';
import { type CalendarBounds, CalendarPickerModal, type CalendarPickerModalHandle } from './CalendarPickerModal';

export interface CalendarPickerHandle {
  open: () => void;
  /** Shows the date, or none, and reports nothing. */
  resetDate: (date?: DateInput) => void;
}

export interface CalendarPickerProps extends CalendarBounds {
  ref?: Ref<CalendarPickerHandle>;
  /** Called with the confirmed day at its start, or with null when the field was cleared. */
  onChange?: (date: Dayjs | null) => void;
  /** The date that the caller holds: the field follows its changes. */
  value?: DateInput;
  defaultDate?: DateInput;
  placeholder?: string;
  dateTextFormat?: string;
  /** Shows a button that clears the field. */
  showCancelButton?: boolean;
  disabled?: boolean;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  const gap = dimensions.margin_s / 2;
  return StyleSheet.create({
    content: { padding: 0 },
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      height: dimensions.margin_xxxl,
      paddingHorizontal: dimensions.margin_m,
      borderRadius: dimensions.border_radius_regular,
    },
    disabled: { backgroundColor: colors.general_3 },
    text: { ...fonts.mediumRegular, flex: 1, color: colors.general_2 },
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

export function CalendarPicker({
  ref,
  onChange,
  value,
  defaultDate = value,
  placeholder = t('datepicker_default_placeholder'),
  dateTextFormat = 'DD/MM/YYYY',
  startDate,
  endDate,
  inputDatesFormat,
  showCancelButton = false,
  disabled = false,
  required = false,
  style,
}: CalendarPickerProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const modal = useRef<CalendarPickerModalHandle>(null);
  const write = (date: DateInput) => readInstant(date)?.format(dateTextFormat);
  const [dateText, setDateText] = useState(() => write(defaultDate));
  const canCancel = !disabled && showCancelButton && !!dateText;

  const resetDate = (date?: DateInput) => {
    setDateText(write(date));
    modal.current?.resetDate(date || startDate || endDate);
  };
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open(), resetDate }));
  useOnChange(write(value), () => resetDate(value));

  return (
    <View style={style}>
      <Card contentStyle={styles.content}>
        <Touchable
          onPress={() => modal.current?.open()}
          activeOpacity={1}
          disabled={disabled}
          accessibityText={selectorLabelShort(placeholder, dateText)}
          style={[styles.field, disabled && styles.disabled]}
        >
          <Text
            numberOfLines={1}
            style={[styles.text, disabled && styles.disabledText, canCancel && styles.textBesideButton]}
          >
            {dateText || `${required ? '* ' : ''}${placeholder}`}
          </Text>
          <ThemeIcon icon={images.calendar} color={disabled ? colors.general_2 : undefined} style={styles.calendar} />
        </Touchable>
        {canCancel && (
          <Touchable
            onPress={() => {
              resetDate();
              onChange?.(null);
            }}
            accessibityText={t('filter_screen_clean')}
            style={styles.cancelButton}
          >
            <ThemeIcon icon={images.close} />
          </Touchable>
        )}
      </Card>
      <CalendarPickerModal
        ref={modal}
        label={placeholder}
        defaultDate={defaultDate}
        hasDate={!!dateText}
        onDateChange={(date) => {
          setDateText(write(date));
          onChange?.(date);
        }}
        startDate={startDate}
        endDate={endDate}
        inputDatesFormat={inputDatesFormat}
        accesibilityFormat={dateTextFormat}
      />
    </View>
  );
}
