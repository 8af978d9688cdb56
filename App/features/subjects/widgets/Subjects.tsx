/*
 * Draws a home widget with the student's subjects, taken from the subjects slice, which it also
 * asks to be filled through a widget request. The answer is a list of study plans, and each plan
 * drawn becomes a row of cards, under a heading only when there are several plans. While the list
 * is absent or empty one row is still drawn, and it is that row that shows the loading state, the
 * service error or the empty text. Pressing a card leads to the subject's detail screen.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { Button } from '../../../ui/buttons/Button';
import { Card } from '../../../ui/cards/Card';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import type { AcademicSubject } from '../../shared/academic/subject';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import SubjectsActions, { type WidgetStudyPlan } from '../subjectsSlice';

/**
 * The first code finds the list's own entry among the web view screens; the second is the screen
 * that a card opens.
 */
const { main, detail } = ScreenCodes.academic.studentSubjects;

/**
 * Half of margin_s on each card adds up to one margin_s between two neighbours, as margins do not
 * collapse in React Native. The minimum height applies to the placeholder as well as to a filled
 * card.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    plans: { gap: dimensions.margin_m },
    plan: { marginHorizontal: dimensions.margin_m },
    planName: { ...fonts.titiliumweb_bold_18, color: colors.general_1 },
    card: { margin: dimensions.margin_s / 2, width: dimensions.size_264 },
    surface: { minHeight: dimensions.size_136 },
    content: { justifyContent: 'space-between', gap: dimensions.margin_s },
    name: { ...fonts.medium, color: colors.general_1 },
    kind: { ...fonts.regular, color: colors.general_2 },
    more: { alignSelf: 'center' },
  });

/** A placeholder while there is no subject. */
function WidgetSubjectCard({ subject, onPress }: { subject?: AcademicSubject; onPress: () => void }) {
  // With no subject, contentStyle and onPress are undefined too, so a placeholder neither spreads
  // its content nor reacts to a press.
  const styles = useStyles(getStyles);
  return (
    <Card
      containerStyle={styles.card}
      style={styles.surface}
      contentStyle={subject && styles.content}
      adjustToContainer
      onPress={subject && onPress}
    >
      {subject ? (
        <>
          <Text style={styles.name}>{subject.nombre_asignatura || subject.ass_nomid}</Text>
          <Text style={styles.kind}>{subject.tipo_asignatura}</Text>
        </>
      ) : (
        <BasicPlaceholder />
      )}
    </Card>
  );
}

/** The student's subjects, a row for each study plan; at first only the first plan is shown. */
export function Subjects({ navigation, webviewScreensFlat, scrollToWidget }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const view = useRef<View>(null);
  const [showsAll, setShowsAll] = useState(false);
  const { widgetSubjects, isWidgetServiceError } = useSlice('subjects', 'widgetSubjects', 'isWidgetServiceError');
  // Null means that no answer is stored. It becomes an empty list here, but isLoading below looks
  // at widgetSubjects itself, to tell "no answer" from "no plans".
  const plans = widgetSubjects ?? [];
  // A single plan needs neither its name as a heading nor the button.
  const hasMore = plans.length > 1;

  useWidgetRequest(() => dispatch(SubjectsActions.widgetSubjectsRequest()));

  // The plan comes along because the subject's code is sent together with the programme and period
  // it belongs to. When the web view list is absent or has no entry for the main screen, id and
  // title go out undefined and the screen opens all the same.
  const open = ({ codigo_programa, period }: WidgetStudyPlan, { codigo_asignatura }: AcademicSubject) => {
    const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};
    navigation.navigate(detail, {
      id: codigo_asignatura,
      studyPlan: codigo_programa,
      academicPeriod: period,
      webview: { id, title },
    });
  };
  // In this closure showsAll still holds the value from before the press, so the scroll happens on
  // folding: the rows above the button vanish and the widget's top is brought back. Unfolding does
  // not scroll.
  const switchPlans = () => {
    setShowsAll(!showsAll);
    if (showsAll) scrollToWidget(view.current);
  };

  // With no plans, first is undefined and stays in the list on purpose: [] gives [undefined], one
  // row without a plan, where the loading, error or empty text appears. Plans A, B and C give [A]
  // folded and [A, B, C] unfolded.
  const [first, ...others] = plans;
  const shown = showsAll ? [first, ...others] : [first];
  return (
    <View ref={view} style={styles.plans} testID="Subjects">
      {shown.map((plan, index) => (
        <View key={plan?.codigo_programa ?? index}>
          {hasMore && (
            <View style={styles.plan}>
              <Text style={styles.planName} accessibilityRole="header">
                {plan?.nombre_programa}
              </Text>
              <BrandLineIcon />
            </View>
          )}
          <WidgetRow
            items={plan?.subjects ?? []}
            isLoading={!widgetSubjects && !isWidgetServiceError}
            emptyText={isWidgetServiceError ? t('service_error_description') : t('subjects_empty')}
            drawsAll
            dependencies={[plan]}
            renderCard={(subject) => (
              <WidgetSubjectCard subject={subject} onPress={() => plan && subject && open(plan, subject)} />
            )}
          />
        </View>
      ))}
      {hasMore && (
        <Button label={t(showsAll ? 'see_less_plans' : 'see_more_plans')} onPress={switchPlans} style={styles.more} />
      )}
    </View>
  );
}
