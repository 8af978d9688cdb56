import { defineSlice } from '../../core/store/defineSlice';
import { type ChangeCount, countChange, countDoubt } from '../shared/changeCount';
import { type StoredList, storedList } from '../shared/lists/storedList';
import { lookupLists } from '../shared/lookups/lookups';
import type { DeliveredDocument, DocumentType, ProceedingType } from './DocumentDeliveryApi';
import type { DocumentData } from './documentBody';

/** All that chooses the documents of a list; the days are like "2025-03-07". */
export interface DocumentsQuestion {
  /** Those of a student; otherwise those of an employee, which alone have a type and days. */
  isAcademic: boolean;
  search?: string;
  proceedingType?: ProceedingType['id_tipoexpediente'];
  startDate?: string | null;
  endDate?: string | null;
}

/** What the back end says about a list that it refuses. */
export interface ListRefusal {
  title?: string;
  detail?: string;
}

type DocumentId = DeliveredDocument['id_documento_modulo'];

const lookups = lookupLists<{ proceedingTypes: ProceedingType }>()({
  proceedingTypes: ['proceedingTypes', 'loadingTypes'],
});

type Lookups = typeof lookups.INITIAL_STATE;

export interface DocumentDeliveryState extends Lookups, ChangeCount {
  documents: StoredList<DeliveredDocument>;
  /** Why the last list that failed did, when the back end has told. */
  refusal: ListRefusal | null;
  /** What can be added. */
  documentTypes: StoredList<DocumentType>;
  /** The one that a form was opened for. */
  openedDocument: StoredList<DeliveredDocument>;
  /** That document's type; null until it is known. */
  documentType: DocumentType | null;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    documentDelivery: DocumentDeliveryState;
  }
}

const documents = storedList<DeliveredDocument>()(
  'documents',
  'documents',
  (question: DocumentsQuestion, page = 0) => ({
    question,
    page,
  }),
);
const documentTypes = storedList<DocumentType>()('documentTypes', 'documentTypes', () => ({}));
const openedDocument = storedList<DeliveredDocument>()(
  'openedDocument',
  'document',
  (documentId: DocumentId) => ({ documentId }),
  true,
);

export const documentDeliverySlice = defineSlice(
  'documentDelivery',
  {
    ...documents.INITIAL_STATE,
    refusal: null,
    ...documentTypes.INITIAL_STATE,
    ...lookups.INITIAL_STATE,
    ...openedDocument.INITIAL_STATE,
    documentType: null,
    changeCount: 0,
  },
  {
    ...documents.creators,
    documentsFailure: (error: string, refusal: ListRefusal | null) => ({ error, refusal }),
    ...documentTypes.creators,
    ...lookups.creators,
    ...openedDocument.creators,
    documentTypeSuccess: (documentType: DocumentType | null) => ({ documentType }),
    // Whoever changes a document is told the outcome, which isn't kept.
    uploadDocumentRequest: (documentData: DocumentData) => ({ documentData }),
    uploadDocumentSuccess: () => ({}),
    uploadDocumentFailure: (error?: string) => ({ error }),
    updateDocumentRequest: (documentData: DocumentData) => ({ documentData }),
    updateDocumentSuccess: () => ({}),
    updateDocumentFailure: (error?: string) => ({ error }),
    deleteDocumentRequest: (documentId: DocumentId) => ({ documentId }),
    deleteDocumentSuccess: () => ({}),
    deleteDocumentFailure: (error?: string) => ({ error }),
    downloadDocumentRequest: (document: DeliveredDocument, isAcademic: boolean) => ({ document, isAcademic }),
  },
  {
    ...documents.handlers,
    documentsFailure: (state, action) => ({
      ...documents.handlers.documentsFailure(state, action),
      refusal: action.refusal,
    }),
    ...documentTypes.handlers,
    ...lookups.handlers,
    ...openedDocument.handlers,
    documentTypeSuccess: (_state, { documentType }) => ({ documentType }),
    uploadDocumentSuccess: countChange,
    uploadDocumentFailure: countDoubt,
    updateDocumentSuccess: countChange,
    updateDocumentFailure: countDoubt,
    deleteDocumentSuccess: countChange,
    deleteDocumentFailure: countDoubt,
  },
);

export const { Types: DocumentDeliveryTypes, Actions: DocumentDeliveryActions } = documentDeliverySlice;
