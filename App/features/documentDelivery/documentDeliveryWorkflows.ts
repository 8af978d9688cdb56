/*
 * Carries out the requests of the document delivery slice: each saga takes the api and a request
 * action, calls the back end and reports back with actions of that slice. Reads check the answer's
 * shape before it reaches the store, and a refused list also brings the back end's own words.
 * Changes return a success action only after their answer has been checked; the slice then alters
 * its change count, which makes the list screen ask again. Downloads are handed over to the shared
 * downloads code.
 */
import { call, fork, put, type SagaGenerator } from 'typed-redux-saga';
import { errorMessage, failureBody, firstOf, isRecord } from '../../core/api/failure';
import { infoLog, serviceErrorLog } from '../../core/logs';
import { sameValue } from '../../core/sameValue';
import { dayEnd, dayStart } from '../../core/zoneDates';
import { answerWith, fetchPage, personsZone, readItems, readPage } from '../shared/answerWith';
import { changeWith, refusePage } from '../shared/changeWith';
import { fetchDocument } from '../shared/downloads/downloadsWorkflows';
import type { DeliveredDocument, DocumentDeliveryApi, DocumentType } from './DocumentDeliveryApi';
import { getBody } from './documentBody';
import { DocumentDeliveryActions, type ListRefusal } from './documentDeliverySlice';

type Api = typeof DocumentDeliveryApi;
/**
 * The action that the named creator returns, so a changed payload in the slice shows up here as a
 * type error.
 */
type ActionFor<Name extends keyof typeof DocumentDeliveryActions> = ReturnType<(typeof DocumentDeliveryActions)[Name]>;

const WRONG_DOCUMENTS = 'Wrong data received after download file api call';
const WRONG_TYPES = 'Wrong data received after document types file api call';

/**
 * Looks only at the first entry of the body's `errors`. The result is null when the body or that
 * entry isn't a record, and the list screen then treats the failure as an ordinary one.
 */
function refusalOf(error: unknown): ListRefusal | null {
  const body = failureBody(error);
  const first = isRecord(body) ? firstOf(body.errors) : undefined;
  return isRecord(first) ? { title: errorMessage(first.title), detail: errorMessage(first.detail) } : null;
}

export function* getDocuments(api: Api, { question, page }: ActionFor<'documentsRequest'>): SagaGenerator<void> {
  // Taking out `isAcademic` and the days leaves `search` and `proceedingType` in `filters`, so the
  // raw days can't slip into the employee call by the spread.
  const { isAcademic, startDate, endDate, ...filters } = question;
  const zone = yield* personsZone();
  try {
    // A student's list is asked for by page and search alone. An employee's gets all the filters
    // but no page, and its days are first turned into bounds in the person's zone.
    const { data } = yield* isAcademic
      ? call(api.getDocuments, page, filters.search)
      : call(api.getDocumentsRrhh, {
          ...filters,
          startDate: dayStart(startDate, zone),
          endDate: dayEnd(endDate, zone),
        });
    // Read inside the `try`, so an answer that makes `readPage` throw ends as `documentsFailure`,
    // like a failed call.
    const { list, hasMorePages } = readPage<DeliveredDocument>(data, WRONG_DOCUMENTS);
    infoLog('Entrega de documentación OK');
    // The staff's list knows no pages: it would give the same one again.
    yield* put(DocumentDeliveryActions.documentsSuccess(list, isAcademic && hasMorePages));
  } catch (error) {
    serviceErrorLog(error);
    // The refusal goes along even when it is null, so that it replaces the one kept from an
    // earlier failure.
    yield* put(DocumentDeliveryActions.documentsFailure(errorMessage(error), refusalOf(error)));
  }
}

/**
 * Calls the api without arguments, for the types to choose from; `getOwnType` uses the same call
 * with a type and its `ambito` to find a single one.
 */
export const getDocumentTypes = (api: Api) =>
  fetchPage(() => api.getDocumentTypes(), {
    success: DocumentDeliveryActions.documentTypesSuccess,
    failure: DocumentDeliveryActions.documentTypesFailure,
    wrongData: WRONG_TYPES,
    log: 'Document types OK',
  });

export const getProceedingTypes = (api: Api) =>
  fetchPage(api.getProceedingTypes, {
    success: DocumentDeliveryActions.proceedingTypesSuccess,
    failure: DocumentDeliveryActions.proceedingTypesFailure,
    wrongData: WRONG_TYPES,
    log: 'Document types OK',
  });

