/*
 * Draws the head of a subject's card: its title and details on the left, the mark of the current
 * call on the right, and notices below. The subject is first reduced to its current call and its
 * pending surveys. Pending surveys put a button in the place of the mark, and without a call both
 * the mark and the notices are left out. The app's configuration decides whether MarkState
 * appears, which tells if the mark is final and passes a request for a review up to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { writeCount, writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Button } from '../../../ui/buttons/Button';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { SubjectTitle } from '../../shared/academic/SubjectTitle';
import { ObservationCard } from '../../shared/ObservationCard';
import {
  canRequestReview,
  currentCall,
  describeReview,
  hasValue,
  isFinal,
  isIncompatible,
  isReviewRequested,
  pendingSurveys,
} from '../examCalls';
import type { ExamCall, SubjectMarks } from '../MarksApi';
import { MarkNotice } from './MarkNotice';
import { MarksEvaluationsButton } from './MarksEvaluationsButton';

interface MarksCardHeaderProps {
  subject: SubjectMarks;
  /**
   * Handed down unchanged to the button in MarkState, which ends up calling it for the current
   * call.
   */
  onRequestRevision: () => void;
}

/**
 * Shared by the header, Mark and MarkState. The mark is held to 40% of the width so that a long
 * description wraps and the subject keeps its room; the red goes through readableColor together
 * with the base colour, to be legible as small text.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    head: { flexDirection: 'row', gap: dimensions.margin_m },
    subject: { flex: 1 },
    call: { ...fonts.roboto_bold_14, color: colors.general_1, marginBottom: dimensions.margin_s / 2 },
    details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: dimensions.margin_m },
    small: { ...fonts.small, color: colors.general_2 },
    mark: { maxWidth: '40%', alignItems: 'flex-end' },
    number: { ...fonts.roboto_bold_24, color: colors.general_1 },
    words: { ...fonts.small, color: colors.general_1, textAlign: 'right' },
    incompatible: { ...fonts.roboto_bold_12, color: readableColor(colors.status_red, colors.base) },
    notices: { marginTop: dimensions.margin_s, gap: dimensions.margin_s },
    state: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: dimensions.margin_s,
    },
  });

/**
 * Number, words and the incompatible label are tested one by one, so a call may show just one of
 * them, or none. Being accessible, the block is read out as one element.
 */
function Mark({ call }: { call: ExamCall }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.mark} accessible>
      {hasValue(call.calificacion_numerica) && (
        <Text style={styles.number}>{writeNumber(call.calificacion_numerica)}</Text>
      )}
      {!!call.descripcion_calificacion && <Text style={styles.words}>{call.descripcion_calificacion}</Text>}
      {isIncompatible(call) && <Text style={styles.incompatible}>{t('incompatible')}</Text>}
    </View>
  );
}

/** Whether the mark is final, and what a student can do about it. */
function MarkState({ call, onRequestRevision }: { call: ExamCall; onRequestRevision: () => void }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Needed by describeReview, so that the review is told in the zone of the person's profile.
  const zone = useAppSelector((state) => state.user.timeZone);
  // Offering a review and telling that one was requested are two separate tests, made on the call
  // as the back end sent it. The description is joined to the label without a space, so any
  // separator has to come from one of the two texts; the empty string keeps a missing description
  // from being printed as "undefined" or "null".
  return (
    <>
      <View style={styles.state}>
        {isFinal(call) ? <Text style={styles.small}>{t('marks_final')}</Text> : <MarkNotice label={t('provisional')} />}
        {canRequestReview(call) && (
          <Button icon={images.fileCheck} label={t('revision_request')} small onPress={onRequestRevision} />
        )}
      </View>
      {isReviewRequested(call) && (
        <MarkNotice label={`${t('revision_requested')}${describeReview(call, zone) ?? ''}`} />
      )}
      <ObservationCard data={call.observacion} />
    </>
  );
}

/** A subject with the mark of its current exam call. */
export function MarksCardHeader({ subject, onRequestRevision }: MarksCardHeaderProps) {
  const styles = useStyles(getStyles);
  // Governs the whole of MarkState, not just its button: where the code isn't enabled, the final
  // or provisional state, the requested review and the observation are hidden too. A configuration
  // that hasn't loaded or has no list gives undefined, which counts as not enabled.
  const showsState = useAppSelector((state) =>
    state.config.appConfig?.enabled?.includes(ScreenCodes.academic.marks.revisionRequest),
  );
  // May be missing for a subject without exam calls, hence the checks on call below.
  const call = currentCall(subject);
  const surveys = pendingSurveys(subject);
  const { creditos, tipo_asignatura } = subject;
  // Surveys replace the mark alone; the notices below depend on the call and the configuration. An
  // incompatible call with the number 7 gets the not_valid notice, because a number by itself
  // would look like a valid mark. Without a number that notice is left out, and the label in Mark
  // has to do.
  return (
    <View>
      <View style={styles.head} testID="marksCardHeader">
        <View style={styles.subject}>
          <SubjectTitle subject={subject} />
          <BrandLineIcon />
          {!!call?.nombre_convocatoria && <Text style={styles.call}>{call.nombre_convocatoria}</Text>}
          <View style={styles.details}>
            {hasValue(creditos) && (
              <Text style={styles.small}>{writeCount(creditos, 'credits_menu_title').toLowerCase()}</Text>
            )}
            {!!tipo_asignatura && <Text style={styles.small}>{tipo_asignatura}</Text>}
          </View>
        </View>
        {surveys.length > 0 ? <MarksEvaluationsButton evaluations={surveys} /> : call && <Mark call={call} />}
      </View>
      {call && (
        <View style={styles.notices}>
          {isIncompatible(call) && hasValue(call.calificacion_numerica) && <MarkNotice label={t('not_valid')} />}
          {showsState && (
            <ActionSubject value={subject.nombre_asignatura}>
              <MarkState call={call} onRequestRevision={onRequestRevision} />
            </ActionSubject>
          )}
        </View>
      )}
    </View>
  );
}
