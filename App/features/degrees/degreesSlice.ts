/*
 * Keeps the results of three requests side by side: the full list, the list of the home screen and
 * the picture of one certificate. Each has its own loading and error flags, so one can fail
 * without changing what the others show. The first group of functions builds the action payloads,
 * and the second returns just the fields that an action changes.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { TagItem } from '../../ui/chips/tagItem';
import type { DegreeRecord } from './DegreesApi';

export interface DegreesState {
  /** The newest first; null until they have come, as those of the home screen. */
  degrees: DegreeRecord[] | null;
  /** A chip for each type of document. While there are none, the screen asks for its list. */
  degreeTypes: TagItem<string>[] | null;
  /** A PNG picture in base64, and the degree that it certifies. */
  titleImage: string | null;
  /**
   * Set by the request, so that a screen can tell whether titleImage belongs to the degree it
   * shows.
   */
  titleId: DegreeRecord['id'] | null;
  widgetDegrees: DegreeRecord[] | null;
  loading: boolean;
  loadingWidget: boolean;
  loadingDetail: boolean;
  isServiceError: boolean;
  isWidgetServiceError: boolean;
  isImageServiceError: boolean;
}

/**
 * Adds the slice to the type of the whole store; the key has to match the name given to
 * defineSlice.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    degrees: DegreesState;
  }
}

const INITIAL_STATE: DegreesState = {
  degrees: null,
  degreeTypes: null,
  titleImage: null,
  titleId: null,
  widgetDegrees: null,
  loading: false,
  loadingWidget: false,
  loadingDetail: false,
  isServiceError: false,
  isWidgetServiceError: false,
  isImageServiceError: false,
};

export const degreesSlice = defineSlice(
  'degrees',
  INITIAL_STATE,
  {
    degreesRequest: () => ({}),
    // Null types make the screen ask again at its next focus, whereas an empty array counts as an
    // answer.
    degreesSuccess: (degrees: DegreeRecord[], degreeTypes: TagItem<string>[] | null) => ({ degrees, degreeTypes }),
    degreesFailure: (error: string) => ({ error }),
    titleImageRequest: (id: DegreeRecord['id']) => ({ id }),
    titleImageSuccess: (titleImage: string | null) => ({ titleImage }),
    titleImageFailure: (error: string) => ({ error }),
    widgetDegreesRequest: () => ({}),
    widgetDegreesSuccess: (degrees: DegreeRecord[]) => ({ degrees }),
    widgetDegreesFailure: (error: string) => ({ error }),
  },
  {
    // The old list stays in place while a new one is loading.
    degreesRequest: () => ({ loading: true, isServiceError: false }),
    degreesSuccess: (_state, { degrees, degreeTypes }) => ({ degrees, degreeTypes, loading: false }),
    degreesFailure: () => ({ degrees: null, loading: false, isServiceError: true }),
    // The old picture goes in the same step in which the new id is set, so the two cannot be
    // mismatched. The success action carries no id: its picture is taken to belong to the latest
    // request.
    titleImageRequest: (_state, { id }) => ({
      titleImage: null,
      titleId: id,
      loadingDetail: true,
      isImageServiceError: false,
    }),
    titleImageSuccess: (_state, { titleImage }) => ({ titleImage, loadingDetail: false }),
    titleImageFailure: () => ({ loadingDetail: false, isImageServiceError: true }),
    widgetDegreesRequest: () => ({ loadingWidget: true, isWidgetServiceError: false }),
    widgetDegreesSuccess: (_state, { degrees }) => ({ widgetDegrees: degrees, loadingWidget: false }),
    widgetDegreesFailure: () => ({ widgetDegrees: null, loadingWidget: false, isWidgetServiceError: true }),
  },
);

export const { Types: DegreesTypes, Actions: DegreesActions } = degreesSlice;
export default DegreesActions;
