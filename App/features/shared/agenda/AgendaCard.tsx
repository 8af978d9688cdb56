/*
 * Draws one agenda card, for a slot of the timetable as well as for an exam. The two name their
 * subject, group and time in different fields, so the card first settles on one value for each and
 * then shows the parts that have one. Hours of a slot are converted to the person's zone, while
 * the time of an exam is taken as written. The same data goes on to the buttons at the bottom,
 * together with the study plan.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { wallClock } from '../../../core/zoneDates';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { LeftBorderCard } from '../../../ui/cards/LeftBorderCard';
import { SubjectTitle } from '../academic/SubjectTitle';
import { describeGroup } from '../academic/subject';
import { joinTexts } from '../event/eventDates';
import { AgendaCardButtons, type AgendaCardButtonsProps } from './AgendaCardButtons';
import { type AgendaEvent, describeHours, type ExamEntry, isTaught } from './AgendaEntry';

export interface AgendaCardProps {
  /** A slot of the timetable or an exam. */
  data: AgendaEvent & ExamEntry;
  /**
   * Handed to the buttons as it is, so the difference between undefined and null has to survive on
   * the way here.
   */
  studyPlan: AgendaCardButtonsProps['studyPlan'];
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { gap: dimensions.margin_s },
    row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: dimensions.margin_s },
    text: { ...fonts.regular, color: colors.general_2 },
  });

export function AgendaCard({ data, studyPlan }: AgendaCardProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // In Madrid, a slot from 08:00Z to 09:30Z on 7 March gives "09:00 - 10:30"; without `fin` it is
  // just "09:00".
  const hours = describeHours(data, zone);
  // What people know the group by comes first. `||` also passes over an empty text, which `??`
  // would keep.
  const group = describeGroup({
    identificador_grupo: data.identificador_grupo || data.codigo_grupo,
    nombre_grupo: data.nombre_grupo || data.descripcion_grupo,
  });
  // Exams bring the subject in `descripcion_asignatura` and slots in `nombre_asignatura`, so the
  // filled field tells them apart.
  const isExam = !!data.descripcion_asignatura;
  // The text already stands for the clocks of the person's zone, so converting it as
  // `describeHours` does would shift it: "2025-06-12 10:00" has to stay 10:00.
  const examTime = data.fecha_completa_examen && wallClock(data.fecha_completa_examen)?.format('HH:mm');
  // The word for classroom is added only when the room has a description, or it would stand there
  // alone. Without `aulas` there are no lines at all.
  const rooms = (data.aulas ?? []).map(({ descripcion_campus, descripcion_edificio, descripcion_aula }) =>
    joinTexts(
      '. ',
      descripcion_campus,
      descripcion_edificio,
      descripcion_aula && `${t('classroom')} ${descripcion_aula}`,
    ),
  );
  // Lecturers are named only on slots that somebody else teaches. Rooms and lecturers take their
  // index as key, since none of their fields is sure to be filled.
  return (
    <View testID="agendaCard">
      <LeftBorderCard standOutCard borderColor={colors.secondary} contentStyle={styles.content}>
        {(hours || data.nombre_lugar) && (
          <View style={styles.row}>
            {!!hours && <IconTextItem icon={images.clock} text={hours} />}
            {!!data.nombre_lugar && <IconTextItem icon={images.whiteboard} text={data.nombre_lugar} />}
          </View>
        )}
        <SubjectTitle
          subject={{ ...data, nombre_asignatura: data.nombre_asignatura || data.descripcion_asignatura }}
          codeBelow={isExam}
        />
        {!!data.nombre_actividad && <Text style={styles.text}>{data.nombre_actividad}</Text>}
        {!!group &&
          (isExam && data.codigo_grupo ? (
            <IconTextItem icon={images.book} text={group} />
          ) : (
            <Text style={styles.text}>{group}</Text>
          ))}
        {!!data.codigo_convocatoria && (
          <IconTextItem
            icon={images.flag}
            text={joinTexts(' ', t('filter_screen_research_type_short_placeholder'), data.descripcion_convocatoria)}
          />
        )}
        {!!examTime && <IconTextItem icon={images.clock} text={examTime} />}
        {rooms.map((room, index) => (
          <IconTextItem key={index} icon={images.whiteboard} text={room} />
        ))}
        {!isTaught(data) &&
          data.profesores?.map(({ nombre_profesor }, index) => (
            <Text key={index} style={styles.text}>
              {nombre_profesor}
            </Text>
          ))}
        <ActionSubject value={data.nombre_asignatura || data.descripcion_asignatura}>
          <AgendaCardButtons data={data} studyPlan={studyPlan} />
        </ActionSubject>
      </LeftBorderCard>
    </View>
  );
}
