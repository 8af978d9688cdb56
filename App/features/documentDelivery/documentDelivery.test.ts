/*
 * Checks document delivery from the body that is sent to the state that an answer leaves behind.
 * The body cases call getBody directly; the others run the real slices and workflows on a store
 * with prepared answers and look at the recorded calls. The answers object can be changed within a
 * test, and later requests then get the new answer.
 */
import * as savedFiles from '../../core/saveFile';
import { sendChange } from '../../core/store/changes';
import { UserTypes, userSlice } from '../../core/user/userSlice';
import { DevicePreferences } from '../../platform/preferences';
import { openFeatures } from '../../testing/openFeatures';
import { downloads } from '../shared/downloads';
import { documentDelivery } from '.';
import { type DocumentData, getBody } from './documentBody';
import { DocumentDeliveryActions } from './documentDeliverySlice';

const ACADEMIC = '/ac1/documentmanager';
const STAFF = '/rrhh3/documentmanager';
const ZONE = 'America/Bogota';

/**
 * The user slice is opened as well because the time zone comes from it, and downloads because
 * saving a file needs it. The name and the identity have to be stored before the first request,
 * which reads them for its parameters.
 */
const openDelivery = async (answers: Record<string, unknown>) => {
  const opened = await openFeatures([{ slices: [userSlice], bindings: [] }, downloads, documentDelivery], answers);
  await DevicePreferences.setItem('full_username', 'montealba-vera');
  await DevicePreferences.setItem('user_identity', '7');
  opened.store.dispatch({ type: UserTypes.USER_SUCCESS, timeZone: ZONE });
  return opened;
};

const opening = { identificador: 'FechaApertura', valor: '2024-01-01' };
const expiry = { identificador: 'fecha_caducidad', valor: '2024-05-01T05:00:00Z' };
/**
 * The field "flag" is unknown to the types. It is there to show that a change sends back the whole
 * record, not only the known fields.
 */
const card = { id_documento_modulo: '3', documento_id: 'F3', nombre_archivo: 'old.pdf', flag: 1 };
/**
 * The expiry comes first here, so the expected bodies also show that the old entry is taken out
 * and the new one added at the end.
 */
const dated = { ...card, propiedades_documento_modulo: [expiry, opening] };
/**
 * Bogota is five hours behind UTC, so 7 March begins there at 05:00 UTC.
 */
const newExpiry = {
  identificador: 'fecha_caducidad',
  etiqueta: 'fecha de caducidad',
  valor: '2025-03-07T05:00:00Z',
  tipo: 'D',
};
const file = { type: 'application/pdf', name: 'new.pdf', content: 'JVBE' };

// An absent expirationDate and a null one are separate cases: the first keeps the property list as
// it was, the second removes only the expiry.
test.each<[string, Partial<DocumentData>, object]>([
  ['a document without a new file keeps its own', { document: card }, { ...card, descripcion: '' }],
  [
    'a new file replaces it',
    { document: card, file, description: 'Both sides' },
    { ...card, descripcion: 'Both sides', documentoB64: 'JVBE', nombre_archivo: 'new.pdf' },
  ],
  [
    'a day takes the place of the former one',
    { document: dated, expirationDate: '2025-03-07' },
    { ...card, descripcion: '', propiedades_documento_modulo: [opening, newExpiry] },
  ],
  [
    'a cleared day is gone',
    { document: dated, expirationDate: null },
    { ...card, descripcion: '', propiedades_documento_modulo: [opening] },
  ],
  ['a day that nobody touched stays', { document: dated }, { ...dated, descripcion: '' }],
  [
    'a new document has the chosen type',
    { documentType: { id_tipodocumento: 5 }, file, expirationDate: '2025-03-07' },
    {
      ...{ id_documento_modulo: '', id_expediente: '', id_carpeta: '', documento_id: '', id_tipodocumento: 5 },
      ...{ descripcion: '', documentoB64: 'JVBE', nombre_archivo: 'new.pdf' },
      propiedades_documento_modulo: [newExpiry],
    },
  ],
])('%s', (_case, data, body) => {
  // Each case states just what it is about; the defaults stand for a new document without a file,
  // and flgprs is expected in every body.
  expect(getBody({ document: null, file: null, ...data }, ZONE)).toEqual({ ...body, flgprs: 'S' });
});

const user = { language: 'en', user_ip: '0.0.0.0', user_name: 'montealba-vera' };

// Both lists get the same answer with hasMore set, yet only the academic one may report more
// pages.
test('students have pages, and the staff one page between two days of their zone', async () => {
  const page = { items: [card], hasMore: true };
  const { ask, calls } = await openDelivery({
    [`${ACADEMIC}/docdelivered`]: page,
    [`${STAFF}/docdelivered`]: page,
  });
  const { documentsRequest } = DocumentDeliveryActions;
  const academic = await ask(documentsRequest({ isAcademic: true, search: 'card' }, 2));
  expect(academic.documentDelivery.documents).toMatchObject({ newPage: [card], hasMorePages: true });
  const days = { startDate: '2025-03-07', endDate: '2025-03-08' };
  const staff = await ask(documentsRequest({ isAcademic: false, search: '', proceedingType: 'CON', ...days }));
  expect(staff.documentDelivery.documents).toMatchObject({ newPage: [card], hasMorePages: false });
  // The trip through JSON drops undefined parameters, such as the empty staff search. The end date
  // is the last second of 8 March in Bogota, 04:59:59 UTC on the 9th, so the last day counts in
  // full.
  expect(JSON.parse(JSON.stringify(calls.map(({ queryParams }) => queryParams)))).toEqual([
    { ...user, person_id: '7', page: 2, document_search: 'card' },
    {
      ...{ ...user, person_id: '7', metadata_include: 'S', document_type: 'CON' },
      ...{ start_date: '2025-03-07T05:00:00Z', end_date: '2025-03-09T04:59:59Z' },
    },
  ]);
});

