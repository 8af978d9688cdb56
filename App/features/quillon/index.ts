import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { QuillonApi } from './QuillonApi';
import { QuillonTypes, quillonSlice } from './quillonSlice';
import { getQuillon } from './quillonWorkflows';

/** A student's courses on the virtual campus. */
export const quillon: Feature = {
  slices: [quillonSlice],
  bindings: [latest(QuillonTypes.QUILLON_REQUEST, getQuillon, QuillonApi)],
  routes: {
    [ScreenCodes.academic.quillon]: lazyScreen(() => import('./screens/QuillonScreen'), 'QuillonScreen'),
  },
};
