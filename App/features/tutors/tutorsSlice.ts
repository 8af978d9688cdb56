/*
 * Holds what the app knows of a person's tutor programmes, of the tutorships of one programme, and
 * of one tutor's observations. The three lists go through the same cycle: a request raises its
 * loading flag and clears its error, a success stores the list, and a failure drops the list and
 * raises the error. Success actions don't say which question they answer, so the historic and
 * observations requests write it into the state first. The sagas in tutorsWorkflows send the
 * successes and failures, and read the lists back from here.
 */
import isEqual from 'fast-deep-equal';
import { defineSlice } from '../../core/store/defineSlice';
import type { TutorObservation } from '../shared/tutoring/tutoring';
import type { TutorProgram, Tutorship } from './TutorsApi';

/** Whose observations: one tutor's, in one programme. */
export interface ObservationsQuestion {
  id: NonNullable<TutorProgram['idgriu_tutor']>;
  programCode: NonNullable<TutorProgram['codigo_programa']>;
}

/** Each list is null until it has come, and says what it was asked for with. */
export interface TutorsState {
  /**
   * Null means not yet come or failed, while an empty array is an answer without entries.
   */
  programs: TutorProgram[] | null;
  historic: Tutorship[] | null;
  /**
   * Written by the request, not by the answer, so it already names the new programme while
   * `historic` is still null.
   */
  historicOf: ObservationsQuestion['programCode'] | null;
  observations: TutorObservation[] | null;
  observationsOf: ObservationsQuestion | null;
  loading: boolean;
  loadingHistoric: boolean;
  loadingObservations: boolean;
  isServiceError: boolean;
  isHistoricServiceError: boolean;
  isObservationsServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    tutors: TutorsState;
  }
}

const INITIAL_STATE: TutorsState = {
  programs: null,
  historic: null,
  historicOf: null,
  observations: null,
  observationsOf: null,
  loading: false,
  loadingHistoric: false,
  loadingObservations: false,
  isServiceError: false,
  isHistoricServiceError: false,
  isObservationsServiceError: false,
};

/**
 * Handlers return just the fields that they change.
 */
export const tutorsSlice = defineSlice(
  'tutors',
  INITIAL_STATE,
  {
    tutorProgramsRequest: () => ({}),
    tutorProgramsSuccess: (programs: TutorProgram[]) => ({ programs }),
    tutorProgramsFailure: (error: string) => ({ error }),
    tutorHistoricRequest: (id: ObservationsQuestion['programCode']) => ({ id }),
    tutorHistoricSuccess: (historic: Tutorship[]) => ({ historic }),
    tutorHistoricFailure: (error: string) => ({ error }),
    tutorObservationsRequest: (id: ObservationsQuestion['id'], programCode: ObservationsQuestion['programCode']) => ({
      id,
      programCode,
    }),
    tutorObservationsSuccess: (observations: TutorObservation[]) => ({ observations }),
    tutorObservationsFailure: (error: string) => ({ error }),
  },
  {
    tutorProgramsRequest: () => ({ loading: true, isServiceError: false }),
    tutorProgramsSuccess: (_state, { programs }) => ({ programs, loading: false }),
    tutorProgramsFailure: () => ({ programs: null, loading: false, isServiceError: true }),

    // Asking again for the same programme keeps its list in view during the reload; another
    // programme clears it, so that one programme's tutorships never stand under another's code.
    // With `historicOf` A, a request for A keeps `historic`, and one for B sets it to null.
    tutorHistoricRequest: ({ historic, historicOf }, { id }) => ({
      historic: historicOf === id ? historic : null,
      historicOf: id,
      loadingHistoric: true,
      isHistoricServiceError: false,
    }),
    tutorHistoricSuccess: (_state, { historic }) => ({ historic, loadingHistoric: false }),
    tutorHistoricFailure: () => ({ historic: null, loadingHistoric: false, isHistoricServiceError: true }),

    // The question is an object built anew for each request, so `===` would never match: `isEqual`
    // compares the id and the programme code by value. A change in either one clears the list.
    tutorObservationsRequest: ({ observations, observationsOf }, { id, programCode }) => ({
      observations: isEqual(observationsOf, { id, programCode }) ? observations : null,
      observationsOf: { id, programCode },
      loadingObservations: true,
      isObservationsServiceError: false,
    }),
    tutorObservationsSuccess: (_state, { observations }) => ({ observations, loadingObservations: false }),
    tutorObservationsFailure: () => ({
      observations: null,
      loadingObservations: false,
      isObservationsServiceError: true,
    }),
  },
);

export const { Types: TutorsTypes, Actions: TutorsActions } = tutorsSlice;
export default TutorsActions;
