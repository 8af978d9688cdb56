/*
 * Draws the person's degrees as a row of cards on the home screen. It has its own list and flags
 * in the slice, so it loads and fails apart from the full screen, but its cards open the same
 * detail route.
 */
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { Card } from '../../../ui/cards/Card';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import { CardContent } from '../components/DegreeCard';
import DegreesActions from '../degreesSlice';

const { main, detail } = ScreenCodes.academic.degrees;

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    container: { width: dimensions.size_328, margin: dimensions.margin_s / 2 },
    card: { minHeight: dimensions.size_112 },
  });

/** The person's degree certificates. */
export function Degrees({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { widgetDegrees, loadingWidget, isWidgetServiceError } = useSlice(
    'degrees',
    'widgetDegrees',
    'loadingWidget',
    'isWidgetServiceError',
  );
  // The menu entry of the main degrees screen lends its id and title to the detail screen. Without
  // such an entry both are undefined, and the card still opens.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};

  useWidgetRequest(() => dispatch(DegreesActions.widgetDegreesRequest()));

  // Before the first answer there is neither list nor error, which counts as loading. A card
  // rendered without a degree shows a placeholder and gets no onPress, so it cannot be tapped. A
  // refusal arrives as [] and reads as empty, not as an error.
  return (
    <WidgetRow
      items={widgetDegrees ?? []}
      isLoading={loadingWidget || (!widgetDegrees && !isWidgetServiceError)}
      emptyText={t(isWidgetServiceError ? 'service_error_description' : 'data_empty')}
      drawsAll
      testID="Degrees"
      renderCard={(degree) => (
        <Card
          adjustToContainer
          containerStyle={styles.container}
          style={styles.card}
          onPress={degree && (() => navigation.navigate(detail, { data: degree, webview: { id, title } }))}
        >
          {degree ? <CardContent data={degree} /> : <BasicPlaceholder regular />}
        </Card>
      )}
    />
  );
}
