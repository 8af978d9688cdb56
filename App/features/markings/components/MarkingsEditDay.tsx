import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { parseMonthWeekDate } from '../../../core/DateUtils';
import dayjs, { DAY_FORMAT, type Dayjs } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { fromZone, inZone } from '../../../core/zoneDates';
import { Button } from '../../../ui/buttons/Button';
import { FullButton } from '../../../ui/buttons/FullButton';
import { Card } from '../../../ui/cards/Card';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { useClock } from '../../../ui/hooks/useClock';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { DeleteModal, type DeleteModalHandle } from '../../../ui/sheets/DeleteModal';
import type { Marking } from '../MarkingsApi';
import { findType, useMarkingTypes } from '../useMarkingTypes';
import { DateTimePickerButton } from './DateTimePickerButton';

interface MarkingsEditDayProps {
  /** The marking to change. Without one a new marking is made, and the clock runs until a date or time is chosen. */
  marking?: Marking;
  /** Given no instant for a new marking that is made now. */
  onPressSave: (instant: Marking['fecha_marcaje'], type: Marking['codigo_tipo_marcaje']) => void;
  onDelete?: () => void;
  /** A marking is on its way. Pressed again, the clock would add one a second later. */
  isSaving?: boolean;
  /** Told the day that stays, also when only a time is chosen, and none when the clock runs again. */
  onSelectDate?: (day?: string) => void;
  /** Smaller, for the home screen. */
  isWidget?: boolean;
  style?: StyleProp<ViewStyle>;
}

const MINUTE_FORMAT = 'YYYY-MM-DD HH:mm';
const SECOND_FORMAT = `${MINUTE_FORMAT}:ss`;
/** In minutes: whoever has used the editor since is still at it. */
const IDLE = 10;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    dateTime: { gap: dimensions.margin_s },
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    date: { ...fonts.title, color: colors.general_1, flex: 1 },
    smallDate: { ...fonts.mediumRegular, color: colors.general_2, flex: 1 },
    time: { ...fonts.roboto_regular_40, color: colors.general_1, flex: 1, fontVariant: ['tabular-nums'] },
    field: { marginTop: dimensions.margin_m },
    button: { marginTop: dimensions.margin_m },
    delete: { alignSelf: 'center', marginTop: dimensions.margin_l },
  });

/** The date, the time and the type of one marking. */
export function MarkingsEditDay({
  marking,
  onPressSave,
  onDelete,
  isSaving,
  onSelectDate,
  isWidget,
  style,
}: MarkingsEditDayProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const timeZone = useAppSelector(({ user }) => user.timeZone);
  const listTitle = useAppSelector(
    ({ webview }) => webview.webviewScreensFlat?.find(({ key }) => key === ScreenCodes.rrhh.markings.main)?.title,
  );
  const { markingTypes, loadingTypes, load } = useMarkingTypes();
  const [chosenType, setChosenType] = useState<Marking['codigo_tipo_marcaje']>();
  const typeCode = chosenType ?? (marking ?? markingTypes?.[0])?.codigo_tipo_marcaje;

  const minute = useClock(MINUTE_FORMAT);
  const clock = dayjs.utc(minute);
  const [chosen, setChosen] = useState<Dayjs>();
  /** A picker that was left open would choose for the day before. */
  const [starts, setStarts] = useState(0);
  const usedAt = useRef(clock);
  // Left open overnight, it would offer yesterday's hour and type; but who clocks out at midnight has just chosen them.
  useOnChange(minute, () => {
    if (marking || clock.isSame(usedAt.current, 'day') || clock.diff(usedAt.current, 'minute') < IDLE) return;
    usedAt.current = clock;
    setChosen(undefined);
    setChosenType(undefined);
    setStarts(starts + 1);
    onSelectDate?.();
  });
  useEffect(() => {
    usedAt.current = clock;
  }, [chosen, chosenType, isSaving]);
  const stored = inZone(marking?.fecha_marcaje, timeZone);
  const shown = chosen ?? stored ?? clock;
  const [day, time] = [shown.format(DAY_FORMAT), shown.format('HH:mm')];

  const choose = (newDay: string, newTime: string) => {
    const dateTime = `${newDay} ${newTime}:${shown.format('ss')}`;
    // An instant that is left as it was goes back as it came: in the hour that autumn repeats, its time names two.
    const isStored = dateTime === stored?.format(SECOND_FORMAT);
    setChosen(isStored ? undefined : dayjs.utc(dateTime));
    onSelectDate?.(newDay);
  };
  const save = () => onPressSave(chosen ? fromZone(chosen, timeZone)?.format() : marking?.fecha_marcaje, typeCode);

  // Pressed again, the clock would add another one; without a connection it adds none.
  const isConnected = useIsConnected();
  const isUnsure = useAppSelector(({ markings }) => !marking && markings.unlistedChange === 'doubtful');
  const question = useRef<DeleteModalHandle>(null);
  const press = () => (isUnsure && isConnected ? question.current?.open(t('markings_again_warning'), save) : save());

  const isEditable = (flag?: string | null) => !marking || flag === 'true';
  const hasPickers = isEditable(marking?.editar_fecha);
  return (
    <View style={style} testID="MarkingsEditDay">
      <Card contentStyle={styles.dateTime}>
        <View style={styles.row}>
          <Text style={isWidget ? styles.smallDate : styles.date} accessibilityRole="header">
            {parseMonthWeekDate(shown, DAY_FORMAT)}
          </Text>
          {hasPickers && (
            <DateTimePickerButton key={starts} type="date" value={day} onChange={(newDay) => choose(newDay, time)} />
          )}
        </View>
        <View style={styles.row}>
          <Text style={styles.time}>{time}</Text>
          {hasPickers && (
            <DateTimePickerButton key={starts} type="time" value={time} onChange={(newTime) => choose(day, newTime)} />
          )}
        </View>
      </Card>
      <FullScreenTextSelector
        options={markingTypes}
        value={findType(markingTypes, typeCode)}
        onChange={(type) => setChosenType(type?.codigo_tipo_marcaje)}
        itemName={({ nombre_tipo_marcaje }) => nombre_tipo_marcaje}
        itemKey={({ codigo_tipo_marcaje }) => codigo_tipo_marcaje}
        defaultValue={t('markings_type_placeholder')}
        screenName={listTitle ?? t('markings_title')}
        loading={loadingTypes}
        getNewPage={markingTypes ? undefined : load}
        isDeselectable={false}
        disabled={!isEditable(marking?.editar_tipo)}
        style={styles.field}
      />
      <FullButton title={t('markings_edit_label')} isActive={!isSaving} onPress={press} style={styles.button} />
      {onDelete && (
        <Button
          icon={images.trash2}
          label={t('markings_delete')}
          onPress={onDelete}
          disabled={isSaving}
          style={styles.delete}
        />
      )}
      <DeleteModal ref={question} />
    </View>
  );
}
