/*
 * Offers to put an event into the calendar. The dates are parsed while rendering, and without a
 * usable start nothing is drawn; a press passes the title, the parsed dates and the address on to
 * addToCalendar.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { addToCalendar } from '../../core/addToCalendar';
import { parseToUTC } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import type { DateInput } from '../../core/zoneDates';
import { Button } from './Button';
import { ButtonStyles } from './ButtonStyles';

export interface AddToCalendarButtonProps {
  title: string;
  /** A text without an offset is a time on the person's clock. Without a start there is no button. */
  startDate: DateInput;
  endDate?: DateInput;
  address?: string | null;
  label?: string;
  /**
   * Has an effect only without a label of one's own: a given label is shown even when this is
   * false.
   */
  showLabel?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  activeFlex?: boolean;
  busy?: boolean;
}

export function AddToCalendarButton({
  title,
  startDate,
  endDate,
  address,
  label,
  showLabel = true,
  labelStyle,
  style,
  activeFlex,
  busy,
}: AddToCalendarButtonProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(ButtonStyles);
  // An empty label falls back to the standard text too. When nothing is shown, this text still
  // reaches the button as its action, for screen readers.
  const text = label || t('calendar_button');
  const start = parseToUTC(startDate);
  // Has to stay below the hooks, which must run in every render whether or not there is a start.
  if (!start) return null;
  return (
    <Button
      icon={images.addCalendar}
      iconSize={dimensions.icon_size_small}
      strokeWidth={dimensions.icons_stroke_width_medium}
      label={showLabel || label ? text : undefined}
      labelStyle={[styles.calendarLabel, labelStyle]}
      action={text}
      style={style}
      activeFlex={activeFlex}
      busy={busy}
      onPress={() => addToCalendar(title, start, parseToUTC(endDate) || null, address)}
    />
  );
}
