/*
 * Keeps the documents that students deliver and serves a separate, read-only set of staff
 * documents. At set-up each eligible person gets a list of their own in a map in memory. Posting,
 * replacing and deleting change that list in place, so later reads by the same person see the
 * result. What is delivered passes faultOf first and is then written into a record by keep. Staff
 * documents are made anew from a table on each request, and their dates move with today.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { DAY_FORMAT } from '../../App/core/dayjs';
import { dayStart } from '../../App/core/zoneDates';
import type {
  DeliveredDocument,
  DocumentBody,
  DocumentProperty,
  DocumentType,
  ProceedingType,
} from '../../App/features/documentDelivery/DocumentDeliveryApi';
import { DocumentStates } from '../../App/features/documentDelivery/documentStates';
import { type Area, type Call, refuse } from '../area';
import { day, inLanguage, type Language, TIME_ZONE, text } from '../content';
import { pdf } from '../media';

type Names = Parameters<typeof text>;

const PAGE_SIZE = 8;
const ACADEMIC = '/ac1/documentmanager';
const STAFF = '/rrhh3/documentmanager';

/** The instant at which a day so many days from today begins at the university. */
const start = (fromToday: number) => dayStart(day(fromToday).format(DAY_FORMAT), TIME_ZONE);
const date = (identificador: string, valor?: string): DocumentProperty => ({ identificador, valor, tipo: 'D' });

/**
 * Carries the id in two forms, "T3" and 3 for the language certificate. The code below compares
 * the numeric id_tipodocumento.
 */
const type = (id: number, ...names: Names): DocumentType & { id_tipodocumento: number } => ({
  id_tipo_documento: `T${id}`,
  id_tipodocumento: id,
  desc_tipodocumento: text(...names),
});
const IDENTITY = type(1, 'Documento de identidad', 'Identity document', "Document d'identitat");
const FAMILY = type(2, 'Carné de familia numerosa', 'Large family card', 'Carnet de família nombrosa');
const LANGUAGE = type(3, 'Certificado de idioma', 'Language certificate', "Certificat d'idioma");
const INSURANCE = type(4, 'Seguro escolar', 'Student insurance', 'Assegurança escolar');
const TRAINEESHIP = type(5, 'Memoria de prácticas', 'Work placement report', 'Memòria de pràctiques');
/**
 * This is the list offered by doctypes and also the one that faultOf checks against, so a type
 * that is missing here can't be delivered.
 */
const TYPES = [IDENTITY, FAMILY, LANGUAGE, INSURANCE, TRAINEESHIP];

/**
 * A record without content still downloads: docdownload makes up a scan or a PDF for it.
 */
interface Stored extends DeliveredDocument {
  /** What was delivered here; the university makes up the others. */
  content?: string;
}

/**
 * `of` is there only for building: academicDocuments takes the type's number from it and drops the
 * rest.
 */
type Row = DeliveredDocument & { of: DocumentType };

/** It is in the list, but can't be had by itself. */
const LOST = 'lost';

/**
 * A function and not a constant, for two reasons. The dates are counted from the day of the call,
 * and each person needs separate objects, because keep writes into them; shared ones would show
 * one student's delivery to the others.
 */
