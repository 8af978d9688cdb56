/*
 * Shows contracts and grants as cards in a ProjectList, which gets the stored rows, the request
 * and the search setter from here.
 */
import { useSlice } from '../../../../core/store/hooks';
import { ProjectList } from '../../shared/ProjectList';
import { ContractCard } from '../components/ContractCard';
import ContractsGrantsActions from '../contractsGrantsSlice';

/**
 * Made outside the component, so ProjectList gets the same object in every render.
 */
const SEARCH = {
  placeholder: 'contracts_search_placeholder',
  store: ContractsGrantsActions.setContractsGrantsSearch,
} as const;

/** The contracts and grants that a researcher's projects pay for. */
export const ContractsGrantsScreen = () => (
  <ProjectList
    list={useSlice('contractsGrants', 'contractsGrants').contractsGrants}
    request={ContractsGrantsActions.contractsGrantsRequest}
    selectorLabel="contracts_project"
    search={SEARCH}
    renderItem={(contract) => <ContractCard data={contract} />}
  />
);
