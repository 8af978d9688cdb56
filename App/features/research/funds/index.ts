/*
 * Registers the funds feature: its slice, its route, its widget and three workflows. The full
 * list, the widget and the report on all projects each have their own request action, so each is
 * bound on its own.
 */
import { ScreenCodes } from '../../../core/screenCodes';
import { latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { lazyWidget } from '../../../navigation/widgets/lazyWidget';
import { SituationFundsApi } from './SituationFundsApi';
import { situationFundsSlice, SituationFundsTypes as Types } from './situationFundsSlice';
import * as workflows from './situationFundsWorkflows';

/**
 * The text after each import names the export to take from that module, so it has to change along
 * with the component's name.
 */
export const situationFunds: Feature = {
  slices: [situationFundsSlice],
  bindings: [
    latest(Types.SITUATION_FUNDS_REQUEST, workflows.getSituationFunds, SituationFundsApi),
    latest(Types.SITUATION_FUNDS_WIDGET_REQUEST, workflows.getSituationFundsWidget, SituationFundsApi),
    latest(Types.SITUATION_FUNDS_ECONOMIC_REPORT_REQUEST, workflows.getEconomicReport, SituationFundsApi),
  ],
  routes: {
    [ScreenCodes.research.situationFunds]: lazyScreen(
      () => import('./screens/SituationFundsScreen'),
      'SituationFundsScreen',
    ),
  },
  widgets: { situationFunds: lazyWidget(() => import('./widgets/SituationFunds'), 'SituationFunds') },
};
