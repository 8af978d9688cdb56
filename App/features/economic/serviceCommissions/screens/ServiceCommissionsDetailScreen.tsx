/*
 * Shows one trip, chosen by the id among the screen's parameters, and lets the user edit or delete
 * it and add or remove its documents. The trip comes from the slice, which holds a single detail
 * for the whole app, so it is used only while it belongs to this id. Each change is watched by a
 * hook of its own: after a document has changed the trip is loaded anew, and after a deletion the
 * screen gives way to the list. An outcome in doubt is handled like a success.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { FullButton } from '../../../../ui/buttons/FullButton';
import { UploadButton } from '../../../../ui/buttons/UploadButton';
import { TabBar } from '../../../../ui/chips/TabBar';
import { useChange } from '../../../../ui/hooks/useChange';
import { useOnChange } from '../../../../ui/hooks/useOnChange';
import { useParameters } from '../../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../../ui/messages/ErrorMessage';
import { showToast } from '../../../../ui/messages/showToast';
import { DeleteModal, type DeleteModalHandle } from '../../../../ui/sheets/DeleteModal';
import { DetailScreen } from '../../../shared/details/DetailScreen';
import { DETAIL_FIELDS } from '../../../shared/details/storedDetail';
import { useDetailRequest } from '../../../shared/details/useDetailRequest';
import { Fact } from '../../../shared/requests/Fact';
import ConfigEconomicActions from '../../shared/economicSlice';
import { CommissionDetailTabs, DOCUMENTS, TRAVELS } from '../components/CommissionDetailTabs';
import { CommissionStatus } from '../components/CommissionStatus';
import { takesDocuments } from '../components/CommissionStatusMap';
import { TravelsButtons } from '../components/TravelsButtons';
import { getEditTravelData } from '../getEditTravelData';
import ServiceCommissionsActions, { ServiceCommissionsTypes as Types } from '../serviceCommissionsSlice';
import { useDocumentUpload } from '../useDocumentUpload';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    page: { paddingBottom: dimensions.size_80 },
    about: { alignItems: 'flex-start', gap: dimensions.margin_s, margin: dimensions.margin_m },
    name: { ...fonts.bold, color: colors.general_1 },
    items: { gap: dimensions.margin_m, margin: dimensions.margin_m },
    upload: { alignSelf: 'center', padding: dimensions.margin_s },
    firstUpload: { margin: dimensions.margin_m },
  });

/** One trip: its route, costs, documents and projects. */
export function ServiceCommissionsDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { id, webview } = useParameters<'COMMISSIONS_DTL'>();
  // The rest goes into `held`, which leaves the name `detail` free for the trip once its id has
  // been checked.
  const { detailId, loadingDetail, isDetailServiceError, changeCount, ...held } = useSlice(
    'serviceCommissions',
    'changeCount',
    ...DETAIL_FIELDS,
  );
  // Files are fetched through the shared economic slice, so this flag isn't part of the trips' own
  // state.
  const isOpeningFile = useAppSelector(({ economic }) => economic.loadingDownload);
  // With trip 7 still in the slice and this screen opened for 8, nothing of 7 is drawn. The strict
  // comparison holds because detailId is set from the very id that is dispatched below. Without an
  // id the slice stores null, which differs from undefined, so there is no detail either.
  const detail = detailId === id ? held.detail : null;
  const connection = useDetailRequest(id, {
    isHere: !!detail,
    request: () => dispatch(ServiceCommissionsActions.serviceCommissionsDetailRequest(id)),
    isRenewedOnReturn: true,
  });
  // A successful edit of this trip empties the detail and raises changeCount in one step of the
  // reducer. If this screen has the focus by then, it asks anew here; with another screen on top,
  // nothing is sent from here. A deletion raises the count too but leaves the detail in place, so
  // the deleted trip isn't asked for again.
  useOnChange(changeCount, () => {
    // One was back here before the trip was saved.
    if (!detail && navigation.isFocused()) connection.reload();
  });

  const showTrips = () => {
    // Back at the list, the deleted trip isn't among the steps any more.
    navigation.goBack();
    // When the trip was opened from the list, going back has already led there; from anywhere else
    // this step is what brings the user to it. The menu entry goes along, as the list had handed
    // it over.
    navigation.navigate(ScreenCodes.economic.serviceCommisions.main, { webview });
  };
  // One modal asks both questions, about the trip and about a document: open() takes the title and
  // what to run after a yes. The ref is null until the modal is mounted, hence the optional calls.
  const question = useRef<DeleteModalHandle>(null);
  // When the answer to a deletion is lost, the trip may be gone all the same, so doubt leads to
  // the list as well.
  const removal = useChange({
    requests: [{ type: Types.SERVICE_COMMISSIONS_DELETE_REQUEST, commissionId: id }],
    onSuccess: showTrips,
    onDoubt: showTrips,
  });
  const { reload } = connection;
  // The slice has no handler for the outcome of a document's change: neither the detail nor
  // changeCount moves. Without this reload the removed document would stay on the page.
  const documentRemoval = useChange({
    requests: [{ type: Types.SERVICE_COMMISSIONS_DELETE_DOCUMENT_REQUEST, commissionId: id }],
    onSuccess: reload,
    onDoubt: reload,
  });
  const upload = useDocumentUpload({
    requests: [{ type: Types.SERVICE_COMMISSIONS_ADD_DOCUMENT_REQUEST, commissionId: id }],
    // The document itself shows that it has arrived.
    tell: (outcome) => outcome.type === 'error' && showToast(outcome),
    onSuccess: reload,
    onDoubt: reload,
  });

  const tabs = detail ? CommissionDetailTabs(detail) : [];
  const [chosenTab, setChosenTab] = useState(TRAVELS);
  // The tabs depend on the trip, so a reload may bring back fewer of them. The choice then falls
  // back to TRAVELS but stays in the state, and it counts again once its tab returns. includes()
  // compares by identity, so the tabs have to be the same objects at each render.
  const tab = tabs.includes(chosenTab) ? chosenTab : TRAVELS;
  // The length of this array decides the layout: with no items an ErrorMessage takes their place,
  // the edit and delete buttons are left out, and the upload moves from below the items to a
  // floating button.
  const items = detail
    ? tab.draw(detail, {
        onPressDownload: (file) => dispatch(ConfigEconomicActions.economicDownloadRequest(file)),
        onPressDelete: ({ id_archivo, nombre }) =>
          question.current?.open(t('service_commissions_title_file_delete_modal'), () =>
            documentRemoval.send(
              ServiceCommissionsActions.serviceCommissionsDeleteDocumentRequest(id_archivo, id),
              nombre,
            ),
          ),
      })
    : [];
  // Only '0' forbids. With the field missing, or with '1', the button shows; before the trip is
  // loaded this is true as well, but nothing is drawn without a detail.
  const canEdit = detail?.editar !== '0';
  const canDelete = detail?.eliminar !== '0';
  const canUpload = !!detail && tab === DOCUMENTS && takesDocuments(detail);
  const openUpload = () => upload.openModalUpload(id);

  // TabBar has the number of tabs as its key, so going from two tabs to three mounts a new bar
  // instead of updating the old one.
  return (
    <DetailScreen
      {...connection}
      title={webview?.title}
      isLoading={loadingDetail}
      isServiceError={isDetailServiceError}
      isBusy={isOpeningFile || [removal, documentRemoval, upload].some(({ isRunning }) => isRunning)}
      over={
        <>
          {canUpload && items.length === 0 && (
            <FullButton
              floatingBottom
              title={t('service_commissions_upload_button')}
              isActive={!upload.isRunning}
              onPress={openUpload}
              style={styles.firstUpload}
            />
          )}
          <DeleteModal ref={question} />
          {upload.sheet}
        </>
      }
    >
      {detail && (
        <View style={styles.page}>
          <View style={styles.about}>
            <CommissionStatus data={detail} />
            {!!detail.nombre_comision && (
              <Text style={styles.name} accessibilityRole="header">
                {detail.nombre_comision}
              </Text>
            )}
            <Fact icon={images.barcode} value={detail.codigo_comision} />
          </View>
          <TabBar
            key={tabs.length}
            tabs={tabs}
            currentTab={tab}
            getTabName={({ name }) => t(name)}
            onSelectTab={setChosenTab}
          />
          {items.length > 0 ? (
            <View style={styles.items}>
              {tab === TRAVELS && (canEdit || canDelete) && (
                <TravelsButtons
                  showEdit={canEdit}
                  showDelete={canDelete}
                  data={{ commission: getEditTravelData(detail, id), changeCount }}
                  onPressDelete={() =>
                    question.current?.open(t('service_commissions_title_commission_delete_modal'), () =>
                      removal.send(
                        ServiceCommissionsActions.serviceCommissionsDeleteRequest(id),
                        detail.nombre_comision,
                      ),
                    )
                  }
                />
              )}
              {items}
              {canUpload && (
                <UploadButton
                  label={t('service_commissions_upload_button')}
                  onPress={openUpload}
                  disabled={upload.isRunning}
                  style={styles.upload}
                />
              )}
            </View>
          ) : (
            <ErrorMessage />
          )}
        </View>
      )}
    </DetailScreen>
  );
}
