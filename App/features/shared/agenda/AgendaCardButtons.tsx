/*
 * Offers what can be done with a slot or an exam: add it to the calendar, open its building on the
 * map, and see the subject, the roll call or the students. Which buttons appear depends on whether
 * the person teaches the slot, on the screens open to them and on the codes that the data brings.
 * The place and the study plan may arrive later than the card, and a placeholder stands in for
 * each of them until then.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { today } from '../../../core/clock';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { inZone } from '../../../core/zoneDates';
import { AddToCalendarButton } from '../../../ui/buttons/AddToCalendarButton';
import { Button } from '../../../ui/buttons/Button';
import { MapButton } from '../../../ui/buttons/MapButton';
import { NavigateButton } from '../../../ui/buttons/NavigateButton';
import { useButtonGrid } from '../../../ui/buttons/useButtonGrid';
import { ButtonPlaceholder } from '../../../ui/placeholders/ButtonPlaceholder';
import { usePlace } from '../additions/usePlace';
import { type AgendaEvent, type ExamEntry, isTaught, toGroupRouteParams } from './AgendaEntry';

export interface AgendaCardButtonsProps {
  /**
   * Slot fields are tried before exam fields where both could serve, as with the title, the start
   * and the address.
   */
  data: AgendaEvent & ExamEntry;
  /** The plan in which the person is enrolled in the subject: undefined while it is on its way, and null when there is none. */
  studyPlan: string | number | null | undefined;
}

const { studentSubjects, assistControl } = ScreenCodes.academic;

/** What one can do with a slot of the timetable or an exam. */
export function AgendaCardButtons({ data, studyPlan }: AgendaCardButtonsProps) {
  const navigation = useNavigation();
  const { dimensions, fonts, images } = useTheme().theme;
  const styles = useButtonGrid();
  const menu = useAppSelector(({ webview }) => webview.webviewScreensFlat);
  // Undefined while the screens are unknown, which counts as no: a teacher then gets the branch of
  // the students button.
  const canCallRoll = useAppSelector(({ user }) => user.availableScreens?.includes(assistControl.rollCallDetail));
  // An unknown screen, or a menu that isn't there yet, gives an entry whose `id` and `title` are
  // undefined, so navigating still works on an object.
  const entryOf = (screen: string) => {
    const { id, title } = menu?.find(({ key }) => key === screen) ?? {};
    return { id, title };
  };

  // An exam has its building in its rooms, and the first room decides. With no building at all the
  // result is null, not undefined, so no placeholder is left waiting.
  const place = usePlace(data.identificador_edificio ?? data.aulas?.[0]?.identificador_edificio);
  const isTeacher = isTaught(data);
  const group = toGroupRouteParams(data);
  const { periodId, subjectCode } = group;
  // Period, subject, group and activity are all needed to open a group. A `codigo_grupo` of null
  // is enough to drop both the roll call and the students button.
  const hasGroup = isTeacher && Object.values(group).every(Boolean);
  const zone = useAppSelector(({ user }) => user.timeZone);
  const callRoll = () => {
    // The day is the one in the person's zone: a slot at 23:30Z on 7 March belongs to 8 March in
    // Madrid. It is compared as text below, which relies on `DAY_FORMAT` sorting by date; for
    // today itself no day is passed.
    const day = inZone(data.inicio, zone)?.format(DAY_FORMAT);
    navigation.navigate(assistControl.rollCallDetail, {
      ...group,
      subjectName: data.nombre_asignatura,
      // Nobody calls the roll of a class that is still to come.
      ...(day && day < today() && { day }),
      webview: entryOf(assistControl.main),
    });
  };

  const look = { small: true, iconSize: dimensions.icon_size_small, style: styles.button };
  // A study plan of undefined shows a placeholder, null shows nothing, and a value shows the
  // button if period and subject are known too. Roll call and students exclude each other through
  // `canCallRoll`.
  return (
    <View style={styles.frame} testID="agendaCardButtons">
      <View style={styles.grid}>
        <AddToCalendarButton
          title={data.nombre_asignatura || data.descripcion_asignatura || ''}
          startDate={data.inicio || data.fecha_completa_examen}
          endDate={data.fin}
          address={data.nombre_lugar || data.aulas?.[0]?.descripcion_edificio}
          label={t('calendar_button_small')}
          labelStyle={fonts.small}
          style={styles.button}
        />
        <MapButton {...look} data={place} navigation={navigation} showLabel />
        {place === undefined && <ButtonPlaceholder hasLabel style={styles.button} />}
        {!isTeacher && studyPlan === undefined && <ButtonPlaceholder hasLabel style={styles.button} />}
        {!isTeacher && studyPlan && periodId && subjectCode && (
          <Button
            {...look}
            icon={images.book}
            label={t('subjects_detail')}
            onPress={() =>
              navigation.navigate(studentSubjects.detail, {
                id: subjectCode,
                studyPlan,
                academicPeriod: periodId,
                webview: entryOf(studentSubjects.main),
              })
            }
          />
        )}
        {hasGroup && canCallRoll && (
          <Button {...look} icon={images.checkSquare} label={t('assist_control_view_roll_call')} onPress={callRoll} />
        )}
        {hasGroup && !canCallRoll && (
          <NavigateButton icon="students" navigation={navigation} data={group} style={styles.button} />
        )}
      </View>
    </View>
  );
}