/** The one type of a document, which a form can do without. */
function* getOwnType(api: Api, { id_tipodocumento, ambito }: DeliveredDocument): SagaGenerator<void> {
  // Errors are caught and only logged here, because this runs as an attached fork: one that
  // escaped would abort the saga that forked it, and the document with it.
  try {
    const { data } = yield* call(api.getDocumentTypes, id_tipodocumento, ambito);
    // Only the first item counts. With an empty list `type` is undefined and no action is put.
    const [type] = readItems<DocumentType>(data, WRONG_TYPES);
    if (type) yield* put(DocumentDeliveryActions.documentTypeSuccess(type));
  } catch (error) {
    serviceErrorLog(error);
  }
}

export const getDocument = (api: Api, { documentId }: ActionFor<'documentRequest'>) =>
  answerWith(DocumentDeliveryActions.documentFailure, function* () {
    const { data } = yield* call(api.getDocument, documentId);
    // The answer must carry the id that was asked for. Anything else is thrown as wrong data,
    // before the type is looked up or the document stored.
    if (!isRecord(data) || !sameValue(data.id_documento_modulo, documentId)) throw new Error(WRONG_DOCUMENTS);
    // An attached fork is cancelled along with its parent, so the lookup of a type doesn't outlive
    // a request that has been dropped.
    yield* fork(getOwnType, api, data);
    // The store keeps the opened document as a list, hence the array of one; the upload screen
    // finds it there by its id.
    return DocumentDeliveryActions.documentSuccess([data]);
  });

export const uploadDocument = (api: Api, { documentData }: ActionFor<'uploadDocumentRequest'>) =>
  changeWith(DocumentDeliveryActions.uploadDocumentFailure, function* () {
    const { data } = yield* call(api.uploadDocument, getBody(documentData, yield* personsZone()));
    // The answer has to get past `refusePage` before the success action is returned, as in the
    // other two changes.
    refusePage(data);
    infoLog('Upload document OK');
    return DocumentDeliveryActions.uploadDocumentSuccess();
  });

export const updateDocument = (api: Api, { documentData }: ActionFor<'updateDocumentRequest'>) =>
  changeWith(DocumentDeliveryActions.updateDocumentFailure, function* () {
    const id = documentData.document?.id_documento_modulo;
    // The id travels as an argument of its own, beside the same kind of body as an upload has.
    const { data } = yield* call(api.updateDocument, id, getBody(documentData, yield* personsZone()));
    refusePage(data);
    infoLog('Update document OK');
    return DocumentDeliveryActions.updateDocumentSuccess();
  });

export const deleteDocument = (api: Api, { documentId }: ActionFor<'deleteDocumentRequest'>) =>
  changeWith(DocumentDeliveryActions.deleteDocumentFailure, function* () {
    const { data } = yield* call(api.deleteDocument, documentId);
    refusePage(data);
    infoLog('Delete document OK');
    return DocumentDeliveryActions.deleteDocumentSuccess();
  });

/** The title, with the ending that tells the type where the back end doesn't. */
function fileNameOf({ titulo, nombre_archivo }: DeliveredDocument): string {
  // Takes the last dot and the word characters after it: "acta.v2.PDF" gives ".PDF", while "acta"
  // or a missing name gives an empty ending.
  const [ending = ''] = /\.\w+$/.exec(nombre_archivo ?? '') ?? [];
  if (!titulo) return nombre_archivo ?? '';
  // Compared without regard to case, so "Acta.PDF" stays as it is for ".pdf", while "Acta" becomes
  // "Acta.pdf". Every string ends with the empty one, so without an ending the title is returned
  // unchanged.
  return titulo.toLowerCase().endsWith(ending.toLowerCase()) ? titulo : titulo + ending;
}

export function* downloadDocument(api: Api, action: ActionFor<'downloadDocumentRequest'>): SagaGenerator<void> {
  const { document, isAcademic } = action;
  const download = isAcademic ? api.downloadDocument : api.downloadDocumentRrhh;
  // The file is asked for by `documento_id`, not by the `id_documento_modulo` that identifies the
  // document in the other calls.
  yield* fetchDocument(action, { nombre: fileNameOf(document) }, () => download(document.documento_id));
}
