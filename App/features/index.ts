import { createConfigFeature } from '../core/config';
import type { Feature } from '../core/feature';
import { user, userRoles } from '../core/user';
import { frame } from '../navigation';
import { menu } from '../navigation/menu';
import { notifications } from '../navigation/notifications';
import { defaultWidgetKeys } from '../navigation/widgets/widgetRows';
import { loginInformation } from '../signin/loginInformation';
import { privacyPolicy } from '../signin/privacy';
import { termsAndConditions } from '../signin/terms';
import { events } from './events';
import { news } from './news';
import { social } from './social';

/** Everything that the app is made of: a new feature is one line here. */
export const features: readonly Feature[] = [
  user,
  userRoles,
  createConfigFeature(defaultWidgetKeys),
  notifications,
  loginInformation,
  termsAndConditions,
  privacyPolicy,
  menu,
  frame,
  news,
  events,
  social,
];
