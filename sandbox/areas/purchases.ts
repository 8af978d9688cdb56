/*
 * Answers the purchase request screens with sample purchases whose dates are counted from today.
 * The list is built once, when the area is set up, and the search, the detail and the lookup of
 * states all read from it, so they agree on ids and states. No handler changes it. What a person
 * may see is decided first; the filters and the paging then work on what is left.
 */
import { DAY_FORMAT } from '../../App/core/dayjs';
import { inZone } from '../../App/core/zoneDates';
import type { PurchaseRequest, PurchaseType } from '../../App/features/economic/purchaseRequests/PurchaseRequestsApi';
import { type Area, refuse } from '../area';
import { day, TIME_ZONE, text } from '../content';
import { isSought, lookup, pageOf } from '../requests';

/**
 * The codes serve twice: the type lookup hands out this list, and the search compares the code
 * asked for with the one a purchase holds.
 */
const TYPES: PurchaseType[] = [
  { codigo_tipo: 1, descripcion_tipo: text('Suministro', 'Supply', 'Subministrament') },
  { codigo_tipo: 2, descripcion_tipo: text('Servicio', 'Service', 'Servei') },
  { codigo_tipo: 3, descripcion_tipo: text('Obra', 'Works', 'Obra') },
];
/**
 * Taken apart by position, so the order of TYPES decides which constant is which: with Obra moved
 * to the front, SUPPLY would stand for works. The code is renamed to the key under which a
 * purchase holds it.
 */
const [SUPPLY, SERVICE, WORKS] = TYPES.map(({ codigo_tipo, descripcion_tipo }) => ({
  type: codigo_tipo,
  tipo_contrato: descripcion_tipo,
}));

/** The back end writes a day without a zone. */
const on = (fromToday: number) => day(fromToday).format('YYYY-MM-DDTHH:mm:ss');

const MANAGER = {
  nombre_gestor_tramitacion: 'Rosalía Manzano Peral',
  email_gestor_tramitacion: 'rosalia.manzano@montealba.example',
};

interface Purchase extends PurchaseRequest {
  /**
   * A number, and absent when a purchase has no type, while the query brings text; hence the
   * String() in the search.
   */
  type?: PurchaseType['codigo_tipo'];
}

/**
 * Ids follow from the position: the first purchase is 5001 with the code SC-5001, and the eight
 * generated at the end, at index 6 to 13, get 5007 to 5014. An entry inserted in between shifts
 * the ids after it. Some entries lack an amount, a date or a contract, and one amount is 0, which
 * isn't the same as none.
 */
const purchases = (): Purchase[] =>
  [
    {
      estado: 'AUTORIZADA',
      descripcion: text(
        'Microscopio de fluorescencia para el laboratorio de botánica',
        'Fluorescence microscope for the botany laboratory',
        'Microscopi de fluorescència per al laboratori de botànica',
      ),
      ...SUPPLY,
      fecha_solicitud: on(0),
      fecha_entrega: on(40),
      unidad_funcional: text('Departamento de Botánica', 'Department of Botany', 'Departament de Botànica'),
      centro_gasto: text('Facultad de Ciencias', 'Faculty of Science', 'Facultat de Ciències'),
      proyecto_investigacion: text('Musgos de alta montaña', 'High mountain mosses', "Molses d'alta muntanya"),
      expediente_economico: 'EXP-2047',
      descrip_expediente_economico: text(
        'Equipamiento científico de la facultad',
        'Scientific equipment of the faculty',
        'Equipament científic de la facultat',
      ),
      importe_total: 48250.5,
      contrato: [
        {
          estado_tramitacion: 'Adjudicado',
          nombre_adjudicatario: 'Ópticas Claraboya, S. L.',
          numero_documento_adjudicatario: 'B00000017',
          ...MANAGER,
        },
      ],
    },
    {
      estado: 'SOLICITUD GENERADA',
      descripcion: text(
        'Sillas para la sala de lectura',
        'Chairs for the reading room',
        'Cadires per a la sala de lectura',
      ),
      ...SUPPLY,
      fecha_solicitud: on(-1),
      importe_total: 3120,
      contrato: [{ estado_tramitacion: 'En tramitación', ...MANAGER }],
    },
    {
      estado: 'ALTA',
      descripcion: text(
        'Traducción de la guía de acogida',
        'Translation of the welcome guide',
        "Traducció de la guia d'acollida",
      ),
      ...SERVICE,
      fecha_solicitud: on(-3),
      fecha_entrega: on(20),
      contrato: [{ nombre_gestor_tramitacion: MANAGER.nombre_gestor_tramitacion }],
    },
    {
      estado: 'DATOS DE OBRA REVISADOS',
      descripcion: text(
        'Reparación de la cubierta del edificio de talleres y de las canaletas que dan al patio interior',
        'Repair of the roof of the workshop building and of the gutters above the inner courtyard',
        "Reparació de la coberta de l'edifici de tallers i de les canals que donen al pati interior",
      ),
      ...WORKS,
      fecha_solicitud: on(-6),
      fecha_entrega: on(90),
      expediente_economico: 'EXP-1998',
      importe_total: 125900,
      contrato: [{ estado_tramitacion: 'Pendiente de informe' }],
    },
    { estado: 'DATOS TRAMITACION REVISADOS', descripcion: 'Software Nubarrón', ...SERVICE, importe_total: 0 },
    // A state that came later than the app.
    { estado: 'EN REVISIÓN', descripcion: text('Papel reciclado', 'Recycled paper', 'Paper reciclat'), ...SUPPLY },
    ...[
      'CERRADO POR EL ADMINISTRADOR',
      'ERROR',
      'EXP ECONOMICO INCORRECTO',
      'RECHAZADA',
      'RECHAZADA EXPTE ECONOMICO',
      'REGISTRADA',
      'SOLICITADA',
      'SOLICITUD RECHAZADA',
    ].map((estado, index) => ({
      estado,
      descripcion: text(
        `Material de oficina, pedido ${index + 1}`,
        `Office supplies, order ${index + 1}`,
        `Material d'oficina, comanda ${index + 1}`,
      ),
      ...SUPPLY,
      fecha_solicitud: on(-30 - index),
      importe_total: 45 * (index + 1),
    })),
  ].map((purchase, index) => ({ id_solicitud: 5001 + index, codigo_solicitud: `SC-${5001 + index}`, ...purchase }));

