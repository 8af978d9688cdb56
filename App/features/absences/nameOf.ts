import type { AbsenceExercise } from './AbsencesPermissionsApi';

/** "Holidays 2025". */
export const nameOf = (absence: string | null | undefined, exercise: AbsenceExercise['ejercicio']) =>
  `${absence?.trim() ?? ''} ${exercise ?? ''}`.trim();
