/*
 * Shows one tutor and the observations that tutor wrote for one programme. The route parameters
 * give the question, `useWholeList` asks it and matches it against what the slice holds, and
 * `PublishedList` draws the rows. Pressing a row opens that observation in the one modal that all
 * rows share.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { ServiceHeader } from '../../shared/menuEntry';
import { ObservationModal, type ObservationModalHandle } from '../../shared/tutoring/ObservationModal';
import { ObservationsCard } from '../../shared/tutoring/ObservationsCard';
import { DetailTopContent } from '../components/DetailTopContent';
import TutorsActions from '../tutorsSlice';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.bold, color: colors.general_1, margin: dimensions.margin_m },
    card: { marginHorizontal: dimensions.margin_m, marginBottom: dimensions.margin_m },
  });

/** One tutor of a student, and what the tutor has written about the student. */
export function TutorsDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // The modal is opened through this handle instead of state, so the press handler needs no render
  // of its own to show it.
  const sheet = useRef<ObservationModalHandle>(null);
  // The empty object lets the screen render without parameters; header, question and rows must
  // then cope with undefined.
  const { tutor, program, historicView, webview } = useParameters<'TUTORS_DETAIL'>() ?? {};
  const { observations, observationsOf, loadingObservations, isObservationsServiceError } = useSlice(
    'tutors',
    'observations',
    'observationsOf',
    'loadingObservations',
    'isObservationsServiceError',
  );
  // Both keys are needed: without the tutor's key or the programme's code the question is null,
  // and so there is nothing to ask with.
  const question =
    tutor?.idgriu_tutor && program?.codigo_programa
      ? { id: tutor.idgriu_tutor, programCode: program.codigo_programa }
      : null;
  // The question is a new object on each render, so it is compared with `observationsOf` by value;
  // by identity no stored list would count as its own. The check keeps the observations of a tutor
  // seen earlier from appearing under this one.
  const rows = useWholeList(
    question,
    ({ id, programCode }) => dispatch(TutorsActions.tutorObservationsRequest(id, programCode)),
    {
      newPage: observations,
      isOwn: isEqual(observationsOf, question),
      loading: loadingObservations,
      isServiceError: isObservationsServiceError,
    },
  );
  // The way to all tutors is offered only if the screen was not opened from there, which avoids a
  // loop between the two. The title waits for `isAnswered`, so it does not stand above a list
  // still to come.
  return (
    <PublishedList
      {...rows}
      header={
        <>
          <ServiceHeader />
          {tutor && (
            <DetailTopContent
              data={tutor}
              historicView={historicView}
              onPressViewAll={
                historicView
                  ? undefined
                  : () => navigation.navigate(ScreenCodes.academic.tutors.historic, { program, webview })
              }
            />
          )}
          {rows.isAnswered && (
            <Text style={styles.title} accessibilityRole="header">
              {t('tutors_observations')}
            </Text>
          )}
        </>
      }
      renderItem={(observation) => (
        <ObservationsCard data={observation} onPress={() => sheet.current?.open(observation)} style={styles.card} />
      )}
      emptyMessage={<ErrorMessage />}
    >
      <ObservationModal ref={sheet} />
    </PublishedList>
  );
}