const academicRows = (): Row[] => [
  {
    of: IDENTITY,
    titulo: text('Documento de identidad', 'Identity document', "Document d'identitat"),
    subtitulo: text('las dos caras', 'both sides', 'les dues cares'),
    descripcion: text('Para la matrícula', 'For the enrolment', 'Per a la matrícula'),
    desestado: DocumentStates.pending,
    datliment: start(20),
    puede_subir: 'S',
  },
  {
    of: FAMILY,
    titulo: text('Carné de familia numerosa', 'Large family card', 'Carnet de família nombrosa'),
    descripcion: text('Reduce las tasas a la mitad', 'It halves the fees', 'Redueix les taxes a la meitat'),
    desestado: DocumentStates.validated,
    datent: start(-40),
    datcad: start(200),
    nombre_archivo: 'carnet.pdf',
    propiedades_documento_modulo: [date('fecha_validacion', start(-35)), date('fecha_caducidad', start(200))],
    puede_subir: 'S',
    puede_descargar: 'S',
    puede_eliminar: 'S',
  },
  {
    of: LANGUAGE,
    titulo: text('Certificado de inglés', 'English certificate', "Certificat d'anglès"),
    descripcion: 'B2',
    desestado: DocumentStates.rejected,
    datent: start(-12),
    nombre_archivo: 'english.png',
    descr_causarechazo: text('La imagen está borrosa', 'The picture is blurred', 'La imatge és borrosa'),
    desden: text(
      'Escanea el certificado completo, con el sello y las firmas, y vuelve a entregarlo antes de fin de mes',
      'Scan the whole certificate, with its seal and signatures, and deliver it again before the end of the month',
      'Escaneja el certificat complet, amb el segell i les signatures, i torna a lliurar-lo abans de final de mes',
    ),
    puede_subir: 'S',
    puede_descargar: 'S',
    puede_eliminar: 'S',
  },
  {
    of: INSURANCE,
    titulo: text('Seguro escolar', 'Student insurance', 'Assegurança escolar'),
    desestado: DocumentStates.pendingValidation,
    datent: start(-2),
    nombre_archivo: 'insurance.pdf',
    puede_descargar: 'S',
    puede_eliminar: 'S',
  },
  {
    of: TRAINEESHIP,
    titulo: text('Memoria de prácticas', 'Work placement report', 'Memòria de pràctiques'),
    desestado: DocumentStates.notValidated,
    datent: start(-90),
    nombre_archivo: 'memoria.pdf',
    puede_descargar: 'S',
  },
  {
    of: IDENTITY,
    titulo: text('Título de bachillerato', 'Secondary school diploma', 'Títol de batxillerat'),
    desestado: DocumentStates.definitive,
    datent: start(-400),
    propiedades_documento_modulo: [date('fecha_validacion', start(-390))],
    nombre_archivo: 'titulo.pdf',
    puede_descargar: 'S',
  },
  {
    of: LANGUAGE,
    titulo: text('Certificado de italiano', 'Italian certificate', "Certificat d'italià"),
    desestado: 'EN REVISIÓN EXTERNA',
    descripcion: 'A2',
    nombre_archivo: 'italiano.pdf',
  },
  {
    of: IDENTITY,
    titulo: text('Fotografía para el carné', 'Photograph for the card', 'Fotografia per al carnet'),
    desestado: DocumentStates.pending,
    datliment: start(3),
    puede_subir: 'S',
    id_documento_modulo: LOST,
  },
  ...[1, 2].map(
    (back): Row => ({
      of: INSURANCE,
      titulo: text(
        `Seguro escolar ${day(0).year() - back}`,
        `Student insurance ${day(0).year() - back}`,
        `Assegurança escolar ${day(0).year() - back}`,
      ),
      desestado: DocumentStates.definitive,
      datent: start(-365 * back),
      nombre_archivo: 'insurance.pdf',
      puede_descargar: 'S',
      puede_eliminar: 'S',
    }),
  ),
];

/**
 * The ids come from the position: the second row is "2" and its file "F2", while a row without a
 * file name has no documento_id. The row itself is spread last, so the eighth keeps LOST instead
 * of "8". These ids stay below those of newId, which start at 101.
 */
const academicDocuments = (): Stored[] =>
  academicRows().map(({ of: { id_tipodocumento }, ...document }, position) => ({
    id_documento_modulo: String(position + 1),
    documento_id: document.nombre_archivo ? `F${position + 1}` : undefined,
    ...{ id_tipodocumento, ambito: 'MATRICULA' },
    ...document,
  }));

const proceeding = (id_tipoexpediente: string, ...names: Names): ProceedingType => ({
  id_tipoexpediente,
  desc_tipoexpediente: text(...names),
});
const CONTRACT = proceeding('CON', 'Contrato', 'Contract', 'Contracte');
const LEAVE = proceeding('PER', 'Permiso', 'Leave', 'Permís');
const PROMOTION = proceeding('PRO', 'Promoción', 'Promotion', 'Promoció');

/**
 * The two extra fields serve the filters of the staff list, which takes them out again before it
 * answers.
 */
interface StaffDocument extends DeliveredDocument {
  proceeding: ProceedingType;
  /**
   * Days from today, negative in the past.
   */
  opened: number;
}

