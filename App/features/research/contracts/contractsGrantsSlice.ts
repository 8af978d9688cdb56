/*
 * Keeps the rows of the full list apart from those of the widget, along with the search text.
 * storedLists supplies the state, creators and handlers of both lists, and the search setter is
 * added to them.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import { storedLists } from '../../shared/lists/storedList';
import type { ReducedProject } from '../lookups/ConfigInvestigationApi';
import type { ContractGrant } from './ContractsGrantsApi';

/**
 * A request without a page asks for page 0, and one without a project is not tied to any.
 */
const lists = storedLists<{ contractsGrants: ContractGrant; widgetData: ContractGrant }>()({
  contractsGrants: ['contractsGrants', (project?: ReducedProject, page = 0) => ({ project, page })],
  widgetData: ['contractsGrantsWidget', () => ({})],
});

type ContractsGrantsState = typeof lists.INITIAL_STATE & { search: string | null };

declare module '../../../core/store/StoreState' {
  interface StoreState {
    contractsGrants: ContractsGrantsState;
  }
}

/**
 * Calling the search setter with no argument stores null, which clears the search.
 */
export const contractsGrantsSlice = defineSlice(
  'contractsGrants',
  { ...lists.INITIAL_STATE, search: null },
  { ...lists.creators, setContractsGrantsSearch: (search: string | null = null) => ({ search }) },
  { ...lists.handlers, setContractsGrantsSearch: (_state, { search }) => ({ search }) },
);

export const { Types: ContractsGrantsTypes, Actions: ContractsGrantsActions } = contractsGrantsSlice;
export default ContractsGrantsActions;
