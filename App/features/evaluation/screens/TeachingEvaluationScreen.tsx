/*
 * Lists the teaching surveys in sections, each with a title and the cards of its subjects. The
 * evaluations come from the store, and usePagedRequest gets the way to request them along with the
 * loading and error flags; what it returns drives PublishedList. An item of the list is a whole
 * section and not a subject, so there are two at most.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import { TeachingEvaluationSubject } from '../components/TeachingEvaluationSubject';
import TeachingEvaluationActions from '../teachingEvaluationSlice';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: {
      ...fonts.bold,
      color: colors.general_1,
      marginHorizontal: dimensions.margin_m,
      marginTop: dimensions.margin_m,
      marginBottom: dimensions.margin_s,
    },
  });

/** The surveys in which a student evaluates the teaching, those still to be answered at first. */
export function TeachingEvaluationScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // What is left after taking out evaluations is loading and isServiceError, which are passed on
  // under the same names.
  const { evaluations, ...list } = useSlice('teachingEvaluation', 'evaluations', 'loading', 'isServiceError');
  // The answer holds everything at once, so it is treated as one page with none to follow, and the
  // request takes no page number.
  const pages = usePagedRequest('', () => dispatch(TeachingEvaluationActions.teachingEvaluationRequest()), {
    ...list,
    newPage: evaluations,
    // The home screen may have them already.
    storedPage: evaluations ?? [],
    hasMorePages: false,
    // A survey may have been answered meanwhile.
    isRenewedOnReturn: true,
  });
  // parseEvaluations leaves out sections without subjects, so no title stands alone, and with no
  // surveys the list has no items. The section's title is a translation key. Subjects are keyed by
  // position, because their code may be missing.
  return (
    <PublishedList
      {...pages}
      header={<ServiceHeader />}
      renderItem={({ title, subjects }) => (
        <>
          <Text style={styles.title} accessibilityRole="header">
            {t(title)}
          </Text>
          {subjects.map((subject, index) => (
            <TeachingEvaluationSubject key={index} data={subject} />
          ))}
        </>
      )}
      emptyMessage={<ErrorMessage title={t('teaching_evaluation_empty')} />}
    />
  );
}
