/*
 * Answers the three requests of the study room slice: load the rooms, switch the favourite, load
 * the libraries. The favourite lives in DevicePreferences and is read anew for the first two, so
 * the stored record decides and not the slice.
 */
import { call } from 'typed-redux-saga';
import { infoLog, serviceErrorLog } from '../../core/logs';
import { DevicePreferences } from '../../platform/preferences';
import { answerWith, fetchList, readList } from '../shared/answerWith';
import type { ReadingRoom, StudyRoomApi } from './StudyRoomApi';
import { StudyRoomActions } from './studyRoomSlice';

type Api = typeof StudyRoomApi;

/** Holds the whole record of the room, of which only the code stays true. */
const FAVORITE = 'favorite_study_room';

/**
 * A missing entry is parsed as the text 'null' and gives no favourite. Text that cannot be parsed
 * is logged and gives null too, so a broken preference does not stop the rooms from loading.
 */
async function readFavorite(): Promise<string | null> {
  try {
    const room: Partial<ReadingRoom> | null = JSON.parse((await DevicePreferences.getItem(FAVORITE)) ?? 'null');
    return room?.code ?? null;
  } catch (error) {
    serviceErrorLog(error);
    return null;
  }
}

export const getStudyRoom = (api: Api) =>
  answerWith(StudyRoomActions.studyRoomFailure, function* () {
    const { data } = yield* call(api.getStudyRoom);
    const rooms = readList(data, 'Wrong data received after study room  api call');
    infoLog('Sala de estudios OK');
    return StudyRoomActions.studyRoomSuccess(rooms, yield* call(readFavorite));
  });

/** The favourite room is none any more when it is chosen again. */
export const addFavoriteStudyRoom = (
  _api: Api,
  { favorite }: ReturnType<typeof StudyRoomActions.addFavoriteStudyRoomRequest>,
) =>
  answerWith(StudyRoomActions.studyRoomFailure, function* () {
    // With N stored, choosing N clears the entry and choosing S replaces it, as there is one
    // entry. The state follows after the preference is written.
    const isChosen = (yield* call(readFavorite)) !== favorite.code;
    yield* call(DevicePreferences.setItem, FAVORITE, isChosen ? JSON.stringify(favorite) : null);
    return StudyRoomActions.addFavoriteStudyRoomSuccess(isChosen ? favorite.code : null);
  });

export const getFullLibraries = (api: Api) =>
  fetchList(api.getFullLibraries, {
    success: StudyRoomActions.fullLibrariesSuccess,
    failure: StudyRoomActions.fullLibrariesFailure,
    wrongData: 'Wrong data received after full libraries api call',
  });
