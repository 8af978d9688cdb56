import { parseFullDateReducedFormat } from '../../core/DateUtils';
import { writeHours } from '../../core/i18n/numbers';
import { inZone, type ZoneName } from '../../core/zoneDates';
import type { TrainingEdition, TrainingItem } from './TrainingApi';

const dayOf = (date: TrainingItem['fecha_inicio'], zone: ZoneName) => parseFullDateReducedFormat(inZone(date, zone));

const joined = (parts: unknown[]) => parts.filter(Boolean).join(' - ');

/** The first and the last day of a course. */
export const describeDays = ({ fecha_inicio, fecha_fin }: TrainingItem, zone: ZoneName): string =>
  joined([dayOf(fecha_inicio, zone), dayOf(fecha_fin, zone)]);

/** The edition of a request. */
export function describeRequestedEdition(training: TrainingItem, zone: ZoneName): string {
  const name = String(training.nombre_edicion ?? '');
  const days = describeDays(training, zone);
  return days ? `${name} - ${days}` : name;
}

/** An edition that one can ask for; its start has dashes and its end has slashes. */
export const describeEdition = ({ nombre, fecha_inicio, fecha_fin }: TrainingEdition, zone: ZoneName): string =>
  joined([nombre, inZone(fecha_inicio, zone)?.format('DD-MM-YYYY'), dayOf(fecha_fin, zone)]);

/** Nothing for a value that is missing. */
export const labelled = (label: string, value?: string | number | null): string | undefined =>
  value ? `${label}: ${value}` : undefined;

export const describeHours = ({ numero_horas }: TrainingItem): string | undefined =>
  numero_horas ? writeHours(numero_horas) : undefined;
