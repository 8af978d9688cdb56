/*
 * The form for delivering a new document, delivering one that was asked for, or changing or
 * deleting one that is there. Its fields start from the document or from a kept draft and are
 * gathered on each render into one object, which serves both the draft and the request. Saving and
 * deleting are two separate changes that block each other while they run. Both lead back to the
 * previous screen when they succeed.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import type { FilePayload } from '../../../core/pickFile';
import { sameValue } from '../../../core/sameValue';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { inZone } from '../../../core/zoneDates';
import { DeleteButton } from '../../../ui/buttons/DeleteButton';
import { FullButton } from '../../../ui/buttons/FullButton';
import { CalendarPicker } from '../../../ui/fields/CalendarPicker';
import { CheckBox } from '../../../ui/fields/CheckBox';
import { FileField } from '../../../ui/fields/FileField';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { type ChangeOptions, useChange } from '../../../ui/hooks/useChange';
import { Loading } from '../../../ui/messages/Loading';
import { showToast } from '../../../ui/messages/showToast';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { DeleteModal, type DeleteModalHandle } from '../../../ui/sheets/DeleteModal';
import { showResponse } from '../../../ui/sheets/ResponseModal';
import { useFormDraft, useRefusedDraft } from '../../shared/drafts/useFormDraft';
import type { DeliveredDocument, DocumentType, UploadMode } from '../DocumentDeliveryApi';
import type { DocumentData } from '../documentBody';
import { DocumentDeliveryActions, DocumentDeliveryTypes } from '../documentDeliverySlice';

/**
 * Adds the key "documents" to the known drafts, so that useFormDraft below is checked against
 * DocumentData.
 */
declare module '../../shared/drafts/draftsSlice' {
  interface Drafts {
    documents: DocumentData;
  }
}

/**
 * The mode and the document belong together: "add" comes without a document, the other modes with
 * one.
 */
interface DocumentFormProps {
  mode: UploadMode;
  title: string;
  header: ReactNode;
  /** The document to deliver or to change; none for a new one. */
  document?: DeliveredDocument;
  /** What a new document can be. */
  types?: readonly DocumentType[];
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    form: { gap: dimensions.margin_m, padding: dimensions.margin_m },
    heading: { ...fonts.mediumBold, color: colors.general_1 },
    agreement: { alignItems: 'flex-start' },
    delete: { alignSelf: 'center', marginTop: dimensions.margin_l - dimensions.margin_m },
  });

/** Steps back after a change, and tells it in a sheet that stays over the list. */
function useDocumentChange(
  title: string,
  action: string,
  options: Pick<ChangeOptions, 'requests' | 'onDoubt' | 'onEnd'>,
) {
  const navigation = useNavigation();
  // Only a success goes back, so an error is a toast over the form, where the entries are still at
  // hand. The options come last, but their type limits them to three keys and they can't replace
  // what is set here.
  return useChange({
    success: t('document_saved_or_deleted', { action }),
    tell(outcome) {
      if (outcome.type === 'error') showToast(outcome);
      else showResponse({ title, subtitle: outcome.text2 });
    },
    onSuccess: navigation.goBack,
    ...options,
  });
}

