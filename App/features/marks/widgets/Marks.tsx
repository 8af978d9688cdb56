/*
 * Shows the marked subjects of all plans as a row of cards on the home screen, loads them and lets
 * a review be requested from a card. A press on a card opens the marks screen on that subject's
 * plan.
 */
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import { MarksWidgetCard } from '../components/MarksWidgetCard';
import { isMarked } from '../examCalls';
import MarksActions from '../marksSlice';
import { useRevisionRequest } from '../useRevisionRequest';

const MARKS = ScreenCodes.academic.marks.main;

/** A student's latest marks in all study plans. */
export function Marks({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const { widgetMarks, loadingWidget, isWidgetServiceError, answeredRevisions } = useSlice(
    'marks',
    'widgetMarks',
    'loadingWidget',
    'isWidgetServiceError',
    'answeredRevisions',
  );
  // The list of screens may be missing or lack this one; id and title are then undefined and the
  // screen is opened all the same.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === MARKS) ?? {};
  const revision = useRevisionRequest();
  // The counter as a string marks which request this is: after an answered review it goes from "0"
  // to "1", and the marks are asked for again.
  useWidgetRequest(() => dispatch(MarksActions.widgetMarksRequest()), String(answeredRevisions));

  // While a review request runs, the cards give way to the loading state, so none can be pressed
  // twice. With neither marks nor an error the row also counts as loading, which keeps the text
  // for an empty row from showing before the first answer, or after a granted review has cleared
  // the marks.
  return (
    <>
      <WidgetRow
        items={(!revision.isRunning && widgetMarks?.filter(isMarked)) || []}
        isLoading={loadingWidget || revision.isRunning || !(widgetMarks || isWidgetServiceError)}
        emptyText={t(isWidgetServiceError ? 'service_error_description' : 'marks_empty')}
        drawsAll
        testID="Marks"
        renderCard={(subject) => (
          <MarksWidgetCard
            subject={subject}
            onPress={() =>
              navigation.navigate(MARKS, { studyPlanCode: subject?.studyPlanCode, webview: { id, title } })
            }
            onRequestRevision={revision.ask}
          />
        )}
      />
      {revision.sheet}
    </>
  );
}
