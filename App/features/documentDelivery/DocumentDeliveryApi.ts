import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import { DevicePreferences } from '../../platform/preferences';
import type { PagedResponse } from '../shared/answerWith';

type Text = string | null | undefined;
type Id = string | number | null | undefined;

export interface DocumentProperty {
  identificador?: Text;
  etiqueta?: Text;
  valor?: Text;
  /** "D" for a date. */
  tipo?: Text;
}

/** A document that is expected of a person or held for them. A change sends the whole record back. */
export interface DeliveredDocument {
  id_documento_modulo?: Id;
  /** The stored file; none until one was delivered. */
  documento_id?: Id;
  titulo?: Text;
  subtitulo?: Text;
  descripcion?: Text;
  /** The state of an academic document. */
  desestado?: Text;
  /** Until when it has to be delivered, when it was, and when it expires. */
  datliment?: Text;
  datent?: Text;
  datcad?: Text;
  descr_causarechazo?: Text;
  desden?: Text;
  /** "S" for what the person may do. */
  puede_subir?: Text;
  puede_descargar?: Text;
  puede_eliminar?: Text;
  id_tipodocumento?: Id;
  ambito?: Text;
  nombre_archivo?: Text;
  propiedades_documento_modulo?: DocumentProperty[] | null;
}

/** What is sent of a document. */
export interface DocumentBody extends DeliveredDocument {
  id_expediente?: string;
  id_carpeta?: string;
  flgprs: 'S';
  documentoB64?: string;
}

/** What a student can deliver without being asked for it. */
export interface DocumentType {
  id_tipo_documento?: Id;
  id_tipodocumento?: Id;
  desc_tipodocumento?: Text;
}

/** What staff documents belong to. */
export interface ProceedingType {
  id_tipoexpediente?: Id;
  desc_tipoexpediente?: Text;
}

/** What narrows the staff documents; the dates are instants. */
export interface StaffFilters {
  search?: string;
  proceedingType?: Id;
  startDate?: string;
  endDate?: string;
}

export type UploadMode = 'add' | 'upload' | 'edit';

declare module '../../core/routes' {
  interface OwnParameters {
    /** Without an id a new document is added. */
    DOCUMENTS_DELIVERED_UPLOAD: { type: UploadMode; documentId?: Id };
  }
}

const ACADEMIC = '/ac1/documentmanager';
const STAFF = '/rrhh3/documentmanager';

const asUser = async (queryParams: object) => ({
  language: getCurrentLanguage(),
  user_ip: '0.0.0.0',
  user_name: await DevicePreferences.getItem('full_username'),
  ...queryParams,
});

const asPerson = async (queryParams: object) =>
  asUser({ person_id: await DevicePreferences.getItem('user_identity'), ...queryParams });

const ofType = (typeId: Id) => JSON.stringify({ $and: [{ $and: [{ id_tipodocumento: { $eq: typeId } }] }] });

export const DocumentDeliveryApi = {
  getDocuments: async (page: number, search?: string) =>
    API.get<PagedResponse<DeliveredDocument>>(`${ACADEMIC}/docdelivered`, {
      queryParams: await asPerson({ page, document_search: search || undefined }),
    }),
  getDocumentsRrhh: async ({ search, proceedingType, startDate, endDate }: StaffFilters) =>
    API.get<PagedResponse<DeliveredDocument>>(`${STAFF}/docdelivered`, {
      queryParams: await asPerson({
        metadata_include: 'S',
        document_type: proceedingType || undefined,
        metadata_search: search || undefined,
        start_date: startDate,
        end_date: endDate,
      }),
    }),
  getDocument: async (document_id: Id) =>
    API.get<DeliveredDocument | null>(`${ACADEMIC}/docdelivered`, { queryParams: await asUser({ document_id }) }),

  /** All that can be added, or the one type of a document. */
  getDocumentTypes: async (typeId?: Id, ambit?: Text) =>
    API.get<PagedResponse<DocumentType>>(`${ACADEMIC}/doctypes`, {
      queryParams: await asUser({
        doc_upload_allowed: 'S',
        ambit: ambit || undefined,
        query: typeId ? ofType(typeId) : undefined,
      }),
    }),
  getProceedingTypes: async () =>
    API.get<PagedResponse<ProceedingType>>(`${STAFF}/doctypes`, {
      queryParams: await asPerson({ doc_upload_allowed: 'S' }),
    }),

  /** The answer is the file as base64 text. */
  downloadDocument: async (document_id: Id) =>
    API.get(`${ACADEMIC}/docdownload`, { queryParams: await asUser({ document_id }), isFile: true }),
  downloadDocumentRrhh: async (document_id: Id) =>
    API.get(`${STAFF}/docdownload`, { queryParams: await asUser({ document_id }), isFile: true }),

  uploadDocument: async (body: DocumentBody) =>
    API.post(`${ACADEMIC}/docdelivered`, { queryParams: await asPerson({ portal: 'S' }), body }),
  updateDocument: async (document_id: Id, body: DocumentBody) =>
    API.put(`${ACADEMIC}/docdelivered`, { queryParams: await asPerson({ document_id, portal: 'S' }), body }),
  deleteDocument: async (document_id: Id) =>
    API.del(`${ACADEMIC}/docdelivered`, { queryParams: await asUser({ document_id }) }),
};
