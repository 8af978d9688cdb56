/*
 * Describes the data that a tutor reads and writes about tutored students, and the calls that
 * carry it. Programmes lead to students by programme code, and a student and a programme together
 * lead to observations. Every call sends the same basic parameters, built by one helper, and adds
 * its own codes to them.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';
import type { TutorObservation, TutorshipRecord } from '../shared/tutoring/tutoring';

type Text = string | null;
/**
 * A code may be text or a number, so 7 and '7' can mean the same record; bring both to one type
 * before comparing.
 */
type Code = string | number;

/** A programme in which the teacher tutors students, and how many there are of each status. */
export interface TutoredProgram {
  codigo_programa?: Code | null;
  nombre_programa_usuario?: Text;
  estudiantes_activos?: number | null;
  estudiantes_bloqueados?: number | null;
  estudiantes_cerrados?: number | null;
}

/**
 * Nearly everything here may be null or absent, so a code has to be checked before it goes into a
 * call that requires one.
 */
export interface TutoredStudent extends TutorshipRecord {
  idg_riu_alumno?: Code | null;
  nombre_programa_usuario?: Text;
  promedio_papa?: Code | null;
  porcentaje_avance?: Code | null;
  codigo_tutoria?: Code | null;
  numero_expediente?: Code | null;
}

/** An observation, and the tutor who wrote it. */
export interface StudentObservation extends TutorObservation {
  idgriu_tutor?: Code | null;
  nombre_tutor?: Text;
  apellido1_tutor?: Text;
  apellido2_tutor?: Text;
}

/** "S": the teacher's own observations. "N": those of the student's other tutors. */
export type ObservationMode = 'S' | 'N';

/** What a tutor writes. */
export interface ObservationText {
  asunto_observacion: string;
  observacion: string;
  observacion_publica: string;
}

/** A new observation also says where it belongs. */
export interface ObservationForm extends ObservationText {
  codigo_tutoria?: Code | null;
  codigo_expediente?: Code | null;
  codigo_programa?: Code | null;
  fecha_insercion?: string;
}

/**
 * Merges the parameters of these two screens into the app-wide interface, so the types of the
 * routes are kept beside the data they carry.
 */
declare module '../../core/routes' {
  interface OwnParameters {
    /**
     * The parameters are optional, so the screens have to cope with opening without a programme or
     * a student.
     */
    TUTORED_STUDENTS_SRCH: { program?: TutoredProgram };
    TUTORED_STUDENTS_DTL: { student?: TutoredStudent; program?: TutoredProgram };
  }
}

type UserName = string | null;

/**
 * Names the fields that are typed as numbers. The keyof type makes a misspelt field a compile
 * error, but a new count has to be added here by hand.
 */
const PROGRAM_NUMBERS: readonly (keyof TutoredProgram)[] = [
  'estudiantes_activos',
  'estudiantes_bloqueados',
  'estudiantes_cerrados',
];

/**
 * Reading, adding, editing and removing share this path; the HTTP method tells them apart.
 */
const OBSERVATIONS = '/ac1/mentoringtutor/studentobservations';

/**
 * A function and not a constant, so that each call sends the language in use at that moment.
 */
const asked = (user_name: UserName) => ({ user_name, user_ip: '0.0.0.0', language: getCurrentLanguage() });

export const TutoredStudentsApi = {
  getPrograms: (user_name: UserName) =>
    API.get<PagedResponse<TutoredProgram>>('/ac1/mentoringtutor/tutorprogram', {
      queryParams: asked(user_name),
      numbers: PROGRAM_NUMBERS,
    }),
  getStudents: (user_name: UserName, program_code: Code, search_name?: string, expedient_status?: string) =>
    API.get<PagedResponse<TutoredStudent>>('/ac1/mentoringtutor/studenttutor', {
      queryParams: { ...asked(user_name), program_code, search_name, expedient_status },
    }),
  // Both codes have the same type, so the compiler does not notice when they are swapped: the
  // student comes before the mode, the programme after it.
  getObservations: (user_name: UserName, student_code: Code, observations: ObservationMode, program_code: Code) =>
    API.get<PagedResponse<StudentObservation>>(OBSERVATIONS, {
      queryParams: { ...asked(user_name), observations, student_code, program_code },
    }),
  addObservation: (user_name: UserName, student_code: Code, body: ObservationForm) =>
    API.post(OBSERVATIONS, { queryParams: { ...asked(user_name), student_code }, body }),
  // The observation to change is named by codnum in the query, not in the body. It is optional, so
  // leaving it out still compiles.
  editObservation: (user_name: UserName, student_code: Code, body: ObservationForm, codnum?: Code | null) =>
    API.put(OBSERVATIONS, { queryParams: { ...asked(user_name), student_code, codnum }, body }),
  removeObservation: (user_name: UserName, student_code: Code, codnum?: Code | null) =>
    API.del(OBSERVATIONS, { queryParams: { ...asked(user_name), student_code, codnum } }),
};