/**
 * Both numbers are days from today. The fourth row has no effective day, so its document gets no
 * FechaEfectos.
 */
const staffRows: [type: ProceedingType, title: Names, opened: number, effective?: number][] = [
  [CONTRACT, ['Contrato de docencia', 'Teaching contract', 'Contracte de docència'], -300, -280],
  [CONTRACT, ['Prórroga del contrato', 'Extension of the contract', 'Pròrroga del contracte'], 0, 40],
  [LEAVE, ['Permiso por mudanza', 'Leave for moving house', 'Permís per mudança'], -25, -24],
  [LEAVE, ['Permiso de formación', 'Training leave', 'Permís de formació'], -150],
  [PROMOTION, ['Solicitud de promoción', 'Application for promotion', 'Sol·licitud de promoció'], -60, 120],
];

/**
 * The effective day is compared with undefined and not tested for truth, because 0 is a valid day:
 * today. Only the first document can be replaced.
 */
const staffDocuments = (): StaffDocument[] =>
  staffRows.map(([type, title, opened, effective], position) => ({
    // A student's document may have the same ids.
    id_documento_modulo: String(position + 1),
    documento_id: String(position + 1),
    titulo: text(...title),
    nombre_archivo: 'expediente.pdf',
    puede_descargar: 'S',
    puede_subir: position === 0 ? 'S' : 'N',
    proceeding: type,
    opened,
    propiedades_documento_modulo: [
      { identificador: 'TipoExpedienteDesc', valor: type.desc_tipoexpediente },
      date('FechaApertura', start(opened)),
      ...(effective === undefined ? [] : [date('FechaEfectos', start(effective))]),
    ],
  }));

const REFUSALS = {
  shared: {
    title: text('No sabemos quién eres', "We don't know who you are", 'No sabem qui ets'),
    detail: text(
      'Los documentos de admisión se entregan con la cuenta personal que recibes al preinscribirte.',
      'Deliver your admission documents with the personal account that you get when you apply.',
      "Els documents d'admissió es lliuren amb el compte personal que reps en preinscriure't.",
    ),
  },
  incomplete: {
    title: text('Faltan datos del documento', 'The document lacks some data', 'Falten dades del document'),
  },
  format: {
    title: text(
      'Solo se admiten documentos PDF e imágenes',
      'Only PDF documents and pictures are accepted',
      "Només s'admeten documents PDF i imatges",
    ),
  },
  unknown: { title: text('El documento no existe', 'There is no such document', 'El document no existeix') },
};
/**
 * Wraps the reason in a list under `errors`. The type of the parameter makes sure that a text
 * exists for each reason used.
 */
const turnDown = (status: number, reason: keyof typeof REFUSALS) => refuse(status, { errors: [REFUSALS[reason]] });

/**
 * Looks only at the end of the name, in upper or lower case: "scan.JPEG" passes, "scan.pdf.txt"
 * doesn't.
 */
const ACCEPTED = /\.(pdf|png|jpe?g)$/i;
/**
 * Whole seconds and a final Z are required; an instant with milliseconds or with an offset doesn't
 * match.
 */
const INSTANT = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\dZ$/;

/** What is wrong with a document that somebody delivers. */
function faultOf({ flgprs, id_tipodocumento, ...body }: Partial<DocumentBody>): keyof typeof REFUSALS | undefined {
  const expiries = (body.propiedades_documento_modulo ?? []).filter(isExpiry);
  // The comparison is strict, so the id has to arrive as the number 3 and not as the text "3".
  const isKnown = TYPES.some((one) => one.id_tipodocumento === id_tipodocumento);
  // No expiry date is fine and so is a single well-formed one; two of them are a fault even if
  // both are well formed.
  const isDated = expiries.length === 0 || (expiries.length === 1 && INSTANT.test(expiries[0]?.valor ?? ''));
  if (flgprs !== 'S' || !isKnown || !isDated) return 'incomplete';
  // The name matters only if a file comes along, so a change to the data alone needs none. A file
  // without a name counts as a wrong format. Lacking data is reported before the format.
  return body.documentoB64 && !ACCEPTED.test(body.nombre_archivo ?? '') ? 'format' : undefined;
}

