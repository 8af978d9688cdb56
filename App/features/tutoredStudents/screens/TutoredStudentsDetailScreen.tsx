/*
 * Shows one student with the observations of this tutor or, after a switch, those of the others.
 * Student, programme and mode form a question; useWholeList asks it through the slice and hands
 * back the rows that the list draws. Pressing an observation opens a sheet to read it, from which
 * the own ones can be removed or passed on to the edit form. A change counted in the slice loads
 * the list again.
 */
import isEqual from 'fast-deep-equal';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { writeCount } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { useChange } from '../../../ui/hooks/useChange';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { ServiceHeader } from '../../shared/menuEntry';
import { ObservationModal, type ObservationModalHandle } from '../../shared/tutoring/ObservationModal';
import { ObservationsCard } from '../../shared/tutoring/ObservationsCard';
import type { TutorObservation } from '../../shared/tutoring/tutoring';
import { AddButton } from '../components/AddButton';
import { EditObservationModal, type EditObservationModalHandle } from '../components/EditObservationModal';
import { EmptyContent } from '../components/EmptyContent';
import { StudentDetailTopContent } from '../components/StudentDetailTopContent';
import { TutorObservationsHeader } from '../components/TutorObservationsHeader';
import type { ObservationMode } from '../TutoredStudentsApi';
import TutoredStudentsActions, { TutoredStudentsTypes } from '../tutoredStudentsSlice';

/**
 * The add style floats over the list, in its lower right corner.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    heading: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: dimensions.margin_m,
      rowGap: dimensions.margin_s,
      margin: dimensions.margin_m,
    },
    count: { ...fonts.medium, color: colors.general_1 },
    group: { marginHorizontal: dimensions.margin_m },
    card: { marginBottom: dimensions.margin_m },
    add: { position: 'absolute', right: dimensions.margin_m, bottom: dimensions.margin_m },
  });

/** One tutored student, and the observations of this tutor or of the others. */
export function TutoredStudentsDetailScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { dimensions } = useTheme().theme;
  // Opened without parameters, both are undefined; no question is asked and an error message
  // stands in for the list.
  const { student, program } = useParameters<'TUTORED_STUDENTS_DTL'>() ?? {};
  const { observations, observationsOf, observationsNumber, changeCount, ...slice } = useSlice(
    'tutoredStudents',
    'observations',
    'observationsOf',
    'observationsNumber',
    'changeCount',
    'loadingObservations',
    'isObservationsServiceError',
  );
  const [showMine, setShowMine] = useState(true);
  const sheet = useRef<ObservationModalHandle>(null);
  const form = useRef<EditObservationModalHandle>(null);

  const id = student?.idg_riu_alumno;
  // 'S' asks for the tutor's own observations, 'N' for those of the others.
  const mode: ObservationMode = showMine ? 'S' : 'N';
  // Without a student id or a programme code there is nothing to ask, and the heading with its
  // switch is left out too.
  const question = id && program?.codigo_programa ? { id, mode, programCode: program.codigo_programa } : null;
  // The slice holds one answer at a time, so isOwn tells whether it belongs to this question.
  // Right after a switch the question has mode 'N' while observationsOf may still have 'S', and
  // the old rows don't count. The comparison is by value, as the question is a new object at each
  // render.
  const rows = useWholeList(
    question,
    (asked) => dispatch(TutoredStudentsActions.tutoredObservationsRequest(asked.id, asked.mode, asked.programCode)),
    {
      newPage: observations,
      isOwn: isEqual(observationsOf, question),
      loading: slice.loadingObservations,
      isServiceError: slice.isObservationsServiceError,
    },
  );
  // Runs when the counter changes, so a saved or removed observation shows up without leaving the
  // screen.
  useOnChange(changeCount, rows.reload);
  // Only removals are sent from here; the form sends its edits through a useChange of its own.
  // Both request types are therefore named, with the id of this student.
  const { send, isRunning: loadingEdit } = useChange({
    success: t('tutored_students_toast_success'),
    failure: t('tutored_students_toast_failure'),
    requests: [
      { type: TutoredStudentsTypes.EDIT_TUTORED_OBSERVATION_REQUEST, studentId: id },
      { type: TutoredStudentsTypes.REMOVE_TUTORED_OBSERVATION_REQUEST, studentId: id },
    ],
  });
  // Switching changes the mode and with it the question, so the other list is asked for.
  const toggleView = () => setShowMine(!showMine);
  // With an observation the form changes it, without one it begins a new one. Buttons call it as
  // () => edit(), so that a press event is never taken for an observation.
  const edit = (observation?: TutorObservation) => form.current?.open(observation);
  // The count waits for an answer, but the View around it stays, which keeps the switch on the
  // right under space-between. The floating add button needs rows, since EmptyContent brings its
  // own, and the bottom padding leaves room for it. A card without codnum falls back to its index
  // as key. In the view of the others, own is empty, so their observations never settle a draft in
  // doubt. Both sheets exist only when the student has an id, which is why their refs are called
  // with a question mark.
  return (
    <PublishedList
      {...rows}
      header={
        <>
          <ServiceHeader />
          {student && <StudentDetailTopContent data={student} />}
          {question && (
            <View style={styles.heading}>
              <View>
                {rows.isAnswered && (
                  <Text style={styles.count} accessibilityRole="header">
                    {writeCount(
                      observationsNumber,
                      showMine ? 'tutors_observations' : 'tutored_students_others_observations',
                    )}
                  </Text>
                )}
              </View>
              <Button
                label={t(showMine ? 'tutored_students_other_tutors' : 'tutored_students_my_observations')}
                onPress={toggleView}
              />
            </View>
          )}
        </>
      }
      renderItem={(tutor) => (
        <View style={styles.group}>
          {!showMine && <TutorObservationsHeader tutor={tutor} />}
          {tutor.observations.map((observation, index) => (
            <ObservationsCard
              key={observation.codnum ?? index}
              showStatus
              data={observation}
              onPress={() => sheet.current?.open(observation)}
              style={styles.card}
            />
          ))}
        </View>
      )}
      emptyMessage={
        question ? (
          <EmptyContent showMine={showMine} toggleView={toggleView} onPressEdit={() => edit()} />
        ) : (
          <ErrorMessage />
        )
      }
      paddingBottom={showMine ? dimensions.size_64 : undefined}
    >
      {showMine && rows.newPage.length > 0 && (
        <AddButton useSmallStyle title={t('tutored_students_add')} onPress={() => edit()} style={styles.add} />
      )}
      {student && id && (
        <>
          <ObservationModal
            ref={sheet}
            showStatus
            showButtons={showMine}
            remove={(code) => send(TutoredStudentsActions.removeTutoredObservationRequest(id, code))}
            onPressEdit={edit}
          />
          <EditObservationModal
            ref={form}
            studentId={id}
            student={student}
            program={program}
            own={showMine ? rows.newPage.flatMap((tutor) => tutor.observations) : []}
            save={TutoredStudentsActions.editTutoredObservationRequest}
          />
        </>
      )}
      {loadingEdit && <Loading />}
    </PublishedList>
  );
}
