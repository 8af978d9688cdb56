/*
 * Shows the surveys about a student's teachers as a row of cards that open their link outside the
 * app. The widget requests the evaluations through the slice, flattens the subjects of the first
 * section into one list of groups, and lets WidgetRow draw a card for each.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { openOutside } from '../../../ui/openOutside';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import { surveyDays } from '../surveys';
import type { EvaluationGroup } from '../TeachingEvaluationApi';
import TeachingEvaluationActions from '../teachingEvaluationSlice';

/**
 * The name belongs to the subject above the group, so it is copied onto the group for the card to
 * show.
 */
interface WidgetSurvey extends EvaluationGroup {
  subject?: string | null;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { width: dimensions.size_264, margin: dimensions.margin_s / 2 },
    surface: { minHeight: dimensions.size_136 },
    content: { justifyContent: 'space-between', gap: dimensions.margin_s },
    subject: { ...fonts.medium, color: colors.general_1 },
    teacher: { ...fonts.regular, color: colors.general_2 },
  });

/** A placeholder while there is no survey. */
function SurveyCard({ survey }: { survey?: WidgetSurvey }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector((state) => state.user.timeZone);
  // Without a link the card gets no press handler at all.
  const link = survey?.link_survey;
  // The second of the survey's days is its last, reckoned in the user's time zone. When it is
  // empty, the row with the calendar is left out.
  const end = survey && surveyDays(survey, zone)[1];
  return (
    <Card
      containerStyle={styles.card}
      style={styles.surface}
      contentStyle={survey && styles.content}
      adjustToContainer
      onPress={link ? () => openOutside(link) : undefined}
    >
      {survey ? (
        <>
          <View>
            <Text style={styles.subject}>{survey.subject}</Text>
            <BrandLineIcon />
            <Text style={styles.teacher}>{survey.nombre_profesor}</Text>
          </View>
          {!!end && <IconTextItem icon={images.calendar} text={`${t('to_date')} ${end}`} />}
        </>
      ) : (
        <BasicPlaceholder />
      )}
    </Card>
  );
}

/** The surveys about the teaching that a student can still answer, or else the others. */
export function TeachingEvaluation() {
  const dispatch = useAppDispatch();
  const { evaluations, isServiceError } = useSlice('teachingEvaluation', 'evaluations', 'isServiceError');
  useWidgetRequest(() => dispatch(TeachingEvaluationActions.teachingEvaluationRequest()));
  // Two subjects with two groups and one group become three cards. The result is undefined before
  // the first answer and when there is no section, and the row then gets an empty list.
  const surveys = evaluations?.[0]?.subjects.flatMap(({ nombre_asignatura: subject, grupos }) =>
    grupos.map((group) => ({ ...group, subject })),
  );
  // Loading means that there is neither an answer nor an error yet, so a renewal leaves the cards
  // in place. After a failure with nothing to show, the empty text tells of the error instead.
  return (
    <WidgetRow
      items={surveys ?? []}
      isLoading={!evaluations && !isServiceError}
      emptyText={t(isServiceError ? 'service_error_description' : 'teaching_evaluation_empty')}
      drawsAll
      testID="TeachingEvaluation"
      renderCard={(survey) => <SurveyCard survey={survey} />}
    />
  );
}
