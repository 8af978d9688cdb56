/*
 * Turns the theme into the entries by which a status is looked up and coloured, matched by the
 * back end's own text in tid. Both maps are functions because colours depend on the theme, and the
 * labels are translated anew at each call.
 */
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import type { StatusMapEntry } from '../../../ui/indicators/Status';

/** The states of a purchase, as the back end writes them. */
const STATES = [
  'ALTA',
  'AUTORIZADA',
  'CERRADO POR EL ADMINISTRADOR',
  'DATOS DE OBRA REVISADOS',
  'DATOS TRAMITACION REVISADOS',
  'ERROR',
  'EXP ECONOMICO INCORRECTO',
  'RECHAZADA',
  'RECHAZADA EXPTE ECONOMICO',
  'REGISTRADA',
  'SOLICITADA',
  'SOLICITUD GENERADA',
  'SOLICITUD RECHAZADA',
];

/**
 * All states share one pair of colours and carry no label, unlike the contract's states below.
 */
export const PurchaseRequestStatusMap = ({ colors }: Theme): StatusMapEntry[] =>
  STATES.map((tid) => ({ tid, backgroundColor: colors.general_3, textColor: colors.general_2 }));

/** The states of its contract. */
export const ProcessingStatusMap = ({ colors }: Theme): StatusMapEntry[] => [
  {
    tid: 'Adjudicado',
    label: t('purchase_requests_status_adjudged'),
    backgroundColor: colors.status_green,
    textColor: colors.base,
  },
  {
    tid: 'En tramitación',
    label: t('purchase_requests_status_process'),
    backgroundColor: colors.status_yellow,
    textColor: colors.base,
  },
];
