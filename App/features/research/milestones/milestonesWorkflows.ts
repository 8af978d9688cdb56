/*
 * Carries out the requests for milestones: two loaders for pages and two changes to files. Loaders
 * go through fetchPage and changes through changeWith, each given the actions that report the
 * outcome. A change returns its success action, and a refused one throws inside the generator
 * handed to changeWith.
 */
import { call, select } from 'typed-redux-saga';
import { Refusal } from '../../../core/api/failure';
import type { StoreState } from '../../../core/store/StoreState';
import { fetchPage } from '../../shared/answerWith';
import { changeWith } from '../../shared/changeWith';
import type { MilestonesApi } from './MilestonesApi';
import MilestonesActions from './milestonesSlice';

type Api = typeof MilestonesApi;
/**
 * Derives the action's type from its creator, so a changed payload reaches the workflows as a
 * compile error.
 */
type ActionFor<Name extends keyof typeof MilestonesActions> = ReturnType<(typeof MilestonesActions)[Name]>;

export function* getMilestones(api: Api, { project, page }: ActionFor<'milestonesRequest'>) {
  // The search text comes from the store and not from the action, so it has to be set before the
  // request is dispatched.
  const search = yield* select((state: StoreState) => state.milestones.search);
  // Both null and "" become undefined. Without a project its code is undefined as well.
  yield* fetchPage(() => api.getMilestones(page, search || undefined, project?.codigo_proyecto), {
    success: MilestonesActions.milestonesSuccess,
    failure: MilestonesActions.milestonesFailure,
    wrongData: 'Wrong data received after milestones api call',
    log: 'Hitos OK',
  });
}

/**
 * Takes page 0 with no search, so a text typed on the screen does not affect the widget.
 */
export const getMilestonesWidget = (api: Api) =>
  fetchPage(() => api.getMilestones(0), {
    success: MilestonesActions.milestonesWidgetSuccess,
    failure: MilestonesActions.milestonesWidgetFailure,
    wrongData: 'Wrong data received after milestones widget api call',
  });

export const uploadFileMilestones = (api: Api, action: ActionFor<'milestonesUploadFileRequest'>) =>
  changeWith(MilestonesActions.milestonesUploadFileFailure, function* () {
    const { file, projectId, milestoneId, fileId } = action;
    const { data } = yield* call(api.uploadFileMilestones, file, projectId, milestoneId, fileId);
    // Anything but true is a refusal: false, a missing flag, the text "true" or an answer of null.
    // The back end can thus decline a change in an answer that arrived without an error.
    if (data?.sucess !== true) throw new Refusal(data);
    return MilestonesActions.milestonesUploadFileSuccess(data.message);
  });

export const deleteFileMilestones = (api: Api, action: ActionFor<'milestonesDeleteFileRequest'>) =>
  changeWith(MilestonesActions.milestonesDeleteFileFailure, function* () {
    const { projectId, milestoneId, fileId } = action;
    // The arguments are given in the order of keyOf, which has no file between them as the upload
    // does.
    const { data } = yield* call(api.deleteFileMilestones, projectId, milestoneId, fileId);
    if (data?.sucess !== true) throw new Refusal(data);
    return MilestonesActions.milestonesDeleteFileSuccess(data.message);
  });
