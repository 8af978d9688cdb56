/*
 * Describes the catalogue to the rest of the app: its slice, the workflows that answer its request
 * actions, its screens and its widget. A screen dispatches a request, the binding for that action
 * type names the workflow to run and the API it works with, and the screens read the outcome from
 * the slice. Screens and widget are behind dynamic imports, so their modules are loaded only when
 * those functions are called.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { catalogSlice, SubjectsCatalogTypes } from './catalogSlice';
import * as workflows from './catalogWorkflows';
import { SubjectsCatalogApi } from './SubjectsCatalogApi';

/**
 * These codes are the keys of the routes below, and the screens navigate by the same codes, so
 * both sides have to take them from ScreenCodes.
 */
const { types, subtypes, studyPlans, subjects, subjectDetail, filters } = ScreenCodes.academic.catalog;

export const catalog: Feature = {
  slices: [catalogSlice],
  bindings: [
    latest(SubjectsCatalogTypes.SUBTYPES_REQUEST, workflows.getSubtypes, SubjectsCatalogApi),
    latest(SubjectsCatalogTypes.STUDY_PLANS_REQUEST, workflows.getStudyPlansCatalog, SubjectsCatalogApi),
    latest(SubjectsCatalogTypes.FILTERS_CATALOG_REQUEST, workflows.getFiltersCatalog, SubjectsCatalogApi),
    latest(SubjectsCatalogTypes.SUBJECTS_SEARCH_REQUEST, workflows.getSearchSubjectsCatalog, SubjectsCatalogApi),
    latest(SubjectsCatalogTypes.CATALOG_DETAIL_REQUEST, workflows.getCatalogDetail, SubjectsCatalogApi),
  ],
  routes: {
    [types]: lazyScreen(() => import('./screens/SubjectsCatalogTypesScreen'), 'SubjectsCatalogTypesScreen'),
    [subtypes]: lazyScreen(() => import('./screens/SubjectsCatalogSubtypesScreen'), 'SubjectsCatalogSubtypesScreen'),
    [studyPlans]: lazyScreen(() => import('./screens/SubjectsCatalogPlansScreen'), 'SubjectsCatalogPlansScreen'),
    [subjects]: lazyScreen(() => import('./screens/SubjectsCatalogSubjectsScreen'), 'SubjectsCatalogSubjectsScreen'),
    [subjectDetail]: lazyScreen(() => import('./screens/SubjectsDescriptionScreen'), 'SubjectsDescriptionScreen'),
    [filters]: lazyScreen(() => import('./screens/SubjectsCatalogFilterScreen'), 'SubjectsCatalogFilterScreen'),
  },
  widgets: { catalog: lazyWidget(() => import('./widgets/SubjectsCatalog'), 'SubjectsCatalog') },
};
