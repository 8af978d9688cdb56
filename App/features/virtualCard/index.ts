/*
 * Registers the card with the app: its slice, the workflow bound to its request and its lazily
 * loaded screen. Two routes share that one component, which tells them apart by its `cms`
 * parameter.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { VCardApi } from './VCardApi';
import { VCardTypes, vCardSlice } from './vCardSlice';
import { getVCard } from './vCardWorkflows';

const { virtualCard: card, virtualCardCms } = ScreenCodes.services;
const VirtualCardScreen = lazyScreen(() => import('./screens/VirtualCardScreen'), 'VirtualCardScreen');

export const virtualCard: Feature = {
  slices: [vCardSlice],
  bindings: [latest(VCardTypes.V_CARD_REQUEST, getVCard, VCardApi)],
  routes: { [card]: VirtualCardScreen, [virtualCardCms]: VirtualCardScreen },
};
