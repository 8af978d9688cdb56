import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';

/** A time in which the person may enrol. */
export interface EnrollmentAppointment {
  fecha_desde?: string | null;
  fecha_hasta?: string | null;
  /** "N": on each of its days between the same hours. */
  dias_completos?: string | null;
}

/** How the enrolment in one study plan stands. */
export interface EnrollmentRecord {
  nombre_programa?: string | null;
  /** Shown as it comes; "Realizada", "Abierta" and "Expirada" are known. */
  estado_matricula?: string | null;
  /** The address at which the person enrols. */
  enlace_automatricula?: string | null;
  citas?: EnrollmentAppointment[] | null;
}

export const EnrollmentApi = {
  getEnrollmentApi: (page = 0) =>
    API.get<PagedResponse<EnrollmentRecord>>('/ac/enrolment/enrolleddate', {
      queryParams: { language: getCurrentLanguage(), page },
    }),
};
