/*
 * Ties the study rooms together for the app: the slice, a workflow for each of the three requests,
 * and the screen, which is loaded by a dynamic import.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { StudyRoomApi } from './StudyRoomApi';
import { StudyRoomTypes, studyRoomSlice } from './studyRoomSlice';
import { addFavoriteStudyRoom, getFullLibraries, getStudyRoom } from './studyRoomWorkflows';

export const studyRooms: Feature = {
  slices: [studyRoomSlice],
  bindings: [
    latest(StudyRoomTypes.STUDY_ROOM_REQUEST, getStudyRoom, StudyRoomApi),
    latest(StudyRoomTypes.ADD_FAVORITE_STUDY_ROOM_REQUEST, addFavoriteStudyRoom, StudyRoomApi),
    latest(StudyRoomTypes.FULL_LIBRARIES_REQUEST, getFullLibraries, StudyRoomApi),
  ],
  routes: {
    [ScreenCodes.services.studyRoom]: lazyScreen(() => import('./screens/StudyRoomScreen'), 'StudyRoomScreen'),
  },
};
