import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { fromZone } from '../../../core/zoneDates';
import { AddToCalendarButton } from '../../../ui/buttons/AddToCalendarButton';
import { Button } from '../../../ui/buttons/Button';
import { MapButton } from '../../../ui/buttons/MapButton';
import { NavigateButton } from '../../../ui/buttons/NavigateButton';
import { type AgendaEvent, type ExamEntry, groupParameters, isTaught } from './AgendaEntry';

interface AgendaCardButtonsProps {
  data: AgendaEvent & ExamEntry;
  /** The plan in which the person is enrolled in the subject. */
  studyPlan?: string | number;
}

const { studentSubjects, assistControl } = ScreenCodes.academic;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    // What shows between the buttons, and above them, are the lines.
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginTop: dimensions.margin_m,
      paddingTop: dimensions.border_ml,
      gap: dimensions.border_ml,
      backgroundColor: colors.general_3,
    },
    button: {
      flexGrow: 1,
      minWidth: dimensions.button_width - 4,
      justifyContent: 'center',
      padding: dimensions.margin_s,
      borderRadius: 0,
      backgroundColor: colors.base,
    },
    label: fonts.small,
  });

/** What one can do with a slot of the timetable or an exam. */
export function AgendaCardButtons({ data, studyPlan }: AgendaCardButtonsProps) {
  const navigation = useNavigation();
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const menu = useAppSelector(({ webview }) => webview.webviewScreensFlat);
  const timeZone = useAppSelector(({ user }) => user.timeZone);
  const canCallRoll = useAppSelector(({ user }) => user.availableScreens?.includes(assistControl.rollCallDetail));
  const entryOf = (screen: string) => {
    const { id, title } = menu?.find(({ key }) => key === screen) ?? {};
    return { id, title };
  };

  const isTeacher = isTaught(data);
  const group = groupParameters(data);
  const { periodId, subjectCode } = group;
  const hasGroup = isTeacher && Object.values(group).every(Boolean);

  const look = { small: true, iconSize: dimensions.icon_size_small, style: styles.button };
  return (
    <View style={styles.row} testID="agendaCardButtons">
      <AddToCalendarButton
        title={data.nombre_asignatura || data.descripcion_asignatura || ''}
        startDate={data.inicio || fromZone(data.fecha_completa_examen, timeZone)}
        endDate={data.fin}
        address={data.nombre_lugar || data.aulas?.[0]?.descripcion_edificio}
        label={t('calendar_button_small')}
        labelStyle={styles.label}
        style={styles.button}
      />
      <MapButton {...look} data={data.mapData} navigation={navigation} showLabel />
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
        <Button
          {...look}
          icon={images.checkSquare}
          label={t('assist_control_view_roll_call')}
          onPress={() =>
            navigation.navigate(assistControl.rollCallDetail, { ...group, webview: entryOf(assistControl.main) })
          }
        />
      )}
      {hasGroup && !canCallRoll && (
        <NavigateButton icon="students" navigation={navigation} data={group} style={styles.button} />
      )}
    </View>
  );
}
