import { ConfigTypes } from '../../core/config/configSlice';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { CampusLegalApi } from './CampusLegalApi';
import * as workflows from './campusLegalWorkflows';

/** The start-up's check of what the university offers on which campus, and of the terms that it wants accepted. */
export const campusLegal: Feature = {
  outlivesSignOut: true,
  slices: [],
  bindings: [latest(ConfigTypes.CAMPUS_LEGAL_REQUEST, workflows.checkCampusAndLegal, CampusLegalApi)],
  workflows: [workflows.keepCampusCheckAtSignOut, workflows.repeatFailedCampusCheck],
};
