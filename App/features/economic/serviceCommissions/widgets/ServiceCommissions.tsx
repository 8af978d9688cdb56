/*
 * Draws a row of recent trips that ends with a card for planning a new one. The trips come from
 * the widget part of the serviceCommissions slice, which useWidgetRequest has filled; pressing a
 * trip opens its detail, and its upload button opens the sheet of useDocumentUpload. All cards
 * share one upload state: while a file is on its way the upload buttons are disabled, and only the
 * card of the trip concerned shows that it is loading.
 */
import { StyleSheet, Text } from 'react-native';
import { useIsConnected } from '../../../../core/config/useIsConnected';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import { readableColor } from '../../../../core/theme/readableColor';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import type { WidgetProps } from '../../../../navigation/widgets/widget';
import { ActionSubject } from '../../../../ui/buttons/actionSubject';
import { UploadButton } from '../../../../ui/buttons/UploadButton';
import { Card } from '../../../../ui/cards/Card';
import { CardBody } from '../../../../ui/cards/CardBody';
import { Loading } from '../../../../ui/messages/Loading';
import { ThemeIcon } from '../../../../ui/pictures/ThemeIcon';
import { BasicPlaceholder } from '../../../../ui/placeholders/BasicPlaceholder';
import { useWidgetRequest } from '../../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../../shared/widgets/WidgetRow';
import { CommissionStatus } from '../components/CommissionStatus';
import { takesDocuments } from '../components/CommissionStatusMap';
import { TravelData } from '../components/TravelData';
import type { ServiceCommission } from '../ServiceCommissionsApi';
import ServiceCommissionsActions from '../serviceCommissionsSlice';
import { useDocumentUpload } from '../useDocumentUpload';

/**
 * Only detail and editTravel are navigated to from here; main serves to find the web view entry
 * that is passed along to both.
 */
const { main, detail, editTravel } = ScreenCodes.economic.serviceCommisions;

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  // Margins of neighbours add up in React Native, so each card takes half: with a margin_s of 8,
  // two cards with 4 each stand 8 apart.
  const card = { minHeight: dimensions.size_196, margin: dimensions.margin_s / 2 };
  return StyleSheet.create({
    card: { ...card, width: dimensions.size_264 },
    // What closes the row is in a column of its own, and has to fill it.
    addCard: { ...card, width: dimensions.size_160, flexGrow: 1 },
    content: { padding: 0 },
    about: { flexGrow: 1, gap: dimensions.margin_s / 2 },
    name: { ...fonts.medium, color: colors.general_1 },
    code: { ...fonts.regular, color: colors.general_2 },
    upload: { alignSelf: 'center', padding: dimensions.margin_m },
    add: { alignItems: 'center', justifyContent: 'center', gap: dimensions.margin_s },
    addText: { ...fonts.regular, color: readableColor(colors.terciary, colors.base), textAlign: 'center' },
  });
};

/**
 * The trip is required, because the caller chooses between this content and a placeholder.
 */
interface CardContentProps {
  data: ServiceCommission;
  onPress: () => void;
  /**
   * Already bound to this trip by the caller, so the button needs no id.
   */
  openModalUpload: () => void;
  /**
   * A file is on its way to some trip, not necessarily this one. It disables the button, since
   * there is one upload at a time for the whole row.
   */
  isUploading: boolean;
  /** A file is on its way to this trip. */
  loading: boolean;
}

/**
 * Only CardBody takes the press that opens the detail. The upload button is its sibling and not
 * its child, so that pressing it doesn't open the trip as well. The code is tested with !! because
 * an empty string left as a child outside Text is an error in React Native.
 */
function CardContent({ data, onPress, openModalUpload, isUploading, loading }: CardContentProps) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <>
      <CardBody style={styles.about} onPress={onPress}>
        <CommissionStatus data={data} />
        <Text style={styles.name} numberOfLines={2}>
          {data.nombre_comision}
        </Text>
        {!!data.codigo_comision && <Text style={styles.code}>{data.codigo_comision}</Text>}
        <TravelData data={data} />
      </CardBody>
      {takesDocuments(data) && (
        <ActionSubject value={data.nombre_comision}>
          <UploadButton
            iconSize={dimensions.icon_size_small}
            label={t('service_commissions_upload_button')}
            onPress={openModalUpload}
            disabled={isUploading}
            style={styles.upload}
          />
        </ActionSubject>
      )}
      {loading && <Loading />}
    </>
  );
}

/**
 * The icon and the text ask for the same readable colour, terciary against base, and have to be
 * changed together.
 */
function AddCommissionContent() {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <>
      <ThemeIcon icon={images.plus} color={readableColor(colors.terciary, colors.base)} />
      <Text style={styles.addText}>{t('service_commissions_add_commission')}</Text>
    </>
  );
}

/** The recent official trips of a member of staff, and a way to plan the next one. */
export function ServiceCommissions({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const isConnected = useIsConnected();
  // The second value counts changes and isn't shown; it only serves as the key of the request
  // below.
  const { widgetCommissions, changeCount } = useSlice('serviceCommissions', 'widgetCommissions', 'changeCount');
  const { newPage: commissions, isServiceError } = widgetCommissions;
  // The fallback to an empty object keeps the destructuring from throwing when there is no list of
  // screens or none has the key. The id and title are then undefined, and navigation goes ahead
  // with them.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};
  const webview = { id, title };
  const upload = useDocumentUpload();

  // The count is passed as text, so a change from 3 to 4 gives the hook the key "4" in place of
  // "3" and lets it tell that the trips shown are out of date.
  useWidgetRequest(() => dispatch(ServiceCommissionsActions.serviceCommissionsWidgetRequest()), String(changeCount));

  // Loading is derived and not stored: no trips yet and no error. An empty list is truthy and so
  // counts as loaded, which lets the row show its empty text instead of placeholders.
  const isLoading = !commissions && !isServiceError;
  // The dependencies name the two upload values that renderCard reads besides the trips; without
  // them the row couldn't know that cards need redrawing when an upload starts or ends. The last
  // card is held back only while loading with a connection. Offline, where the trips may not come,
  // it is shown at once, as it is after an error.
  return (
    <>
      <WidgetRow
        items={commissions ?? []}
        isLoading={isLoading}
        emptyText={isServiceError ? t('service_error_description') : undefined}
        drawsAll
        dependencies={[upload.isRunning, upload.uploadingId]}
        testID="ServiceCommissions"
        renderCard={(commission) => (
          <Card containerStyle={styles.card} adjustToContainer contentStyle={commission && styles.content}>
            {commission ? (
              <CardContent
                data={commission}
                onPress={() => navigation.navigate(detail, { id: commission.id_comision ?? '', webview })}
                openModalUpload={() => upload.openModalUpload(commission.id_comision)}
                isUploading={upload.isRunning}
                loading={upload.isRunning && upload.uploadingId === commission.id_comision}
              />
            ) : (
              <BasicPlaceholder />
            )}
          </Card>
        )}
        lastCard={
          isLoading && isConnected ? undefined : (
            <Card
              containerStyle={styles.addCard}
              adjustToContainer
              contentStyle={styles.add}
              onPress={() => navigation.navigate(editTravel, { webview })}
            >
              <AddCommissionContent />
            </Card>
          )
        }
      />
      {upload.sheet}
    </>
  );
}
