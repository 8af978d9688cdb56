/*
 * Lays out one group's buttons in a grid, choosing each from the group's own fields. The course
 * address may arrive after the rest: undefined draws a placeholder, null or an empty address draws
 * nothing, and an address draws the link. Teachers work differently: the caller leaves out
 * showTeachers when there are none, so a missing list with the callback present draws a
 * placeholder.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { Button } from '../../../ui/buttons/Button';
import { LinkButton } from '../../../ui/buttons/LinkButton';
import { NavigateButton } from '../../../ui/buttons/NavigateButton';
import { useButtonGrid } from '../../../ui/buttons/useButtonGrid';
import { ButtonPlaceholder } from '../../../ui/placeholders/ButtonPlaceholder';
import type { SubjectGroup } from '../../shared/academic/subject';

interface SubjectButtonsProps {
  group: SubjectGroup;
  subjectCode: string | number;
  subjectName?: string | null;
  period?: string;
  /** Absent when there are no teachers to show. */
  showTeachers?: () => void;
}

/** Where a group's timetable, course, students, teachers and roll call are, as far as it has them. */
export function SubjectButtons({ group, subjectCode, subjectName, period, showTeachers }: SubjectButtonsProps) {
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useButtonGrid();
  const { codigo_grupo: groupCode, codigo_actividad: activityCode, url_course } = group;
  // Only an explicit 'N' hides the timetable; a group whose tiene_horario is undefined still gets
  // the button.
  const hasSchedule = group.tiene_horario !== 'N';
  // Zero, null and undefined hide both the students and the roll call button. The double negation
  // matters in JSX, where a bare 0 before && would be rendered as text, which React Native rejects
  // outside a Text. As students bring two buttons, a group with a timetable and a course address
  // as well has 1 + 1 + 2 = 4, and the teachers button gives way.
  const hasStudents = !!group.numero_alumnos;
  const look = { navigation, style: styles.button };
  // Both student buttons start from these codes; roll call adds the subject's name.
  const students = { periodId: period, subjectCode, groupCode, activityCode };
  return (
    <View style={styles.frame} testID="SubjectButtons">
      <View style={styles.grid}>
        {hasSchedule && <NavigateButton {...look} icon="schedule" data={{ groupCode, activityCode }} />}
        {url_course === undefined && <ButtonPlaceholder hasLabel style={styles.button} />}
        {!!url_course && (
          <LinkButton
            link={url_course}
            icon={images.cpu}
            smallText
            smallIcon
            label={t('virtual_campus_tag')}
            style={styles.button}
          />
        )}
        {hasStudents && <NavigateButton {...look} icon="students" data={students} />}
        {/* Four buttons are as many as a card has. */}
        {showTeachers &&
          !(hasSchedule && url_course && hasStudents) &&
          (group.teachers ? (
            <Button
              icon={images.whiteboard}
              small
              label={t('teachers_title')}
              onPress={showTeachers}
              style={styles.button}
            />
          ) : (
            <ButtonPlaceholder hasLabel style={styles.button} />
          ))}
        {hasStudents && <NavigateButton {...look} icon="rollCall" data={{ ...students, subjectName }} />}
      </View>
    </View>
  );
}
