/*
 * Shows the latest purchase requests as a row of cards on the home screen. The widget asks for its
 * own short list, kept apart from the full list in the same slice, and draws a card for each item.
 * A press opens the detail with the request's id and the title of the feature's menu entry.
 * Loading, failure and an empty answer are told apart from two slice fields.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { inZone } from '../../../../core/zoneDates';
import type { WidgetProps } from '../../../../navigation/widgets/widget';
import { Card } from '../../../../ui/cards/Card';
import { BasicPlaceholder } from '../../../../ui/placeholders/BasicPlaceholder';
import { Fact } from '../../../shared/requests/Fact';
import { useWidgetRequest } from '../../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../../shared/widgets/WidgetRow';
import { PurchaseStatus } from '../components/PurchaseStatus';
import { TotalAmount } from '../components/TotalAmount';
import type { PurchaseRequest } from '../PurchaseRequestsApi';
import PurchaseRequestsActions from '../purchaseRequestsSlice';

const { main, detail } = ScreenCodes.economic.purchaseRequests;

/**
 * Half a margin on each side of a card adds up to one full margin_s between neighbours.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { width: dimensions.size_264, minHeight: dimensions.size_216, margin: dimensions.margin_s / 2 },
    content: { justifyContent: 'space-between' },
    title: { ...fonts.medium, color: colors.general_1 },
    code: { ...fonts.regular, color: colors.general_2 },
  });

/**
 * Is a component of its own so that its hooks run just for cards that have data; placeholders skip
 * them.
 */
function CardContent({ data }: { data: PurchaseRequest }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The date is shown in the person's time zone, not the device's: near midnight the two can fall
  // on different days.
  const zone = useAppSelector(({ user }) => user.timeZone);
  return (
    <>
      <PurchaseStatus data={data} />
      <Text style={styles.title} numberOfLines={3}>
        {data.descripcion}
      </Text>
      {!!data.codigo_solicitud && <Text style={styles.code}>{data.codigo_solicitud}</Text>}
      <Fact icon={images.calendar} value={inZone(data.fecha_solicitud, zone)?.format('DD/MM/YYYY')} />
      <TotalAmount amount={data.importe_total} isFooter />
    </>
  );
}

/** What a member of staff asked for last. */
export function PurchaseRequests({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { widgetRequests, isWidgetServiceError } = useSlice(
    'purchaseRequests',
    'widgetRequests',
    'isWidgetServiceError',
  );
  // Two ids are in play: this one belongs to the menu entry, while a request is known by
  // id_solicitud. If the entry isn't found, both id and title are undefined and the detail opens
  // without a title.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};

  useWidgetRequest(() => dispatch(PurchaseRequestsActions.purchaseRequestsWidgetRequest()));

  // Returns the press handler instead of navigating, so a request without an id yields undefined
  // and its card does nothing when pressed.
  const open = ({ id_solicitud }: PurchaseRequest) =>
    id_solicitud ? () => navigation.navigate(detail, { id: id_solicitud, webview: { id, title } }) : undefined;
  // With no list and no error the row is loading. With no list and an error it has no items and
  // the error text. After a failed renewal the earlier items are still passed, because the slice
  // keeps them.
  return (
    <WidgetRow
      items={widgetRequests ?? []}
      isLoading={!widgetRequests && !isWidgetServiceError}
      emptyText={t(isWidgetServiceError ? 'service_error_description' : 'purchase_requests_empty')}
      drawsAll
      testID="PurchaseRequests"
      renderCard={(request) => (
        <Card
          containerStyle={styles.card}
          adjustToContainer
          contentStyle={styles.content}
          onPress={request && open(request)}
        >
          {request ? <CardContent data={request} /> : <BasicPlaceholder regular />}
        </Card>
      )}
    />
  );
}
