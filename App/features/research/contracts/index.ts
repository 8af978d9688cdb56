/*
 * Registers the contracts feature: its slice, its route, its widget and the workflows that answer
 * its two request actions. Each workflow is bound together with ContractsGrantsApi, which it takes
 * as its first argument.
 */
import { ScreenCodes } from '../../../core/screenCodes';
import { latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { lazyWidget } from '../../../navigation/widgets/lazyWidget';
import { ContractsGrantsApi } from './ContractsGrantsApi';
import { contractsGrantsSlice, ContractsGrantsTypes as Types } from './contractsGrantsSlice';
import * as workflows from './contractsGrantsWorkflows';

/**
 * The texts given to lazyScreen and lazyWidget are the names of the exports in the imported
 * modules, so renaming a component means changing them too.
 */
export const contracts: Feature = {
  slices: [contractsGrantsSlice],
  bindings: [
    latest(Types.CONTRACTS_GRANTS_REQUEST, workflows.getContractsGrants, ContractsGrantsApi),
    latest(Types.CONTRACTS_GRANTS_WIDGET_REQUEST, workflows.getContractsGrantsWidget, ContractsGrantsApi),
  ],
  routes: {
    [ScreenCodes.research.contracts]: lazyScreen(
      () => import('./screens/ContractsGrantsScreen'),
      'ContractsGrantsScreen',
    ),
  },
  widgets: { contracts: lazyWidget(() => import('./widgets/ContractGrants'), 'ContractGrants') },
};
