/*
 * Fetches tutor programmes, past tutorships and observations, and turns the answers into actions
 * of the tutors slice. The first two go in two steps: `fetchPage` brings the list into the store,
 * then the saga reads it back and hands it to `addPhotos` with the same success action.
 * Observations need no photos and stop after the first step.
 */
import { type SagaGenerator, select } from 'typed-redux-saga';
import type { StoreState } from '../../core/store/StoreState';
import { fetchPage } from '../shared/answerWith';
import type { DownloadsApi } from '../shared/downloads/DownloadsApi';
import { addPhotos } from '../shared/photos/updatePhoto';
import type { TutorsApi, TutorshipWithTutor } from './TutorsApi';
import TutorsActions from './tutorsSlice';

type Api = typeof TutorsApi;
type Photos = Pick<typeof DownloadsApi, 'getPhotography'>;

/**
 * Tells `addPhotos` whose picture belongs to an entry; programmes and tutorships share this field.
 */
const tutorOf = ({ idgriu_tutor }: TutorshipWithTutor) => idgriu_tutor;
const selectTutors = ({ tutors }: StoreState) => tutors;

export function* getTutorPrograms(api: Api, { getPhotography }: Photos): SagaGenerator<void> {
  yield* fetchPage(api.getPrograms, {
    success: TutorsActions.tutorProgramsSuccess,
    failure: TutorsActions.tutorProgramsFailure,
    wrongData: 'Wrong data received after tutors api call',
    log: 'Tutores OK',
  });
  // Has to come after `fetchPage`, which returns no list here. After a failure the slice holds
  // null, and `addPhotos` gets an empty list.
  const { programs } = yield* select(selectTutors);
  yield* addPhotos(getPhotography, programs ?? [], tutorOf, TutorsActions.tutorProgramsSuccess);
}

export function* getTutorHistoric(
  api: Api,
  { getPhotography }: Photos,
  { id }: ReturnType<typeof TutorsActions.tutorHistoricRequest>,
): SagaGenerator<void> {
  yield* fetchPage(() => api.getHistoric(id), {
    success: TutorsActions.tutorHistoricSuccess,
    failure: TutorsActions.tutorHistoricFailure,
    wrongData: 'Wrong data received after tutors historic api call',
  });
  // Reads what the store holds by now; a failed request has left null there, which becomes an
  // empty list.
  const { historic } = yield* select(selectTutors);
  yield* addPhotos(getPhotography, historic ?? [], tutorOf, TutorsActions.tutorHistoricSuccess);
}

export const getObservations = (
  api: Api,
  { id, programCode }: ReturnType<typeof TutorsActions.tutorObservationsRequest>,
) =>
  fetchPage(() => api.getObservations(id, programCode), {
    success: TutorsActions.tutorObservationsSuccess,
    failure: TutorsActions.tutorObservationsFailure,
    wrongData: 'Wrong data received after tutors observations api call',
  });
