/*
 * Shows one delivered document, academic or staff, with its dates, the reason for a rejection and
 * the buttons that the person may use. The kind of document decides which table of dates applies,
 * where the description comes from and whether there is a state to show. Uploading and editing
 * lead to the form screen, while a download is dispatched from here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { inZone } from '../../../core/zoneDates';
import type { TranslationKey } from '../../../translations/en';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Button } from '../../../ui/buttons/Button';
import { DownloadButton } from '../../../ui/buttons/DownloadButton';
import { UploadButton } from '../../../ui/buttons/UploadButton';
import { useMenuEntry } from '../../shared/menuEntry';
import { ObservationCard } from '../../shared/ObservationCard';
import { Fact } from '../../shared/requests/Fact';
import { RequestCard } from '../../shared/requests/RequestCard';
import type { DeliveredDocument, UploadMode } from '../DocumentDeliveryApi';
import { DocumentDeliveryActions } from '../documentDeliverySlice';
import { DocumentStates } from '../documentStates';
import { DocumentStatus } from './DocumentStatus';

interface DocumentDeliveryCardProps {
  data: DeliveredDocument;
  /**
   * Chooses between the academic and the staff reading of the same record, and goes along with a
   * download.
   */
  isAcademic: boolean;
  /** The person may deliver and change documents here. */
  isManaged: boolean;
}

/**
 * One line with a date: the label is also its React key, so it has to be unique within a table.
 */
interface DateRow {
  label: TranslationKey;
  date: (document: DeliveredDocument) => string | null | undefined;
  /** The states in which it is told; always without them. */
  states?: readonly string[];
}

/**
 * Some facts are not fields of the record but entries in its property list. The first entry with
 * that identifier counts; without a list or a match the result is undefined.
 */
const propertyOf = (document: DeliveredDocument, key: string) =>
  document.propiedades_documento_modulo?.find(({ identificador }) => identificador === key)?.valor;

const { pending, validated, rejected, notValidated, pendingValidation, definitive } = DocumentStates;

/**
 * The state picks the rows. A validated document shows when it was delivered, when it was
 * validated and when it expires; a definitive one shows the first two, and a pending one only its
 * limit.
 */
const academicRows: DateRow[] = [
  { label: 'delivery_limit', date: ({ datliment }) => datliment, states: [pending] },
  {
    label: 'delivered',
    date: ({ datent }) => datent,
    states: [pendingValidation, validated, definitive, notValidated, rejected],
  },
  {
    label: 'validated',
    date: (document) => propertyOf(document, 'fecha_validacion'),
    states: [validated, definitive],
  },
  { label: 'expires', date: ({ datcad }) => datcad, states: [validated] },
];
/**
 * Staff rows name no states, so they pass the filter whatever the record holds.
 */
const staffRows: DateRow[] = [
  { label: 'validity', date: (document) => propertyOf(document, 'FechaApertura') },
  { label: 'effective_until', date: (document) => propertyOf(document, 'FechaEfectos') },
];

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    subtitle: { ...fonts.regular, color: colors.general_2 },
    buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', alignSelf: 'stretch' },
    button: { padding: dimensions.margin_m },
  });

export function DocumentDeliveryCard({ data, isAcademic, isManaged }: DocumentDeliveryCardProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Dates are converted to the user's zone before they are formatted, as an instant near midnight
  // can fall on another day elsewhere.
  const zone = useAppSelector(({ user }) => user.timeZone);

  const { titulo, subtitulo, descripcion, desestado: state, documento_id: fileId } = data;
  // A missing state is compared as an empty string, because includes expects a string.
  const rows = (isAcademic ? academicRows : staffRows).filter(({ states }) => !states || states.includes(state ?? ''));
  const about = isAcademic ? descripcion : propertyOf(data, 'TipoExpedienteDesc');
  // Empty parts are left out before joining: "Blurred" and "Send it again" give "Blurred - Send it
  // again", and one part alone has no dash.
  const rejection = [data.descr_causarechazo, data.desden].filter(Boolean).join(' - ');

  // Only an exact "S" counts as permission. Staff documents are not uploaded from this card,
  // whatever their record says.
  const canUpload = isAcademic && isManaged && data.puede_subir === 'S';
  // Staff documents can be downloaded without isManaged, academic ones can't. There also has to be
  // a stored file, since its id is what the download asks for.
  const canDownload = (!isAcademic || isManaged) && data.puede_descargar === 'S' && !!fileId;
  // The form is opened with the id of the record, not of its file, because a document that was
  // never delivered has no file yet. The mode follows from that too: with a file the button edits,
  // without one it uploads.
  const openForm = (type: UploadMode) =>
    navigation.navigate(ScreenCodes.services.documentDelivery.upload, {
      type,
      documentId: data.id_documento_modulo,
      webview,
    });
  // The whole record goes along, as the name of the saved file is made from its title and its
  // stored file name.
  const download = () => dispatch(DocumentDeliveryActions.downloadDocumentRequest(data, isAcademic));
  return (
    <RequestCard
      status={isAcademic && !!state && <DocumentStatus state={state} />}
      title={
        <>
          {titulo || data.nombre_archivo}
          {!!subtitulo && <Text style={styles.subtitle}>{` (${subtitulo})`}</Text>}
        </>
      }
      buttons={
        (canUpload || canDownload) && (
          <ActionSubject value={titulo || data.nombre_archivo}>
            <View style={styles.buttons}>
              {canUpload && !!fileId && (
                <Button
                  icon={images.edit}
                  label={t('tutored_students_edit')}
                  onPress={() => openForm('edit')}
                  style={styles.button}
                />
              )}
              {canUpload && !fileId && (
                <UploadButton label={t('upload')} onPress={() => openForm('upload')} style={styles.button} />
              )}
              {canDownload && <DownloadButton label={t('download')} onPress={download} style={styles.button} />}
            </View>
          </ActionSubject>
        )
      }
      testID="DocumentDeliveryCard"
    >
      <Fact icon={images.clipboard} value={about} />
      {rows.map(({ label, date }) => (
        <Fact
          key={label}
          icon={images.calendar}
          label={label}
          value={parseFullDateReducedFormat(inZone(date(data), zone))}
        />
      ))}
      <ObservationCard data={rejection} />
    </RequestCard>
  );
}
