/*
 * Declares what the feature adds to the app: its slice, the workflow bound to each request action,
 * its four screens and its widget. A screen dispatches a request action, and the binding names the
 * workflow for it and the API it is given. Screens and widget are imported dynamically, so their
 * modules are not loaded along with this one.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { SpacesUseApi } from './SpacesUseApi';
import { SpacesUseTypes, spacesUseSlice } from './spacesUseSlice';
import {
  getOccupiedSpaces,
  getSpaceDetail,
  getSpaces,
  getSpacesOccupancy,
  getSpacesWidget,
  getTypesSpace,
  getUsedSpaces,
  selectSpace,
} from './spacesUseWorkflows';

const { main, select, types, detail } = ScreenCodes.services.spacesUse;

/**
 * SELECT_SPACE_REQUEST is bound with `every`, the other requests with `latest`. The string beside
 * each import repeats the name under which the module exports its component, so the two must be
 * renamed together.
 */
export const spacesUse: Feature = {
  slices: [spacesUseSlice],
  bindings: [
    latest(SpacesUseTypes.OCCUPIED_SPACES_REQUEST, getOccupiedSpaces, SpacesUseApi),
    latest(SpacesUseTypes.USED_SPACES_REQUEST, getUsedSpaces, SpacesUseApi),
    latest(SpacesUseTypes.SPACES_WIDGET_REQUEST, getSpacesWidget, SpacesUseApi),
    latest(SpacesUseTypes.TYPES_SPACE_REQUEST, getTypesSpace, SpacesUseApi),
    latest(SpacesUseTypes.SPACES_OCCUPANCY_REQUEST, getSpacesOccupancy, SpacesUseApi),
    latest(SpacesUseTypes.SPACES_REQUEST, getSpaces, SpacesUseApi),
    latest(SpacesUseTypes.SPACE_DETAIL_REQUEST, getSpaceDetail, SpacesUseApi),
    every(SpacesUseTypes.SELECT_SPACE_REQUEST, selectSpace, SpacesUseApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/SpacesUseScreen'), 'SpacesUseScreen'),
    [select]: lazyScreen(() => import('./screens/SpacesSelectScreen'), 'SpacesSelectScreen'),
    [types]: lazyScreen(() => import('./screens/SpaceTypesScreen'), 'SpaceTypesScreen'),
    [detail]: lazyScreen(() => import('./screens/SpacesDetailScreen'), 'SpacesDetailScreen'),
  },
  widgets: { spacesUse: lazyWidget(() => import('./widgets/SpacesUse'), 'SpacesUse') },
};
