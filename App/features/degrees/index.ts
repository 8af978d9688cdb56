/*
 * Describes the degrees feature to the app: its slice, the workflow that answers each request
 * action, its two routes and its home widget. Screens and widget are imported when needed, and the
 * string beside each import names the export to take from that module.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { DegreesApi } from './DegreesApi';
import { DegreesTypes, degreesSlice } from './degreesSlice';
import { getDegrees, getTitleImage, getWidgetDegrees } from './degreesWorkflows';

/**
 * The same codes serve as route keys here and as targets of navigation in the screens.
 */
const { main, detail } = ScreenCodes.academic.degrees;

export const degrees: Feature = {
  slices: [degreesSlice],
  bindings: [
    latest(DegreesTypes.DEGREES_REQUEST, getDegrees, DegreesApi),
    latest(DegreesTypes.WIDGET_DEGREES_REQUEST, getWidgetDegrees, DegreesApi),
    latest(DegreesTypes.TITLE_IMAGE_REQUEST, getTitleImage, DegreesApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/DegreesScreen'), 'DegreesScreen'),
    [detail]: lazyScreen(() => import('./screens/DegreesDetailScreen'), 'DegreesDetailScreen'),
  },
  widgets: { degrees: lazyWidget(() => import('./widgets/Degrees'), 'Degrees') },
};
