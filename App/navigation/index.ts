import type { Feature } from '../core/feature';
import { ScreenCodes } from '../core/screenCodes';
import { lazyScreen } from './lazyScreen';

const { core, dk } = ScreenCodes;

/** The screens of the app's frame that have no state and workflows of their own. */
export const frame: Feature = {
  slices: [],
  bindings: [],
  routes: {
    [core.home]: lazyScreen(() => import('./home/HomeScreen'), 'HomeScreen'),
    [core.sdkServicesNotFound]: lazyScreen(
      () => import('../core/startup/SdkServicesNotFoundScreen'),
      'SdkServicesNotFoundScreen',
    ),
    [dk.changePassword]: lazyScreen(() => import('../signin/dokaro/ChangePasswordDKScreen'), 'ChangePasswordDKScreen'),
    [dk.changeMail]: lazyScreen(() => import('../signin/dokaro/ChangeMailDKScreen'), 'ChangeMailDKScreen'),
  },
};
