import { API } from '../../../core/api/API';
import type { PagedResponse } from '../answerWith';

type Code = string | number;

export interface GroupTeacher {
  nombre?: string | null;
  primer_apellido?: string | null;
  segundo_apellido?: string | null;
  /** The full name, which the app puts together. */
  nombre_profesor?: string;
  email?: string | null;
  telefono?: string | null;
  /** The address of a page about the person. */
  informacion_complementaria?: string | null;
  /** The person's photo is kept under it. */
  idg_riu?: string | number | null;
}

export const TeachersApi = {
  getTeachersGroup: (group_code?: Code | null, activity_code?: Code | null, academic_period?: string) =>
    API.get<PagedResponse<GroupTeacher>>('/ac1/teaching/teachersgroup', {
      queryParams: { academic_period, group_code, activity_code },
    }),
};
