import { defineSlice } from '../../../core/store/defineSlice';
import type { DescribedFile } from '../../../ui/fields/UploadModal';
import { countChanges } from '../../shared/countChanges';
import { storedLists } from '../../shared/lists/storedList';
import type { ReducedProject } from '../lookups/ConfigInvestigationApi';
import type { Code, Milestone } from './MilestonesApi';

const lists = storedLists<{ milestones: Milestone; widgetData: Milestone }>()({
  milestones: ['milestones', (project?: ReducedProject, page = 0) => ({ project, page })],
  widgetData: ['milestonesWidget', () => ({})],
});

type MilestonesState = typeof lists.INITIAL_STATE & {
  search: string | null;
  /** How often files may have been changed: with each one the lists are out of date. */
  changes: number;
};

declare module '../../../core/store/StoreState' {
  interface StoreState {
    milestones: MilestonesState;
  }
}

const count = countChanges('changes');

export const milestonesSlice = defineSlice(
  'milestones',
  { ...lists.INITIAL_STATE, search: null, changes: 0 },
  {
    ...lists.creators,
    milestonesUploadFileRequest: (file: DescribedFile, projectId?: Code, milestoneId?: Code, fileId?: Code) => ({
      file,
      projectId,
      milestoneId,
      fileId,
    }),
    milestonesUploadFileSuccess: (message?: string | null) => ({ message }),
    milestonesUploadFileFailure: (message?: string) => ({ message }),
    milestonesDeleteFileRequest: (projectId?: Code, milestoneId?: Code, fileId?: Code) => ({
      projectId,
      milestoneId,
      fileId,
    }),
    milestonesDeleteFileSuccess: (message?: string | null) => ({ message }),
    milestonesDeleteFileFailure: (message?: string) => ({ message }),
    setMilestonesSearch: (search: string | null = null) => ({ search }),
  },
  {
    ...lists.handlers,
    milestonesUploadFileSuccess: count,
    milestonesUploadFileFailure: count,
    milestonesDeleteFileSuccess: count,
    milestonesDeleteFileFailure: count,
    setMilestonesSearch: (_state, { search }) => ({ search }),
  },
);

export const { Types: MilestonesTypes, Actions: MilestonesActions } = milestonesSlice;
export default MilestonesActions;
