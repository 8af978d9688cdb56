/*
 * Carries out the feature's requests: each workflow reads the user name from the device
 * preferences, calls the API and reports back through the slice's actions. Lists go through
 * `fetchPage`, and for students and observations a second stage adds the photos to what the store
 * then holds. Saving and removing go through `changeWith`, which is given the failure action,
 * while the body returns the success action.
 */
import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { StoreState } from '../../core/store/StoreState';
import { DevicePreferences } from '../../platform/preferences';
import { fetchPage } from '../shared/answerWith';
import { changeWith, refusePage } from '../shared/changeWith';
import type { DownloadsApi } from '../shared/downloads/DownloadsApi';
import { keptFirst } from '../shared/photos/keptPhotos';
import { addPhotos } from '../shared/photos/updatePhoto';
import { tutorName } from '../shared/tutoring/tutoring';
import type { StudentObservation, TutoredStudent, TutoredStudentsApi } from './TutoredStudentsApi';
import TutoredStudentsActions, { type ObservationGroup } from './tutoredStudentsSlice';

type Api = typeof TutoredStudentsApi;
/**
 * Narrowed to the one method used, so a caller can pass any object that has `getPhotography`.
 */
type Photos = Pick<typeof DownloadsApi, 'getPhotography'>;
/**
 * Derives the type of an action from its creator, so a changed creator shows up here as a type
 * error.
 */
type ActionFor<Name extends keyof typeof TutoredStudentsActions> = ReturnType<(typeof TutoredStudentsActions)[Name]>;

const readUserName = () => DevicePreferences.getItem('preferred_username');
const selectState = ({ tutoredStudents }: StoreState) => tutoredStudents;
const keyOf = ({ idg_riu_alumno }: TutoredStudent) => idg_riu_alumno;

export const getTutoredPrograms = (api: Api) =>
  fetchPage(async () => api.getPrograms(await readUserName()), {
    success: TutoredStudentsActions.tutoredProgramsSuccess,
    failure: TutoredStudentsActions.tutoredProgramsFailure,
    wrongData: 'Wrong data received after tutored students api call',
  });

export function* getTutoredStudents(
  api: Api,
  { getPhotography }: Photos,
  { id, search, status }: ActionFor<'tutoredStudentsRequest'>,
): SagaGenerator<void> {
  // The reducer has already handled the request by now, so this is null if the question changed
  // and the old list if it was asked again.
  const { students: before } = yield* select(selectState);
  // Or all photos would go and come back whenever one returns to the list.
  const known = new Map(before?.map((student) => [keyOf(student), student.photo]));
  // Students 5 and 6 arriving when only 5 was known give 5 its old photo at once and 6 undefined,
  // which marks a photo not yet known.
  yield* fetchPage(async () => api.getStudents(await readUserName(), id, search, status), {
    success: (students) =>
      TutoredStudentsActions.tutoredStudentsSuccess(
        students.map((student) => ({ ...student, photo: known.get(keyOf(student)) })),
      ),
    failure: TutoredStudentsActions.tutoredStudentsFailure,
    wrongData: 'Wrong data received after tutored students api call',
    log: 'Mis tutorandos OK',
  });
  // Read again because `fetchPage` hands nothing back here; after a failure the list is null and
  // the empty array leaves no photos to fetch.
  const { students } = yield* select(selectState);
  yield* addPhotos(keptFirst(getPhotography), students ?? [], keyOf, TutoredStudentsActions.tutoredStudentsSuccess);
}

/** The observations by tutor, in the order in which the tutors first appear. */
function groupByTutor(observations: StudentObservation[], photo?: null): ObservationGroup[] {
  // A Map yields its keys in the order of first insertion, which gives the order of the groups.
  const groups = new Map<string, ObservationGroup>();
  for (const observation of observations) {
    const { idgriu_tutor } = observation;
    // A null and a missing tutor share the empty key and so form one group; the number 5 and the
    // text '5' meet in one group as well.
    const key = String(idgriu_tutor ?? '');
    // The first observation of a tutor supplies the key and the name for the whole group.
    const group = groups.get(key) ?? { idgriu_tutor, name: tutorName(observation), photo, observations: [] };
    group.observations.push(observation);
    // Setting a key that exists already keeps its place, so A, B, A yields A with two observations
    // and then B with one.
    groups.set(key, group);
  }
  return [...groups.values()];
}

export function* getTutoredObservations(
  api: Api,
  { getPhotography }: Photos,
  { id, mode, programCode }: ActionFor<'tutoredObservationsRequest'>,
): SagaGenerator<void> {
  const { tutoredObservationsSuccess, tutoredObservationsFailure } = TutoredStudentsActions;
  // The teacher's own ones stand without a name and a photo.
  const photo = mode === 'S' ? null : undefined;
  yield* fetchPage(async () => api.getObservations(await readUserName(), id, mode, programCode), {
    // The length is taken before grouping, so it counts observations and not tutors.
    success: (list) => tutoredObservationsSuccess(groupByTutor(list, photo), list.length),
    failure: tutoredObservationsFailure,
    wrongData: 'Wrong data received after tutored observations api call',
  });
  // The number is kept aside because the success action sent with the photos replaces it together
  // with the groups.
  const { observations, observationsNumber } = yield* select(selectState);
  yield* addPhotos(
    keptFirst(getPhotography),
    observations ?? [],
    ({ idgriu_tutor }) => idgriu_tutor,
    (groups) => tutoredObservationsSuccess(groups, observationsNumber),
  );
}

export const editTutoredObservations = (
  api: Api,
  { studentId, data, add, code }: ActionFor<'editTutoredObservationRequest'>,
) =>
  changeWith(TutoredStudentsActions.editTutoredObservationFailure, function* () {
    const userName = yield* call(readUserName);
    // `call` gets the bare functions without `api` as their context, so they must not rely on
    // `this`.
    const answer = add
      ? yield* call(api.addObservation, userName, studentId, data)
      : yield* call(api.editObservation, userName, studentId, data, code);
    // The result is not used, so a refused answer can hold back the success action only by
    // throwing here, before the return.
    refusePage(answer.data);
    return TutoredStudentsActions.editTutoredObservationSuccess();
  });

export const removeTutoredObservations = (
  api: Api,
  { studentId, code }: ActionFor<'removeTutoredObservationRequest'>,
) =>
  changeWith(TutoredStudentsActions.removeTutoredObservationFailure, function* () {
    // The inner `call` finishes first, so the user name is known before the removal is sent.
    const { data } = yield* call(api.removeObservation, yield* call(readUserName), studentId, code);
    refusePage(data);
    return TutoredStudentsActions.removeTutoredObservationSuccess();
  });
