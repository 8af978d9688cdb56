import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { type DateInput, inZone, type ZoneName } from '../../../core/zoneDates';
import type { StatusMapEntry } from '../../../ui/indicators/Status';

type Text = string | null;
type Code = string | number | null;

/** What tutorships have in common, whether the record names the tutor or the student. */
export interface TutorshipRecord {
  nombre_tutor?: Text;
  apellido1_tutor?: Text;
  apellido2_tutor?: Text;
  estado_tutoria?: Text;
  telefono_tutor?: Text;

  nombre_alumno?: Text;
  apellido1_alumno?: Text;
  apellido2_alumno?: Text;
  estado_expediente?: Text;
  telefono_estudiante?: Text;

  email?: Text;
  fecha_alta?: Text;
  fecha_inicio?: Text;
  fecha_baja?: Text;
  fecha_fin?: Text;
  total_obs_publi_tutor?: number | null;
  numero_observaciones?: number | null;
  /** Added here after the record has come: null when the person has none. */
  photo?: Text;
}

/** What a tutor has noted about a student. */
export interface TutorObservation {
  codnum?: Code;
  fecha_modificacion?: Text;
  asunto_observacion?: Text;
  observacion?: Text;
  /** "S" when the student may read it. */
  observacion_publica?: Text;
}

/** The code of a running tutorship and of a student who is enrolled. */
export const ACTIVE_STUDENT = 'A';

export const tutorStatusMapping = ({ colors }: Theme): StatusMapEntry[] => [
  { tid: ACTIVE_STUDENT, backgroundColor: colors.status_green, textColor: colors.white, label: t('tutors_active') },
  {
    tid: 'P',
    backgroundColor: colors.general_background,
    textColor: colors.general_1,
    label: t('tutors_inactive'),
  },
  { tid: 'B', backgroundColor: colors.status_red, textColor: colors.white, label: t('tutors_blocked') },
  { tid: 'C', backgroundColor: colors.status_blue, textColor: colors.white, label: t('tutors_closed') },
];

export const observationVisibilityMapping = ({ colors, images }: Theme): StatusMapEntry[] => [
  {
    tid: 'S',
    backgroundColor: colors.success,
    textColor: colors.success_text,
    label: t('tutors_visible'),
    icon: images.eye,
  },
  {
    tid: 'N',
    backgroundColor: colors.general_3,
    textColor: colors.general_2,
    label: t('tutors_hidden'),
    icon: images.eyeOff,
  },
];

const joinNames = (...names: (Text | undefined)[]) => names.filter(Boolean).join(' ');

export const tutorName = ({ nombre_tutor, apellido1_tutor, apellido2_tutor }: TutorshipRecord) =>
  joinNames(nombre_tutor, apellido1_tutor, apellido2_tutor);

export const studentName = ({ nombre_alumno, apellido1_alumno, apellido2_alumno }: TutorshipRecord) =>
  joinNames(nombre_alumno, apellido1_alumno, apellido2_alumno);

export const writeDay = (date: DateInput, zone: ZoneName) => inZone(date, zone)?.format('DD/MM/YYYY') ?? '';

/** "From 01/09/2024 to 30/06/2025"; a day that is missing is left out with its word. */
export function writePeriod(record: TutorshipRecord, zone: ZoneName): string {
  const start = writeDay(record.fecha_alta || record.fecha_inicio, zone);
  const end = writeDay(record.fecha_baja || record.fecha_fin, zone);
  const until = end && `${start ? t('to_day').toLowerCase() : t('to_day')} ${end}`;
  return [start && `${t('from_day')} ${start}`, until].filter(Boolean).join(' ');
}
