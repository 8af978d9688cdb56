/*
 * Gathers what the app needs to run this feature: its slice, the bindings from action types to
 * workflows, the screens by code and one widget. A binding names the action type, the workflow
 * that handles it and then the APIs that go with it. Screens and widget are imported inside
 * functions, so their modules load when those are called and not together with this one.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { AbsencesPermissionsApi } from './AbsencesPermissionsApi';
import { absencesPermissionsSlice, AbsencesPermissionsTypes as Types } from './absencesPermissionsSlice';
import * as workflows from './absencesPermissionsWorkflows';
import { RrhhApi } from './RrhhApi';

/**
 * These codes are the route keys below. The summary card and the add button pass `detail` and
 * `addRequest` to `navigate`, so the routes have to be registered under the same values.
 */
const { main, filters, addRequest, detail } = ScreenCodes.rrhh.absencesPermissions;

/**
 * Saving is bound with `every`, the requests that load data with `latest`. The text beside each
 * import is the name of an export of that module, so renaming a screen means changing it here too.
 */
export const absences: Feature = {
  slices: [absencesPermissionsSlice],
  bindings: [
    latest(Types.ABSENCES_PERMISSIONS_REQUEST, workflows.getAbsencesPermissions, AbsencesPermissionsApi),
    latest(Types.COLLECTIVES_REQUEST, workflows.getCollectives, RrhhApi),
    latest(Types.ABSENCE_TYPES_REQUEST, workflows.getAbsenceTypes, AbsencesPermissionsApi),
    latest(
      Types.ABSENCES_PERMISSIONS_FILTERED_DATA_REQUEST,
      workflows.getAbsencesPermissionsFilteredData,
      AbsencesPermissionsApi,
    ),
    latest(Types.ABSENCE_PERIODS_REQUEST, workflows.getAbsencePeriods, AbsencesPermissionsApi),
    latest(Types.ABSENCE_TYPE_SUMMARY_REQUEST, workflows.getAbsencesTypeSummary, AbsencesPermissionsApi),
    latest(Types.ABSENCE_DURATION_DAYS_REQUEST, workflows.getAbsenceDurationDays, AbsencesPermissionsApi),
    latest(Types.WIDGET_DATA_REQUEST, workflows.getAbsencesWidget, AbsencesPermissionsApi, RrhhApi),
    every(Types.ABSENCES_PERMISSIONS_SAVE_REQUEST, workflows.requestSaveAbsence, AbsencesPermissionsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/AbsencesPermissionsScreen'), 'AbsencesPermissionsScreen'),
    [filters]: lazyScreen(() => import('./screens/AbsencesPermissionsFilterScreen'), 'AbsencesPermissionsFilterScreen'),
    [detail]: lazyScreen(() => import('./screens/AbsencesPermissionsDetailScreen'), 'AbsencesPermissionsDetailScreen'),
    [addRequest]: lazyScreen(
      () => import('./screens/AbsencesPermissionsAddRequestScreen'),
      'AbsencesPermissionsAddRequestScreen',
    ),
  },
  widgets: { absencesPermissions: lazyWidget(() => import('./widgets/AbsencesPermissions'), 'AbsencesPermissions') },
};