/**
 * Turns an instant from the query into the day on which it falls in TIME_ZONE. An absent value is
 * handed back as it is, and the || fallbacks below deal with it.
 */
const dayOf = (date?: string | null) => date && inZone(date, TIME_ZONE)?.format(DAY_FORMAT);

/** Whether a day lies between two instants; without either every one does. */
const isBetween = (date: string | null | undefined, from?: string, to?: string) => {
  // The purchase's date has no zone, so its day is cut off the text instead of being converted.
  // Day and bounds are then compared as text, which needs both in the shape of DAY_FORMAT.
  const found = date?.slice(0, DAY_FORMAT.length) ?? '';
  // Both bounds are inclusive. The 9 stands for an open end, since it sorts after any day whose
  // year begins with a lower digit. Once either bound is set, a purchase without the date drops
  // out: the chairs have no delivery date, so any delivery filter hides them.
  return (!from && !to) || (!!found && found >= (dayOf(from) || '') && found <= (dayOf(to) || '9'));
};

export const purchaseRequests: Area = ({ get }) => {
  const all = purchases();
  // The Set keeps the first appearance of each state, so the lookup follows the order of the
  // purchases and offers no state that the list lacks.
  const states = [...new Set(all.map(({ estado }) => estado))].map((descripcion_estado) => ({ descripcion_estado }));
  // Only the administrative staff has asked for anything; maintenance sees the same.
  const ofPerson = ({ username }: { username: string }) =>
    ['tomas.herrero', 'mantenimiento'].includes(username) ? all : [];

  get('/ec/requests/personrequest', ({ person, query, language }) =>
    pageOf(
      ofPerson(person).filter(
        (one) =>
          isSought(one.descripcion, query.query_string, language) &&
          (!query.status || query.status === one.estado) &&
          (!query.type || query.type === String(one.type)) &&
          isBetween(one.fecha_solicitud, query.request_date_from, query.request_date_to) &&
          isBetween(one.fecha_entrega, query.delivery_date_from, query.delivery_date_to),
      ),
      query.page,
    ),
  );
  // Looks only among the purchases this person may see, so for anyone else an existing id gets the
  // same 404 as an unknown one.
  get('/ec/requests/requestdetail', ({ person, query }) => {
    const found = ofPerson(person).find(({ id_solicitud }) => String(id_solicitud) === query.request_id);
    return found ?? refuse(404, { errors: [{ title: 'Unknown request' }] });
  });
  get(
    '/ec/requests/requeststatus',
    lookup('', states, ({ descripcion_estado }) => descripcion_estado),
  );
  get('/ec/requests/requesttypes', () => ({ items: TYPES, hasMore: false }));
};
