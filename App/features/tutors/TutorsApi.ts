import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';
import type { TutorObservation, TutorshipRecord } from '../shared/tutoring/tutoring';

type Text = string | null;
type Code = string | number | null;

export interface TutorshipWithTutor extends TutorshipRecord {
  idgriu_tutor?: Code;
}

/** A programme of the student, with the tutor that it has now. */
export interface TutorProgram extends TutorshipWithTutor {
  codigo_programa?: Code;
  nombre_programa_lv?: Text;
  nombre_centro_lv?: Text;
  nombre_departamento_lv?: Text;
}

/** One of the tutors that a programme has had. */
export interface Tutorship extends TutorshipWithTutor {
  nombre_centro?: Text;
  nombre_departamento?: Text;
}

declare module '../../core/routes' {
  interface OwnParameters {
    TUTORS_HISTORIC: { program?: TutorProgram };
    /** `historicView`: it was opened among all the tutors of the programme. */
    TUTORS_DETAIL: { tutor?: TutorProgram & Tutorship; program?: TutorProgram; historicView?: boolean };
  }
}

export const TutorsApi = {
  getPrograms: () =>
    API.get<PagedResponse<TutorProgram>>('/ac1/mentoring/studentprograms', {
      queryParams: { language: getCurrentLanguage() },
    }),
  getHistoric: (program_code: Code) =>
    API.get<PagedResponse<Tutorship>>('/ac1/mentoring/studentprogramtutors', {
      queryParams: { language: getCurrentLanguage(), program_code },
    }),
  getObservations: (teacher_code: Code, program_code: Code) =>
    API.get<PagedResponse<TutorObservation>>('/ac1/mentoring/studentobservation', {
      queryParams: { language: getCurrentLanguage(), teacher_code, program_code },
    }),
};
