import { ScreenCodes } from '../../core/screenCodes';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';

const { changeMail, changePassword } = ScreenCodes.dk;

/** The screens on which a signed-in person changes a Dokaro account. */
export const dokaro: Feature = {
  slices: [],
  bindings: [],
  routes: {
    [changePassword]: lazyScreen(() => import('./ChangePasswordDKScreen'), 'ChangePasswordDKScreen'),
    [changeMail]: lazyScreen(() => import('./ChangeMailDKScreen'), 'ChangeMailDKScreen'),
  },
};
