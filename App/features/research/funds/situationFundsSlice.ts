/*
 * Stores the rows of the full list, those of the widget and the parameters of the report on all
 * projects. storedLists supplies the actions and handlers of the two lists, while those of the
 * report are written out here.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import { storedLists } from '../../shared/lists/storedList';
import type { ReducedProject } from '../lookups/ConfigInvestigationApi';
import type { EconomicReport, SituationFundsItem } from './SituationFundsApi';

const lists = storedLists<{ situationFunds: SituationFundsItem; widgetData: SituationFundsItem }>()({
  situationFunds: ['situationFunds', (project?: ReducedProject, page = 0) => ({ project, page })],
  widgetData: ['situationFundsWidget', () => ({})],
});

type SituationFundsState = typeof lists.INITIAL_STATE & {
  /** The report on all projects; null while none is known. */
  report: EconomicReport | null;
};

declare module '../../../core/store/StoreState' {
  interface StoreState {
    situationFunds: SituationFundsState;
  }
}

export const situationFundsSlice = defineSlice(
  'situationFunds',
  { ...lists.INITIAL_STATE, report: null },
  {
    ...lists.creators,
    // Has no handler below: it changes no state of its own and serves to start the workflow.
    situationFundsEconomicReportRequest: () => ({}),
    situationFundsEconomicReportSuccess: (report: EconomicReport) => ({ report }),
    situationFundsEconomicReportFailure: (error: string) => ({ error }),
  },
  {
    ...lists.handlers,
    situationFundsEconomicReportSuccess: (_state, { report }) => ({ report }),
    // The error is not kept. Setting null also drops an earlier report, which hides its button on
    // the screen.
    situationFundsEconomicReportFailure: () => ({ report: null }),
  },
);

export const { Types: SituationFundsTypes, Actions: SituationFundsActions } = situationFundsSlice;
export default SituationFundsActions;
