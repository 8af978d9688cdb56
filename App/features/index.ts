import { createConfigFeature } from '../core/config';
import type { Feature } from '../core/feature';
import { user } from '../core/user';
import { frame } from '../navigation';
import { menu } from '../navigation/menu';
import { notifications } from '../navigation/notifications';
import { defaultWidgetKeys } from '../navigation/widgets/widgetRows';
import { loginInformation } from '../signin/loginInformation';
import { privacyPolicy } from '../signin/privacy';
import { termsAndConditions } from '../signin/terms';
import { news } from './news';

/** Everything that the app is made of: a new feature is one line here. */
export const features: readonly Feature[] = [
  user,
  createConfigFeature(defaultWidgetKeys),
  notifications,
  loginInformation,
  termsAndConditions,
  privacyPolicy,
  menu,
  frame,
  news,
];
