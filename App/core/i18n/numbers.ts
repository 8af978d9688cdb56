import type { TranslationKey } from '../../translations/en';
import { getCurrentLanguage, t } from './Translator';

type Figure = string | number | null | undefined;

const formats = new Map<string, Intl.NumberFormat>();

/**
 * Like "25,335" or "8.7", or "8,7" where decimals have a comma. A text keeps its decimals, like the mark "9.00"; what is
 * no plain number, like "12K", stays as it came.
 */
export function writeNumber(figure: Figure): string {
  const text = String(figure ?? '');
  if (!text || Number.isNaN(Number(text))) return text;
  const decimals = typeof figure === 'string' ? Math.min(text.split('.')[1]?.length ?? 0, 3) : 0;
  const language = getCurrentLanguage();
  const key = `${language} ${decimals}`;
  const format = formats.get(key) ?? new Intl.NumberFormat(language, { minimumFractionDigits: decimals });
  formats.set(key, format);
  return format.format(Number(text));
}

/** What the texts that follow a count read after exactly one. A text without a row is the same for every count. */
const SINGULARS: Partial<Record<TranslationKey, TranslationKey>> = {
  absences_permissions_approved: 'absences_permissions_approved_singular',
  absences_permissions_enjoyed: 'absences_permissions_enjoyed_singular',
  absences_permissions_remaining: 'absences_permissions_remaining_singular',
  absences_permissions_requested: 'absences_permissions_requested_singular',
  absences_permissions_requested_days: 'absences_permissions_requested_days_singular',
  accessibility_list_elements: 'accessibility_list_elements_singular',
  assist_control_missing_classes: 'assist_control_missing_classes_singular',
  booking_capacity: 'booking_capacity_singular',
  booking_capacity_exam: 'booking_capacity_exam_singular',
  event_detail_people: 'event_detail_people_singular',
  milestones_attached_files: 'milestones_attached_file_singular',
  mobility_grants_registered: 'mobility_grants_registered_singular',
  mobility_grants_vacants: 'mobility_grants_vacants_singular',
  register_schedule_hours_investigation: 'register_schedule_hours_investigation_singular',
  register_schedule_overtime: 'register_schedule_overtime_singular',
  service_commissions_destinations_intermediate_plural: 'service_commissions_destinations_intermediate',
  spaces: 'space',
  subject_catalog_credits: 'subject_catalog_credits_singular',
  training_hours: 'training_hours_singular',
  tutors_observations: 'tutors_observations_singular',
};

/** The key of what is counted, in the form that goes with the count. */
export const formFor = (count: Figure, key: TranslationKey): TranslationKey =>
  Number(count) === 1 ? (SINGULARS[key] ?? key) : key;

/** "1 hour", "2 hours"; a count that is missing is 0. */
export const writeCount = (count: Figure, key: TranslationKey): string =>
  `${writeNumber(count ?? 0)} ${t(formFor(count, key))}`;

export const writeHours = (hours: Figure): string => writeCount(hours, 'training_hours');
