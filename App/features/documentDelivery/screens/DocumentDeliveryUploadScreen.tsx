/*
 * Prepares what the document form needs and shows the form once it is there. A new document needs
 * the list of types, while the other modes need the document itself, fetched afresh by its id.
 * Until then the screen shows the progress or the failure of that one request.
 */
import { useState } from 'react';
import { t } from '../../../core/i18n/Translator';
import { sameValue } from '../../../core/sameValue';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { Header } from '../../../ui/headers/Header';
import { useLastKnown } from '../../../ui/hooks/useLastKnown';
import { useParameters } from '../../../ui/hooks/useParameters';
import { Loading } from '../../../ui/messages/Loading';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { DocumentForm } from '../components/DocumentForm';
import { DocumentDeliveryActions } from '../documentDeliverySlice';

/**
 * Keyed by the `type` parameter of the route, so a new mode needs an entry here.
 */
const uploadScreenTitlesMapping = {
  add: 'add_document',
  upload: 'upload_document',
  edit: 'edit_document',
} as const;

/** Delivers a document: a new one, one that is expected, or another version of one that is there. */
export function DocumentDeliveryUploadScreen() {
  const dispatch = useAppDispatch();
  const { type: mode, documentId } = useParameters<'DOCUMENTS_DELIVERED_UPLOAD'>();
  const { documentTypes, openedDocument } = useSlice('documentDelivery', 'documentTypes', 'openedDocument');
  const isNew = mode === 'add';

  // What an earlier form was opened with may have changed since.
  const [former] = useState(openedDocument.newPage);
  // Compared by reference: while the store still holds the very array found on the first render,
  // nothing counts as fetched. Only an answer that arrives later, with an array of its own, can
  // open the form.
  const fetched = openedDocument.newPage === former ? undefined : openedDocument.newPage;
  // The form keeps what it was opened with, whatever is asked for elsewhere.
  const document = useLastKnown(fetched?.find((one) => sameValue(one.id_documento_modulo, documentId)));
  // An empty list counts as unknown, so a form for a new document doesn't open without types to
  // choose from.
  const types = useLastKnown(documentTypes.newPage?.length ? documentTypes.newPage : undefined);

  // Only the request that this mode waits for decides about loading and failure.
  const { loading, isServiceError } = isNew ? documentTypes : openedDocument;
  const isHere = isNew ? !!types : !!document;
  // A new document has no id, so its mode identifies the request instead.
  const connection = useDetailRequest(documentId ?? mode, {
    isHere,
    request: () =>
      dispatch(
        isNew ? DocumentDeliveryActions.documentTypesRequest() : DocumentDeliveryActions.documentRequest(documentId),
      ),
  });
  const title = t(uploadScreenTitlesMapping[mode]);
  const header = <Header title={title} />;
  return (
    <ScreenView>
      {isHere ? (
        <DocumentForm mode={mode} title={title} header={header} document={document} types={types} />
      ) : (
        <KeyboardScrollView>
          {header}
          <ContentOrMessage {...connection} isLoading={loading} isServiceError={isServiceError}>
            {null}
          </ContentOrMessage>
        </KeyboardScrollView>
      )}
      {!isHere && (loading || connection.isWaiting) && <Loading />}
    </ScreenView>
  );
}