export function DocumentForm({ mode, title, header, document, types }: DocumentFormProps) {
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // The store holds the type of the document that was opened last. It is used only if its id fits
  // this document, so that the type of another one is not shown.
  const ownType = useAppSelector(({ documentDelivery: { documentType } }) =>
    document && sameValue(documentType?.id_tipodocumento, document.id_tipodocumento) ? documentType : null,
  );
  const navigation = useNavigation();
  const isNew = mode === 'add';
  const documentId = document?.id_documento_modulo;

  // Built once, so it stays the same object for as long as the form is mounted; the comparison
  // with begun below relies on that. Without an expiry date the day is undefined, which leaves the
  // document's properties alone, whereas null would remove the date.
  const [opened] = useState<DocumentData>(() => ({
    document: document ?? null,
    file: null,
    description: document?.descripcion ?? '',
    expirationDate: inZone(document?.datcad, zone)?.format(DAY_FORMAT),
  }));
  // A kept draft is accepted only for the same document. For a new one both ids are undefined, so
  // a draft of another new document fits.
  const { filled: begun, keep } = useFormDraft(
    'documents',
    opened,
    (kept) => kept.document?.id_documento_modulo === documentId,
  );
  // The fields take their first value from begun, not from the document, so that a kept draft
  // shows up in them.
  const [chosenType, setChosenType] = useState(begun.documentType ?? null);
  const [file, setFile] = useState<FilePayload | null>(begun.file);
  const [description, setDescription] = useState(begun.description);
  const [expirationDate, setExpirationDate] = useState(begun.expirationDate);
  // Not part of the draft: the agreement has to be given again each time the form is opened.
  const [isAgreed, setIsAgreed] = useState(false);

  const filled: DocumentData = {
    document: document ?? null,
    documentType: chosenType,
    file,
    description,
    expirationDate,
  };
  // Identity tells whether the form began with a kept draft, since begun is otherwise the very
  // object in opened.
  const draft = useRefusedDraft({
    filled,
    isKept: begun !== opened,
    isNew,
    keep,
  });
  const { UPDATE_DOCUMENT_REQUEST, DELETE_DOCUMENT_REQUEST } = DocumentDeliveryTypes;
  // The update is described by the id of its document alone, because the other fields can differ
  // from one attempt to the next. A new document has no id to be described by.
  const save = useDocumentChange(t('modal_saved'), t(isNew ? 'created' : 'updated'), {
    requests: document && [
      { type: UPDATE_DOCUMENT_REQUEST, documentData: { document: { id_documento_modulo: documentId } } },
    ],
    // The list tells whether a new one is there; a second press would deliver it twice.
    onDoubt: isNew ? navigation.goBack : undefined,
    onEnd: draft.onEnd,
  });
  // In doubt a deletion goes back for an existing document too, as the document may be gone and
  // the form would then show something that no longer exists.
  const removal = useDocumentChange(t('modal_deleted'), t('deleted'), {
    requests: document && [{ type: DELETE_DOCUMENT_REQUEST, documentId }],
    onDoubt: navigation.goBack,
  });
  // An empty title falls through to the name of the type: the document's own one or, for a new
  // document, the chosen one.
  const name = document?.titulo || (ownType ?? chosenType)?.desc_tipodocumento;
  const isRunning = save.isRunning || removal.isRunning;
  // Each mode needs the agreement. "edit" needs nothing more, as the stored file can stay;
  // "upload" also needs a file, and "add" a file and a type.
  const isComplete = isAgreed && (mode === 'edit' || !!file) && (!isNew || !!chosenType);
  // The draft hears of the sending before the request leaves, and of its end through onEnd above.
  const send = () => {
    draft.onSend();
    const { updateDocumentRequest, uploadDocumentRequest } = DocumentDeliveryActions;
    // The document decides, not the mode: a first file for a document that was asked for is an
    // update of its record.
    save.send(document ? updateDocumentRequest(filled) : uploadDocumentRequest(filled), name);
  };

  const question = useRef<DeleteModalHandle>(null);
  // Nothing is deleted by the press itself. The request is sent only from the callback that the
  // question is given.
  const askToDelete = () =>
    question.current?.open(
      t('document_delivery_delete_modal', { document: ownType?.desc_tipodocumento || document?.titulo || '' }),
      () => removal.send(DocumentDeliveryActions.deleteDocumentRequest(documentId), name),
    );
  // While a change runs, the save button is inactive and the delete button has no handler, so
  // neither can start a second one. Only a new document lets the type be chosen; otherwise the
  // selector is disabled and shows the document's own type.
  return (
    <>
      <KeyboardScrollView>
        {header}
        <View style={styles.form}>
          <Text style={styles.heading} accessibilityRole="header">
            {t('document_delivery_document_type')}
          </Text>
          <FullScreenTextSelector
            options={isNew ? types : undefined}
            value={isNew ? chosenType : ownType}
            itemKey={({ id_tipo_documento }) => id_tipo_documento}
            itemName={({ desc_tipodocumento }) => desc_tipodocumento}
            defaultValue={t('document_type')}
            screenName={title}
            required
            disabled={!isNew}
            onChange={setChosenType}
          />
          <Text style={styles.heading} accessibilityRole="header">
            {t('document_delivery_add_document')}
          </Text>
          <FileField
            value={file}
            onChange={setFile}
            isKept
            required={mode !== 'edit'}
            placeholder={
              mode === 'edit'
                ? document?.nombre_archivo || t('document_delivery_edit_document')
                : t('document_delivery_add_document')
            }
          />
          <FloatingLabelInputCard
            label={t('description_tag')}
            defaultValue={description}
            onChangeInput={setDescription}
          />
          <CalendarPicker
            placeholder={t('expiration_date')}
            value={expirationDate}
            showCancelButton
            onChange={(date) => setExpirationDate(date ? date.format(DAY_FORMAT) : null)}
          />
          <CheckBox label={t('document_delivery_agreement')} onPress={setIsAgreed} containerStyle={styles.agreement} />
          <FullButton
            title={t(mode === 'edit' ? 'save_button' : 'add_document')}
            isActive={isComplete && !isRunning}
            onPress={send}
          />
          {document?.puede_eliminar === 'S' && (
            <DeleteButton
              label={t('tutored_students_remove')}
              onPress={isRunning ? undefined : askToDelete}
              style={styles.delete}
            />
          )}
        </View>
      </KeyboardScrollView>
      <DeleteModal ref={question} />
      {isRunning && <Loading />}
    </>
  );
}
