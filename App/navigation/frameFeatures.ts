import { createConfigFeature } from '../core/config';
import { user, userRoles } from '../core/user';
import { downloads } from '../features/shared/downloads';
import { campusLegal } from '../signin/campusLegal';
import { dokaro } from '../signin/dokaro';
import { loginInformation } from '../signin/loginInformation';
import { privacyPolicy } from '../signin/privacy';
import { termsAndConditions } from '../signin/terms';
import { frame } from '.';
import type { Feature } from './feature';
import { menu } from './menu';
import { notifications } from './notifications';
import { defaultWidgetKeys } from './widgets/widgetEntries';

/** What every start needs, whoever the person is. */
export const frameFeatures: readonly Feature[] = [
  user,
  userRoles,
  createConfigFeature(defaultWidgetKeys),
  campusLegal,
  notifications,
  loginInformation,
  termsAndConditions,
  privacyPolicy,
  dokaro,
  menu,
  frame,
  downloads,
];
