/*
 * Serves a fixed list of degrees, and one picture as base64 text that stands for whichever of them
 * is asked for. Both routes go through the same wrapper, which lets dokaroHolder check the caller
 * before the answer is worked out. The list doesn't depend on who the holder is.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { DegreeRecord } from '../../App/features/degrees/DegreesApi';
import { type Area, type Call, refuse } from '../area';
import { text } from '../content';
import { dokaroHolder } from './account';

const OFFICIAL = text('Título oficial', 'Official degree', 'Títol oficial');
const OWN = text('Título propio', "University's own degree", 'Títol propi');
const MONTEALBA = text('Universidad de Montealba', 'University of Montealba', 'Universitat de Montealba');

/**
 * The records differ in how much they carry: full blockchain details, details without
 * hash_documento and entidad_emisora, an empty object, and none at all. The last one also lacks
 * cod_expediente_publico and has a word as its validez.
 */
const DEGREES: DegreeRecord[] = [
  {
    id: 8101,
    titulacion: text('Graduada en Biología', "Bachelor's Degree in Biology", 'Graduada en Biologia'),
    tipo_documento: OFFICIAL,
    fecha_expedicion: '2019-07-15',
    validez: '001',
    cod_expediente_publico: 'MTB-2019-8101',
    cod_titulacion: '501',
    info_blockchain: {
      fecha: '16/07/2019 09:41',
      id_transaccion: `0x${'51c0ffee'.repeat(8)}`,
      hash_documento: 'ab5'.repeat(21).concat('0'),
      bloque: '8160001',
      entidad_emisora: MONTEALBA,
    },
  },
  {
    id: 8102,
    titulacion: text(
      'Máster Universitario en Ciencias del Mar y Gestión de Espacios Costeros Protegidos ',
      "Master's Degree in Marine Sciences and Management of Protected Coastal Areas ",
      "Màster Universitari en Ciències del Mar i Gestió d'Espais Costaners Protegits ",
    ),
    tipo_documento: OFFICIAL,
    fecha_expedicion: '2021-10-01',
    validez: '002',
    cod_expediente_publico: 'MTB-2021-8102',
    cod_titulacion: '502',
    info_blockchain: { fecha: '02/10/2021 11:05', id_transaccion: `0x${'0ddba11'.repeat(9)}0`, bloque: '13340002' },
  },
  {
    id: 8103,
    titulacion: text('Experta en Buceo Científico', 'Expert in Scientific Diving', 'Experta en Busseig Científic'),
    tipo_documento: OWN,
    fecha_expedicion: '2022-03-08',
    validez: '003',
    cod_expediente_publico: 'MTB-2022-8103',
    cod_titulacion: '903',
    info_blockchain: {},
  },
  // Not published yet.
  {
    id: 8104,
    titulacion: text('Curso de Acuariología', 'Course in Aquarium Science', "Curs d'Aquariologia"),
    tipo_documento: OWN,
    fecha_expedicion: '2017-05-30',
    validez: text('Pendiente', 'Pending', 'Pendent'),
    cod_titulacion: '904',
  },
];

export const degrees: Area = ({ get }, university) => {
  // Read once while the area is set up, so a missing picture fails there and not in the middle of
  // a request.
  const picture = readFileSync(join(__dirname, '../degree.png'), 'base64');
  // The check is awaited before answer runs, so a caller who isn't a holder gets the 401 whatever
  // the query says.
  const forHolders = (answer: (call: Call) => unknown) => async (call: Call) =>
    (await dokaroHolder(university, call)) ? answer(call) : refuse(401, { message: 'Token expired' });

  get(
    '/dk/titles/usertitles',
    forHolders(() => ({ titulos: DEGREES })),
  );
  // The ids are numbers and the query is text, hence String(id): title_id "8102" finds 8102. An
  // unknown or absent title_id is refused with a 400.
  get(
    '/dk/titles/imagetitle',
    forHolders(({ query }) =>
      DEGREES.some(({ id }) => String(id) === query.title_id) ? picture : refuse(400, { message: 'No such degree' }),
    ),
  );
};
