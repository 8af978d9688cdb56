/*
 * Ties the two token requests to their workflows and the screens to their routes. A request action
 * starts its workflow with the matching API, the result lands in the slice, and the screen reads
 * it there. The screens are imported lazily.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { AssistanceApi, CduApi } from './CduApi';
import { AssistanceTypes, assistanceSlice, CduTypes, cduSlice } from './cduSlices';
import { getCduTokens, getToken } from './cduWorkflows';

const { academic, services } = ScreenCodes;
/**
 * One component for both attendance routes: students and teachers go the same way, and nothing in
 * it depends on the route.
 */
const AssistanceScreen = lazyScreen(() => import('./screens/AssistanceScreen'), 'AssistanceScreen');

/** What the card vendor's native parts do: the digital card, and the attendance of students and teachers. */
export const cdu: Feature = {
  slices: [cduSlice, assistanceSlice],
  bindings: [
    latest(CduTypes.TOKENS_REQUEST, getCduTokens, CduApi),
    latest(AssistanceTypes.TOKEN_REQUEST, getToken, AssistanceApi),
  ],
  routes: {
    [services.cduCard]: lazyScreen(() => import('./screens/CduCardScreen'), 'CduCardScreen'),
    [academic.assistanceTC]: AssistanceScreen,
    [academic.assistanceST]: AssistanceScreen,
  },
};
