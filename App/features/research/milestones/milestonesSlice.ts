/*
 * Holds the milestones of the screen, a separate list for the widget, the search text and a count
 * of file changes. The creators here also yield the request types that the bindings listen to. A
 * finished upload or deletion touches the count and not the lists, which get new contents through
 * their own requests.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import type { DescribedFile } from '../../../ui/fields/UploadModal';
import { type ChangeCount, countChange, countDoubt } from '../../shared/changeCount';
import { storedLists } from '../../shared/lists/storedList';
import type { ReducedProject } from '../lookups/ConfigInvestigationApi';
import type { Code, Milestone } from './MilestonesApi';

/**
 * The names become stems: 'milestonesWidget' yields milestonesWidgetRequest,
 * milestonesWidgetSuccess and milestonesWidgetFailure. A request without arguments means page 0
 * and no project.
 */
const lists = storedLists<{ milestones: Milestone; widgetData: Milestone }>()({
  milestones: ['milestones', (project?: ReducedProject, page = 0) => ({ project, page })],
  widgetData: ['milestonesWidget', () => ({})],
});

type MilestonesState = typeof lists.INITIAL_STATE & ChangeCount & { search: string | null };

declare module '../../../core/store/StoreState' {
  interface StoreState {
    milestones: MilestonesState;
  }
}

export const milestonesSlice = defineSlice(
  'milestones',
  { ...lists.INITIAL_STATE, search: null, changeCount: 0 },
  {
    ...lists.creators,
    // The names projectId and milestoneId are repeated in the detail screen's descriptions of its
    // requests, so rename them in both places. Without a fileId the upload adds a new file.
    milestonesUploadFileRequest: (file: DescribedFile, projectId?: Code, milestoneId?: Code, fileId?: Code) => ({
      file,
      projectId,
      milestoneId,
      fileId,
    }),
    milestonesUploadFileSuccess: (message?: string | null) => ({ message }),
    // A failure has a handler too, countDoubt, and is kept apart from the countChange of a
    // success.
    milestonesUploadFileFailure: (message?: string) => ({ message }),
    milestonesDeleteFileRequest: (projectId?: Code, milestoneId?: Code, fileId?: Code) => ({
      projectId,
      milestoneId,
      fileId,
    }),
    milestonesDeleteFileSuccess: (message?: string | null) => ({ message }),
    milestonesDeleteFileFailure: (message?: string) => ({ message }),
    // Called without an argument it clears the search, as null is the default.
    setMilestonesSearch: (search: string | null = null) => ({ search }),
  },
  {
    ...lists.handlers,
    milestonesUploadFileSuccess: countChange,
    milestonesUploadFileFailure: countDoubt,
    milestonesDeleteFileSuccess: countChange,
    milestonesDeleteFileFailure: countDoubt,
    // Stores the text and starts no request by itself.
    setMilestonesSearch: (_state, { search }) => ({ search }),
  },
);

export const { Types: MilestonesTypes, Actions: MilestonesActions } = milestonesSlice;
export default MilestonesActions;