/**
 * Shared by faultOf and keep, so that what is checked is also what ends up in datcad. faultOf
 * stands above it but runs only on requests, when this constant is already set.
 */
const isExpiry = ({ identificador }: DocumentProperty) => identificador === 'fecha_caducidad';

/**
 * Looks for the text anywhere in the title, in the caller's language. Only the case is levelled,
 * so accents have to match.
 */
const finds = (search: string | undefined, language: Language, { titulo }: DeliveredDocument) =>
  inLanguage(titulo ?? '', language)
    .toLowerCase()
    .includes((search ?? '').toLowerCase());

/** A file as base64 text. Not every type is told in the header. */
const fileAnswer = (content: string, type?: string) =>
  new Response(content, { headers: { 'content-type': 'text/plain', ...(type && { 'response-content-type': type }) } });

const scan = () => readFileSync(join(__dirname, '../degree.png'), 'base64');

export const documentDelivery: Area = ({ get, post, put, del }, { people }) => {
  // One counter serves both documents and files, for all people, so no two of the ids that it
  // gives are the same. The first is "101".
  let lastId = 100;
  const newId = () => {
    lastId += 1;
    return String(lastId);
  };
  const delivered = new Map<string, Stored[]>();
  // Only these two roles get a list. Whether a person has an entry at all matters later: the list
  // route answers 403 without one, while somebody who has deleted everything still gets an empty
  // page.
  for (const { id, roles } of people.all) {
    if (roles.includes('STUDENT') || roles.includes('QUMO_MAINTENANCE_1')) delivered.set(id, academicDocuments());
  }
  // Gives the stored array itself and not a copy, which is why unshift and splice on it last
  // beyond the request.
  const documentsOf = ({ person }: Call) => delivered.get(person.id) ?? [];
  // Looks by the document's id, not the file's. The LOST one is passed over, so it shows in the
  // list but can't be read, replaced or deleted.
  const find = (call: Call) =>
    documentsOf(call).find(({ id_documento_modulo: id }) => id !== LOST && id === call.query.document_id);

  /** Takes what somebody delivers into the record. */
  const keep = (document: Stored, { documentoB64, flgprs: _flag, ...body }: Partial<DocumentBody>) => {
    // Without a file this is falsy and adds nothing below, so the old file, its date and its state
    // stay. With one, the document gets a new file id and today's date and waits for validation
    // again, even if it had been rejected.
    const isNew = documentoB64 && {
      ...{ documento_id: newId(), content: documentoB64, datent: start(0) },
      ...{ desestado: DocumentStates.pendingValidation, puede_descargar: 'S', puede_eliminar: 'S' },
    };
    // Taken from the delivered properties alone: if they hold no expiry date, an earlier datcad is
    // cleared.
    const datcad = body.propiedades_documento_modulo?.find(isExpiry)?.valor;
    // Later sources win. The body comes before isNew, so a delivery can't choose its own state or
    // file id, and datcad comes last so that it agrees with the properties.
    Object.assign(document, body, isNew, { datcad });
    return {};
  };

  get(`${ACADEMIC}/docdelivered`, (call) => {
    const { query, person, language } = call;
    // A single document is handled before paging and before the 403, so a person without a list
    // who asks for one gets 'unknown'.
    if (query.document_id) return find(call) ?? turnDown(400, 'unknown');
    if (!delivered.has(person.id)) return turnDown(403, 'shared');
    const found = documentsOf(call).filter((document) => finds(query.document_search, language, document));
    const from = Number(query.page) * PAGE_SIZE;
    // hasMore compares with the filtered list, not the whole one. The ten initial documents give
    // eight and true on page 0, then two and false on page 1.
    return { items: found.slice(from, from + PAGE_SIZE), hasMore: found.length > from + PAGE_SIZE };
  });
  get(`${ACADEMIC}/doctypes`, ({ query }) => {
    // Expects JSON with the type's number under $and, $and, id_tipodocumento and $eq, and reads
    // only the first condition at each level. A filter of another shape throws here; no filter at
    // all returns every type.
    const asked = query.query && JSON.parse(query.query).$and[0].$and[0].id_tipodocumento.$eq;
    return { items: TYPES.filter(({ id_tipodocumento }) => !asked || id_tipodocumento === asked) };
  });
  get(`${ACADEMIC}/docdownload`, (call) => {
    // Here document_id means the file's id, such as "F2", whereas docdelivered takes the
    // document's own, "2".
    const document = documentsOf(call).find(({ documento_id }) => documento_id === call.query.document_id);
    if (!document) return turnDown(400, 'unknown');
    // A delivered file goes back exactly as it came. Otherwise the name decides: a .png gets the
    // scan, anything else a PDF made from the title. Only that PDF has its type told in the
    // header.
    if (document.content) return fileAnswer(document.content);
    if (document.nombre_archivo?.endsWith('.png')) return fileAnswer(scan());
    return fileAnswer(pdf(inLanguage(document.titulo ?? '', call.language)).toString('base64'), 'application/pdf');
  });
  post<DocumentBody>(`${ACADEMIC}/docdelivered`, (call) => {
    // faultOf lets a body without a file pass, as a replacement may lack one, so a first delivery
    // has to check for it here.
    const fault = call.body.documentoB64 ? faultOf(call.body) : 'incomplete';
    if (fault) return turnDown(400, fault);
    // The type's name is the starting title, and puede_subir lets the document be replaced later
    // on.
    const document: Stored = {
      titulo: TYPES.find(({ id_tipodocumento }) => id_tipodocumento === call.body.id_tipodocumento)?.desc_tipodocumento,
      puede_subir: 'S',
    };
    keep(document, call.body);
    // Has to follow keep, which copies the body over the record and could bring an
    // id_documento_modulo of its own. For the first delivery the file becomes "101" and the
    // document "102".
    document.id_documento_modulo = newId();
    // The newest document goes to the front, so it is on page 0.
    documentsOf(call).unshift(document);
    return {};
  });
  put<DocumentBody>(`${ACADEMIC}/docdelivered`, (call) => {
    const document = find(call);
    // The id in the query and the one in the body have to name the same document.
    if (!document || call.body.id_documento_modulo !== document.id_documento_modulo) return turnDown(400, 'unknown');
    const fault = faultOf(call.body);
    // The check comes before keep, so a refused replacement leaves the record as it was. The empty
    // object from keep is the answer.
    return fault ? turnDown(400, fault) : keep(document, call.body);
  });
  del(`${ACADEMIC}/docdelivered`, (call) => {
    const document = find(call);
    // Covers both a document that isn't found and one that may not be deleted; the two get the
    // same refusal. Past this line the document is known to exist.
    if (document?.puede_eliminar !== 'S') return turnDown(400, 'unknown');
    // find returned the very object in the list, so indexOf is sure to locate it.
    documentsOf(call).splice(documentsOf(call).indexOf(document), 1);
    return {};
  });

  // The filters add up, and one whose parameter is missing lets everything through. Opening
  // instants are compared as text, both bounds included, so start_date and end_date must be
  // written in the form that start gives. The last step removes the fields that served only for
  // filtering.
  get(`${STAFF}/docdelivered`, ({ query, language }) => ({
    items: staffDocuments()
      .filter((document) => finds(query.metadata_search, language, document))
      .filter(({ proceeding: { id_tipoexpediente: id } }) => !query.document_type || id === query.document_type)
      .filter(({ opened }) => (start(opened) ?? '') >= (query.start_date ?? ''))
      .filter(({ opened }) => !query.end_date || (start(opened) ?? '') <= query.end_date)
      .map(({ proceeding: _proceeding, opened: _opened, ...document }) => document),
    // It knows no pages, and says so all the same.
    hasMore: true,
  }));
  get(`${STAFF}/doctypes`, () => ({ items: [CONTRACT, LEAVE, PROMOTION] }));
  get(`${STAFF}/docdownload`, ({ query, language }) => {
    // Rebuilding the documents is harmless here, because their ids depend only on the position in
    // staffRows.
    const document = staffDocuments().find(({ documento_id }) => documento_id === query.document_id);
    if (!document) return turnDown(400, 'unknown');
    return fileAnswer(pdf(inLanguage(document.titulo ?? '', language)).toString('base64'), 'application/pdf');
  });
};
