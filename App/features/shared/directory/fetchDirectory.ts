import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import type { Action } from '../../../core/store/action';
import { chosenCampus, fetchList } from '../answerWith';
import type { CmsContact } from './CmsContact';

interface DirectoryAnswer {
  success: (contacts: CmsContact[], hasMorePages: boolean, campus: string | null) => Action;
  failure: (error: string) => Action;
  /** The failure's text when something else than a list arrives. */
  wrongData: string;
  log: string;
  /** What is made of the records. */
  shape: (contacts: CmsContact[]) => CmsContact[];
}

/** The workflow of a directory of the chosen campus. */
export function* fetchDirectory(
  request: (campus: string | null) => Promise<ApiResponse<CmsContact[]>>,
  { success, shape, ...answer }: DirectoryAnswer,
): SagaGenerator<void> {
  const campus = yield* chosenCampus();
  yield* fetchList(() => request(campus), {
    ...answer,
    success: (contacts, hasMorePages) => success(shape(contacts), hasMorePages, campus),
  });
}
