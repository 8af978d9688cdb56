/*
 * Ties the polls feature together: it names the slice, binds actions to the workflows with
 * PollsApi as their back end, and gives both routes screens that are imported on demand.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { PollsApi } from './PollsApi';
import { PollsTypes, pollsSlice } from './pollsSlice';
import { getPolls, getPollTypes, savePoll } from './pollsWorkflows';

const { main, detail } = ScreenCodes.academic.polls;

/**
 * Saves are bound with every, not latest, since each carries answers of its own that mustn't be
 * dropped for a later one.
 */
export const polls: Feature = {
  slices: [pollsSlice],
  bindings: [
    latest(PollsTypes.POLL_TYPES_REQUEST, getPollTypes, PollsApi),
    // The list tells how far each poll is answered.
    latest(PollsTypes.SAVE_SUCCESS, getPollTypes, PollsApi),
    latest(PollsTypes.POLLS_REQUEST, getPolls, PollsApi),
    every(PollsTypes.SAVE_REQUEST, savePoll, PollsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/PollsScreen'), 'PollsScreen'),
    [detail]: lazyScreen(() => import('./screens/PollsDetailsScreen'), 'PollsDetailsScreen'),
  },
};
