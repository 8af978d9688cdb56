/*
 * Draws one subject as a card: a header with the current mark and, where there is more to tell, an
 * accordion of its exam calls. callsOf and partialsOf supply the calls and their parts, and
 * MarksCardCall draws a call. The handler for asking for a review goes to the header alone, so the
 * accordion is for reading only.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { AccordionCard } from '../../../ui/cards/AccordionCard';
import { Card } from '../../../ui/cards/Card';
import { callsOf, partialsOf, pendingSurveys } from '../examCalls';
import type { SubjectMarks } from '../MarksApi';
import { MarksCardCall } from './MarksCardCall';
import { MarksCardHeader } from './MarksCardHeader';

interface MarksCardProps {
  subject: SubjectMarks;
  /**
   * Gets no argument, so whoever passes it has to know which subject the review is for.
   */
  onRequestRevision: () => void;
}

/**
 * Margins add up in React Native, so the halves of two neighbouring cards make one margin_s.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    calls: {
      marginTop: dimensions.margin_m,
      borderRadius: dimensions.border_radius_small,
      backgroundColor: colors.general_background,
    },
    callsTitle: fonts.regular,
    nextCall: { borderTopWidth: dimensions.border_m, borderTopColor: colors.general_3 },
  });

/** The mark of a subject, and those of all its exam calls to unfold. */
export function MarksCard({ subject, onRequestRevision }: MarksCardProps) {
  const styles = useStyles(getStyles);
  const calls = callsOf(subject);
  // Surveys count for the subject as a whole: a single pending one hides the marks of all calls in
  // the accordion.
  const pendingEvaluations = pendingSurveys(subject).length > 0;
  // A single call without parts is already shown by the header, so it gets no accordion. One call
  // with 2 parts does get it, and so do 2 calls without parts.
  const hasMore = calls.length > 1 || calls.some((call) => partialsOf(call).length > 0);
  return (
    <Card containerStyle={styles.card} testID="MarksCard">
      <ActionSubject value={subject.nombre_asignatura}>
        <MarksCardHeader subject={subject} onRequestRevision={onRequestRevision} />
        {hasMore && (
          <AccordionCard
            title={t('marks_announcements_all')}
            titleStyle={styles.callsTitle}
            notShadow
            style={styles.calls}
          >
            {calls.map((call, index) => (
              <View key={index} style={index > 0 && styles.nextCall}>
                <MarksCardCall call={call} pendingEvaluations={pendingEvaluations} />
              </View>
            ))}
          </AccordionCard>
        )}
      </ActionSubject>
    </Card>
  );
}