/**
 * The body is JSON text inside the error. For "<html>" it parses to a bare string, in which there
 * is no title or detail to find.
 */
const refused = (body: unknown) =>
  Object.assign(new Error('Unknown error'), { response: { statusCode: 403, body: JSON.stringify(body) } });

test('a refused list tells why, and a failed one tells nothing', async () => {
  const path = `${ACADEMIC}/docdelivered`;
  const { ask, answers } = await openDelivery({ [path]: refused({ errors: [{ title: 'Who?', detail: 'Sign in' }] }) });
  const load = async () => (await ask(DocumentDeliveryActions.documentsRequest({ isAcademic: true }))).documentDelivery;
  expect(await load()).toMatchObject({
    refusal: { title: 'Who?', detail: 'Sign in' },
    documents: { isServiceError: true },
  });
  // An answer without items, an error without a response and a refusal without reasons. All run on
  // the same store, so they also show that the earlier refusal is cleared.
  for (const answer of [{ message: 'Ok' }, new Error('Network error'), refused('<html>')]) {
    answers[path] = answer;
    expect(await load()).toMatchObject({ refusal: null, documents: { newPage: null, isServiceError: true } });
  }
});

// The answer always holds document 3, so asking for 4 has to fail although the request itself
// succeeds.
test('only the document that was asked for opens, with or without its type', async () => {
  const [path, types] = [`${ACADEMIC}/docdelivered`, `${ACADEMIC}/doctypes`];
  const identity = { id_tipodocumento: 5, desc_tipodocumento: 'Identity' };
  const { ask, answers, calls } = await openDelivery({
    [path]: { ...card, id_tipodocumento: 5, ambito: 'A' },
    [types]: { items: [identity] },
  });
  const open = async (id: string) => (await ask(DocumentDeliveryActions.documentRequest(id))).documentDelivery;
  expect(await open('3')).toMatchObject({ openedDocument: { newPage: [card] }, documentType: identity });
  // The first call fetches the document and the second its type, with the ambit and type id found
  // in the first answer.
  expect(calls[1]?.queryParams).toMatchObject({
    ambit: 'A',
    query: '{"$and":[{"$and":[{"id_tipodocumento":{"$eq":5}}]}]}',
  });
  // The type is an extra: when it can't be fetched, the document opens without a service error.
  answers[types] = new Error('down');
  expect(await open('3')).toMatchObject({ openedDocument: { newPage: [card], isServiceError: false } });
  expect(await open('4')).toMatchObject({ openedDocument: { newPage: null, isServiceError: true } });
  answers[path] = '';
  expect(await open('3')).toMatchObject({ openedDocument: { newPage: null, isServiceError: true } });
});

test('a change goes to its document; a page in place of an answer is a failure', async () => {
  const path = `${ACADEMIC}/docdelivered`;
  const { answers, calls, store } = await openDelivery({ [path]: '' });
  const { updateDocumentRequest, deleteDocumentRequest } = DocumentDeliveryActions;
  // Wraps the callback of sendChange in a promise that resolves to whether the change succeeded.
  const change = (request: Parameters<typeof sendChange>[1]) =>
    new Promise((resolve) => {
      sendChange(store.dispatch, request, (_answer, hasSucceeded) => resolve(hasSucceeded));
    });
  // An empty answer counts as success for a change, unlike for opening a document, where it is an
  // error.
  expect(await change(updateDocumentRequest({ document: card, file: null }))).toBe(true);
  expect(await change(deleteDocumentRequest('3'))).toBe(true);
  expect(calls).toMatchObject([
    { method: 'put', queryParams: { document_id: '3', person_id: '7', portal: 'S' } },
    { method: 'del', queryParams: { document_id: '3' } },
  ]);
  // The failed deletion counts as well: two successes and this one make a changeCount of 3.
  answers[path] = '<html>';
  expect(await change(deleteDocumentRequest('3'))).toBe(false);
  // It may be deleted all the same.
  expect(store.getState().documentDelivery.changeCount).toBe(3);
});

// The title gets the extension of the stored file, in its own case, unless it already has one.
// Without a stored name it stays bare, and an empty title gives way to the stored name.
test.each([
  ['Card', 'scan.PNG', 'Card.PNG'],
  ['Card.pdf', 'old.pdf', 'Card.pdf'],
  ['Card', null, 'Card'],
  ['', 'old.pdf', 'old.pdf'],
])('the document "%s" with the file "%s" is saved as "%s"', async (titulo, nombre_archivo, name) => {
  // Replaced so that no file is written and the name can be checked.
  const save = jest.spyOn(savedFiles, 'downloadBase64').mockResolvedValue();
  const { ask, calls } = await openDelivery({ [`${STAFF}/docdownload`]: 'JVBE' });
  const document = { ...card, titulo, nombre_archivo };
  await ask(DocumentDeliveryActions.downloadDocumentRequest(document, false));
  // The download asks for the stored file, F3, and not for the record, whose id is 3.
  expect(calls[0]?.queryParams).toMatchObject({ document_id: 'F3' });
  expect(save).toHaveBeenCalledWith(name, 'JVBE', undefined, expect.any(Function));
});
