/*
 * Holds the programmes, students and grouped observations, together with the actions that ask for
 * them and the reducers that store them. A request for students or observations records its
 * question in the state and keeps the old list only if the question is deeply equal to the last
 * one. Success then replaces the list and ends the loading, while failure empties the list and
 * raises that list's own error flag. Saving or removing an observation changes no list here; it
 * moves `changeCount`, which tells readers that their observations may be out of date.
 */
import isEqual from 'fast-deep-equal';
import { defineSlice } from '../../core/store/defineSlice';
import { type ChangeCount, countChange, countDoubt } from '../shared/changeCount';
import type {
  ObservationForm,
  ObservationMode,
  StudentObservation,
  TutoredProgram,
  TutoredStudent,
} from './TutoredStudentsApi';

export type Code = string | number;

export interface StudentsQuestion {
  /** The programme's code. */
  id: Code;
  /**
   * Search and status belong to the question just as the id does: changing either one drops the
   * students on show.
   */
  search?: string;
  status?: string;
}

interface ObservationsQuestion {
  /** The student's key. */
  id: Code;
  mode: ObservationMode;
  programCode: Code;
}

/** What one tutor has written about a student. */
export interface ObservationGroup {
  idgriu_tutor: StudentObservation['idgriu_tutor'];
  name: string;
  /** Null when the tutor has none, and absent until that is known. */
  photo?: string | null;
  observations: StudentObservation[];
}

/** Each list is null until it has come, and says what it was asked for with. */
export interface TutoredStudentsState extends ChangeCount {
  programs: TutoredProgram[] | null;
  students: TutoredStudent[] | null;
  studentsOf: StudentsQuestion | null;
  observations: ObservationGroup[] | null;
  observationsOf: ObservationsQuestion | null;
  /**
   * Counts the single observations, not the groups: three observations by two tutors give 3 here
   * and two entries in `observations`.
   */
  observationsNumber: number;
  /**
   * Each list has its own loading and error flags, so one can fail or reload without touching the
   * other two.
   */
  loading: boolean;
  loadingSearch: boolean;
  loadingObservations: boolean;
  isServiceError: boolean;
  isStudentsServiceError: boolean;
  isObservationsServiceError: boolean;
}

/**
 * The key must match the slice name given to `defineSlice` below, since selectors read the state
 * under it.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    tutoredStudents: TutoredStudentsState;
  }
}

const INITIAL_STATE: TutoredStudentsState = {
  programs: null,
  students: null,
  studentsOf: null,
  observations: null,
  observationsOf: null,
  observationsNumber: 0,
  loading: false,
  loadingSearch: false,
  loadingObservations: false,
  isServiceError: false,
  isStudentsServiceError: false,
  isObservationsServiceError: false,
  changeCount: 0,
};

export const tutoredStudentsSlice = defineSlice(
  'tutoredStudents',
  INITIAL_STATE,
  {
    tutoredProgramsRequest: () => ({}),
    tutoredProgramsSuccess: (programs: TutoredProgram[]) => ({ programs }),
    tutoredProgramsFailure: (error: string) => ({ error }),
    // Omitted arguments still become keys with the value undefined, so two questions without a
    // search have the same keys and compare as equal.
    tutoredStudentsRequest: (id: Code, search?: string, status?: string) => ({ id, search, status }),
    tutoredStudentsSuccess: (students: TutoredStudent[]) => ({ students }),
    tutoredStudentsFailure: (error: string) => ({ error }),
    tutoredObservationsRequest: (id: Code, mode: ObservationMode, programCode: Code) => ({ id, mode, programCode }),
    // Both values are replaced together, so whoever sends the groups again, for instance with
    // photos added, must pass the number along too.
    tutoredObservationsSuccess: (observations: ObservationGroup[], observationsNumber: number) => ({
      observations,
      observationsNumber,
    }),
    tutoredObservationsFailure: (error: string) => ({ error }),
    // `add` decides between creating and editing; `code` names the observation to edit and is not
    // used when adding.
    editTutoredObservationRequest: (studentId: Code, data: ObservationForm, add: boolean, code?: Code | null) => ({
      studentId,
      data,
      add,
      code,
    }),
    editTutoredObservationSuccess: () => ({}),
    // A failure can count as a change as well: in the feature's test a bare error brings the count
    // to 1, and an answered 400 leaves it there.
    editTutoredObservationFailure: (error?: string) => ({ error }),
    removeTutoredObservationRequest: (studentId: Code, code?: Code | null) => ({ studentId, code }),
    removeTutoredObservationSuccess: () => ({}),
    removeTutoredObservationFailure: (error?: string) => ({ error }),
  },
  {
    // There is no question to compare, so the programmes already loaded stay on show while they
    // are asked for again.
    tutoredProgramsRequest: () => ({ loading: true, isServiceError: false }),
    tutoredProgramsSuccess: (_state, { programs }) => ({ programs, loading: false }),
    tutoredProgramsFailure: () => ({ programs: null, loading: false, isServiceError: true }),

    // The comparison is by value and strict about types: M1 with status A asked twice keeps the
    // list, while M1 without a status, or the id 5 after '5', starts from null.
    tutoredStudentsRequest({ students, studentsOf }, { id, search, status }) {
      const question = { id, search, status };
      return {
        students: isEqual(studentsOf, question) ? students : null,
        studentsOf: question,
        loadingSearch: true,
        isStudentsServiceError: false,
      };
    },
    // Runs once for the answer and again when photos are added, so it must stay harmless to
    // repeat.
    tutoredStudentsSuccess: (_state, { students }) => ({ students, loadingSearch: false }),
    tutoredStudentsFailure: () => ({ students: null, loadingSearch: false, isStudentsServiceError: true }),

    tutoredObservationsRequest({ observations, observationsOf }, { id, mode, programCode }) {
      const question = { id, mode, programCode };
      return {
        observations: isEqual(observationsOf, question) ? observations : null,
        observationsOf: question,
        loadingObservations: true,
        isObservationsServiceError: false,
      };
    },
    tutoredObservationsSuccess: (_state, { observations, observationsNumber }) => ({
      observations,
      observationsNumber,
      loadingObservations: false,
    }),
    tutoredObservationsFailure: () => ({
      observations: null,
      loadingObservations: false,
      isObservationsServiceError: true,
    }),

    editTutoredObservationSuccess: countChange,
    editTutoredObservationFailure: countDoubt,
    removeTutoredObservationSuccess: countChange,
    removeTutoredObservationFailure: countDoubt,
  },
);

export const { Types: TutoredStudentsTypes, Actions: TutoredStudentsActions } = tutoredStudentsSlice;
export default TutoredStudentsActions;
