import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import type { Action } from '../../../core/store/action';
import { chosenCampus, fetchList, firstOfEachNid } from '../answerWith';
import type { CmsContact } from './CmsContact';

interface DirectoryAnswer {
  success: (contacts: CmsContact[], hasMorePages: boolean, campus: string | null) => Action;
  failure: (error: string) => Action;
  /** The failure's text when something else than a list arrives. */
  wrongData: string;
  log: string;
  /** What is made of the records; of those with the same id only the first is kept when absent. */
  shape?: (contacts: CmsContact[]) => CmsContact[];
}

/** The workflow of a directory, which may be that of the chosen campus. */
export function* fetchDirectory(
  request: (campus: string | null) => Promise<ApiResponse<CmsContact[]>>,
  { success, shape = firstOfEachNid, ...answer }: DirectoryAnswer,
): SagaGenerator<void> {
  const campus = yield* chosenCampus();
  yield* fetchList(() => request(campus), {
    ...answer,
    success: (contacts, hasMorePages) => success(shape(contacts), hasMorePages, campus),
  });
}

const toNumber = (coordinate: CmsContact['latitude']) => Number.parseFloat(String(coordinate ?? ''));

/** Places of one kind, as the map takes them: the directory of a kind doesn't name it. */
export const located = (entity: string) => (places: CmsContact[]) =>
  places.map((place) => ({
    ...place,
    entity,
    latitude: toNumber(place.latitude),
    longitude: toNumber(place.longitude),
  }));
