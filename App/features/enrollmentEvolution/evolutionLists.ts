/*
 * Maps each tab of enrollment evolution to what differs between its list and the others: the place
 * in the slice, the record fields to show, and the actions that load and sort it. Code that knows
 * the tab can look up its entry and treat the lists alike, without branching on the tab. The
 * Record type makes the compiler demand an entry for every tab.
 */
import type { Action } from '../../core/store/action';
import type { EnrollmentRecord } from './EnrollmentEvolutionApi';
import type { EnrollmentEvolutionTab } from './EnrollmentEvolutionTabKeys';
import EnrollmentEvolutionActions, {
  type EnrollmentQuestion,
  type EnrollmentSortOption,
} from './enrollmentEvolutionSlice';

interface EvolutionListType {
  /** Its place in the slice. */
  list: 'centers' | 'plans' | 'subjects';
  /** The fields of its records. */
  name: keyof EnrollmentRecord;
  code: keyof EnrollmentRecord;
  /**
   * Takes the whole question, so that callers need not know which parts of it a list uses.
   */
  request: (question: EnrollmentQuestion) => Action;
  setSort: (option: EnrollmentSortOption | null) => Action;
}

/** All that tells centres, plans and subjects apart. */
export const EVOLUTION_LISTS: Record<EnrollmentEvolutionTab, EvolutionListType> = {
  centros: {
    list: 'centers',
    name: 'nombre_centro',
    code: 'codigo_centro',
    // A query in the question is dropped here, because centres are asked for by period alone.
    request: ({ period }) => EnrollmentEvolutionActions.enrollmentCentersRequest(period),
    setSort: EnrollmentEvolutionActions.setCentersSort,
  },
  planes: {
    list: 'plans',
    name: 'nombre_plan',
    code: 'codigo_plan',
    request: ({ period, query }) => EnrollmentEvolutionActions.enrollmentPlansRequest(period, query),
    setSort: EnrollmentEvolutionActions.setPlansSort,
  },
  asignaturas: {
    list: 'subjects',
    name: 'nombre_asignatura',
    code: 'codigo_asignatura',
    // The one list that passes on the plan; its arguments go in the order period, query, plan.
    request: ({ period, query, plan }) => EnrollmentEvolutionActions.enrollmentSubjectsRequest(period, query, plan),
    setSort: EnrollmentEvolutionActions.setSubjectsSort,
  },
};
