import { mayBeStored } from '../../core/store/changes';
import { defineSlice } from '../../core/store/defineSlice';
import { type ChangeCount, countChange } from '../shared/changeCount';
import { type StoredList, storedList } from '../shared/lists/storedList';
import { workplaceAnswers } from '../shared/rrhh/workplaceAnswers';
import type { SpaceListItem, SpaceRecord, SpaceStatusCount, SpacesQuestion, SpaceType } from './SpacesUseApi';

export interface SpacesUseState extends ChangeCount {
  /** Where the person is. */
  occupiedSpaces: StoredList<SpaceListItem>;
  usedSpaces: StoredList<SpaceListItem>;
  /** The home widget's: the occupied ones, then the most used ones. */
  widgetSpaces: StoredList<SpaceListItem>;
  /** How many workplaces there are in each status. */
  spacesOccupancy: StoredList<SpaceStatusCount>;
  typesSpace: StoredList<SpaceType>;
  /** Those of one status. */
  spaces: StoredList<SpaceListItem>;
  spaceDetail: SpaceRecord | null;
  /** The code or name by which it was asked for. */
  detailOf: string | null;
  loadingDetail: boolean;
  isDetailServiceError: boolean;
  /** How many times that failed. Somebody else may have been faster, or its answer was lost. */
  failureCount: number;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    spacesUse: SpacesUseState;
  }
}

const occupied = storedList<SpaceListItem>()('occupiedSpaces', 'occupiedSpaces', (page = 0) => ({ page }));
const used = storedList<SpaceListItem>()('usedSpaces', 'usedSpaces', (page = 0) => ({ page }));
const widget = storedList<SpaceListItem>()('widgetSpaces', 'spacesWidget', () => ({}));
const occupancy = storedList<SpaceStatusCount>()('spacesOccupancy', 'spacesOccupancy', () => ({}));
const types = storedList<SpaceType>()('typesSpace', 'typesSpace', () => ({}));
const spaces = storedList<SpaceListItem>()('spaces', 'spaces', (question: SpacesQuestion, page = 0) => ({
  question,
  page,
}));

const changed = (state: SpacesUseState) => ({
  ...countChange(state),
  // The widget's old cards would invite to take the same place once more.
  widgetSpaces: { ...state.widgetSpaces, newPage: null },
});

export const spacesUseSlice = defineSlice(
  'spacesUse',
  {
    ...occupied.INITIAL_STATE,
    ...used.INITIAL_STATE,
    ...widget.INITIAL_STATE,
    ...occupancy.INITIAL_STATE,
    ...types.INITIAL_STATE,
    ...spaces.INITIAL_STATE,
    spaceDetail: null,
    detailOf: null,
    loadingDetail: false,
    isDetailServiceError: false,
    changeCount: 0,
    failureCount: 0,
  },
  {
    ...occupied.creators,
    ...used.creators,
    ...widget.creators,
    ...occupancy.creators,
    ...types.creators,
    ...spaces.creators,
    spaceDetailRequest: (spaceId: string) => ({ spaceId }),
    /** Nothing when the back end knows no such workplace. */
    spaceDetailSuccess: (spaceDetail: SpaceRecord | null) => ({ spaceDetail }),
    spaceDetailFailure: (error: string) => ({ error }),
    // Whoever acts on a workplace is told the outcome, which isn't kept.
    selectSpaceRequest: (spaceId: SpaceRecord['codigo_espacio'], spaceAction: string) => ({
      spaceId,
      spaceAction,
      isClocking: spaceAction.endsWith('+FICHAR'),
    }),
    ...workplaceAnswers,
  },
  {
    ...occupied.handlers,
    ...used.handlers,
    ...widget.handlers,
    ...occupancy.handlers,
    ...types.handlers,
    ...spaces.handlers,
    spaceDetailRequest: (_state, { spaceId }) => ({
      spaceDetail: null,
      detailOf: spaceId,
      loadingDetail: true,
      isDetailServiceError: false,
    }),
    spaceDetailSuccess: (_state, { spaceDetail }) => ({ spaceDetail, loadingDetail: false }),
    spaceDetailFailure: () => ({ loadingDetail: false, isDetailServiceError: true }),
    selectSpaceSuccess: changed,
    selectSpaceFailure: (state, answer) => ({
      failureCount: state.failureCount + 1,
      // What is known of the workplace may no longer be true.
      ...(mayBeStored(answer) && { ...changed(state), spaceDetail: null }),
    }),
  },
);

export const { Types: SpacesUseTypes, Actions: SpacesUseActions } = spacesUseSlice;
export default SpacesUseActions;
