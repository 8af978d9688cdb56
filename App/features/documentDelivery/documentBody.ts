import type { FilePayload } from '../../core/pickFile';
import { dayStart, type ZoneName } from '../../core/zoneDates';
import type { DeliveredDocument, DocumentBody, DocumentProperty, DocumentType } from './DocumentDeliveryApi';

/** What a person has filled in. */
export interface DocumentData {
  /** The document to change; null for a new one. */
  document: DeliveredDocument | null;
  /** Chosen for a new document. */
  documentType?: DocumentType | null;
  file: FilePayload | null;
  description?: string;
  /** A day like "2025-03-07"; null when it was cleared. */
  expirationDate?: string | null;
}

const EXPIRATION = 'fecha_caducidad';

const getDefaultDocument = (type?: DocumentType | null) => ({
  id_documento_modulo: '',
  id_expediente: '',
  id_carpeta: '',
  documento_id: '',
  id_tipodocumento: type?.id_tipodocumento,
});

/** The document's properties with the day on which it expires, or without one when that was cleared. */
export function addExpirationDateProp(
  document: DeliveredDocument | null,
  expirationDate: DocumentData['expirationDate'],
  timeZone: ZoneName,
): DocumentProperty[] | null | undefined {
  const properties = document?.propiedades_documento_modulo;
  if (expirationDate === undefined) return properties;
  const others = properties?.filter(({ identificador }) => identificador !== EXPIRATION);
  if (!expirationDate) return others;
  const valor = dayStart(expirationDate, timeZone);
  return [...(others ?? []), { identificador: EXPIRATION, etiqueta: 'fecha de caducidad', valor, tipo: 'D' }];
}

export function getBody(data: DocumentData, timeZone: ZoneName): DocumentBody {
  const { document, documentType, file, description = '', expirationDate } = data;
  const properties = addExpirationDateProp(document, expirationDate, timeZone);
  return {
    ...(document ?? getDefaultDocument(documentType)),
    descripcion: description,
    flgprs: 'S',
    // Without a new file the document keeps its own.
    ...(file?.content && { documentoB64: file.content, nombre_archivo: file.name }),
    ...(properties && { propiedades_documento_modulo: properties }),
  };
}
