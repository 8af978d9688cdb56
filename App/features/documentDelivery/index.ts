/*
 * Joins the slice, the sagas and the two screens of document delivery into one feature. A request
 * action dispatched by a screen reaches its saga through the bindings, and the saga's answer comes
 * back through the slice. Reads are bound with `latest`, changes and downloads with `every`, since
 * a second upload or deletion must not take the place of the first.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { DocumentDeliveryApi } from './DocumentDeliveryApi';
import { DocumentDeliveryTypes, documentDeliverySlice } from './documentDeliverySlice';
import {
  deleteDocument,
  downloadDocument,
  getDocument,
  getDocuments,
  getDocumentTypes,
  getProceedingTypes,
  updateDocument,
  uploadDocument,
} from './documentDeliveryWorkflows';

const { main, upload } = ScreenCodes.services.documentDelivery;

/**
 * A request type without a binding here would be dispatched without any saga of this feature
 * answering. The screens' modules are imported on demand, and the second argument must match the
 * name they export.
 */
export const documentDelivery: Feature = {
  slices: [documentDeliverySlice],
  bindings: [
    latest(DocumentDeliveryTypes.DOCUMENTS_REQUEST, getDocuments, DocumentDeliveryApi),
    latest(DocumentDeliveryTypes.DOCUMENT_TYPES_REQUEST, getDocumentTypes, DocumentDeliveryApi),
    latest(DocumentDeliveryTypes.PROCEEDING_TYPES_REQUEST, getProceedingTypes, DocumentDeliveryApi),
    latest(DocumentDeliveryTypes.DOCUMENT_REQUEST, getDocument, DocumentDeliveryApi),
    every(DocumentDeliveryTypes.UPLOAD_DOCUMENT_REQUEST, uploadDocument, DocumentDeliveryApi),
    every(DocumentDeliveryTypes.UPDATE_DOCUMENT_REQUEST, updateDocument, DocumentDeliveryApi),
    every(DocumentDeliveryTypes.DELETE_DOCUMENT_REQUEST, deleteDocument, DocumentDeliveryApi),
    every(DocumentDeliveryTypes.DOWNLOAD_DOCUMENT_REQUEST, downloadDocument, DocumentDeliveryApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/DocumentDeliveryScreen'), 'DocumentDeliveryScreen'),
    [upload]: lazyScreen(() => import('./screens/DocumentDeliveryUploadScreen'), 'DocumentDeliveryUploadScreen'),
  },
};
