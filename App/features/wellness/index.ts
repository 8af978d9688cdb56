/*
 * Registers the wellness section with the app: three slices, five requests bound to their
 * workflows, and five routes. Each binding hands the same `WellnessApi` to its workflow, so the
 * workflows get their calls as an argument.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { WellnessApi } from './WellnessApi';
import { voluntarySlice, WellnessTypes, wellnessFilesSlice, wellnessSlice } from './wellnessSlices';
import {
  getWellnessBullying,
  getWellnessDirectory,
  getWellnessMedia,
  getWellnessSustainability,
  getWellnessVoluntary,
} from './wellnessWorkflows';

const { contacts, files, voluntary, sustainability, bullying } = ScreenCodes.services.wellness;
/**
 * The five screens live in one module, so the routes share this loader and differ in the name
 * passed with it. That name is a plain text and has to follow when a screen is renamed.
 */
const load = () => import('./screens/wellnessScreens');

/**
 * A new request needs its binding here as well as its action, or no workflow of this feature would
 * answer it.
 */
export const wellness: Feature = {
  slices: [wellnessSlice, wellnessFilesSlice, voluntarySlice],
  bindings: [
    latest(WellnessTypes.CONTACTS_WELLNESS_REQUEST, getWellnessDirectory, WellnessApi),
    latest(WellnessTypes.MEDIA_WELLNESS_REQUEST, getWellnessMedia, WellnessApi),
    latest(WellnessTypes.VOLUNTARY_WELLNESS_REQUEST, getWellnessVoluntary, WellnessApi),
    latest(WellnessTypes.SUSTAINABILITY_WELLNESS_REQUEST, getWellnessSustainability, WellnessApi),
    latest(WellnessTypes.BULLYING_WELLNESS_REQUEST, getWellnessBullying, WellnessApi),
  ],
  routes: {
    [contacts]: lazyScreen(load, 'WellnessDirectoryScreen'),
    [files]: lazyScreen(load, 'MediaFilesScreen'),
    [voluntary]: lazyScreen(load, 'VoluntaryScreen'),
    [sustainability]: lazyScreen(load, 'SustainabilityScreen'),
    [bullying]: lazyScreen(load, 'BullyingScreen'),
  },
};
