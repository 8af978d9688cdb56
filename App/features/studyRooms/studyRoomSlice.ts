/*
 * Stores the reading rooms, the code of the favourite one and the libraries. A success for the
 * rooms fills rooms and favourite together, while a change of favourite touches that field alone.
 * The libraries come from storedList, whose state, creators and handlers are spread in.
 */
import { defineSlice } from '../../core/store/defineSlice';
import { type StoredList, storedList } from '../shared/lists/storedList';
import type { Library, ReadingRoom } from './StudyRoomApi';

interface StudyRoomState {
  studyRoom: ReadingRoom[] | null;
  /** The code of the favourite room. */
  favorite: string | null;
  loading: boolean;
  isServiceError: boolean;
  /** The libraries of every campus, which the rooms belong to. */
  fullLibraries: StoredList<Library>;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    studyRoom: StudyRoomState;
  }
}

const libraries = storedList<Library>()('fullLibraries', 'fullLibraries', () => ({}));

export const studyRoomSlice = defineSlice(
  'studyRoom',
  { studyRoom: null, favorite: null, loading: false, isServiceError: false, ...libraries.INITIAL_STATE },
  {
    studyRoomRequest: () => ({}),
    studyRoomSuccess: (studyRoom: ReadingRoom[], favorite: string | null) => ({ studyRoom, favorite }),
    studyRoomFailure: (error: string) => ({ error }),
    // Carries the whole room, while the success below carries a code or null. No handler takes
    // this request, so the heart changes once the workflow has answered.
    addFavoriteStudyRoomRequest: (favorite: ReadingRoom) => ({ favorite }),
    addFavoriteStudyRoomSuccess: (favorite: string | null) => ({ favorite }),
    ...libraries.creators,
  },
  {
    // The rooms received before stay in the store while new ones load.
    studyRoomRequest: () => ({ loading: true, isServiceError: false }),
    studyRoomSuccess: (_state, { studyRoom, favorite }) => ({ studyRoom, favorite, loading: false }),
    // Places that were free a while ago help nobody.
    studyRoomFailure: () => ({ studyRoom: null, loading: false, isServiceError: true }),
    addFavoriteStudyRoomSuccess: (_state, { favorite }) => ({ favorite }),
    ...libraries.handlers,
  },
);

export const { Types: StudyRoomTypes, Actions: StudyRoomActions } = studyRoomSlice;
