import { API } from '../../core/api/API';
import type { CmsContact } from '../shared/directory/CmsContact';
import { getContent } from '../shared/getContent';

export interface ReadingRoom {
  code: string;
  name?: string | null;
  city?: string | null;
  opened?: boolean | null;
  maxCapacity?: number | null;
  /** Below 0 when the counters at the doors are wrong. */
  currentCapacity?: number | null;
  /** 0.5 is half full; it can exceed 1. */
  percentageCapacity?: number | null;
}

export interface Library extends CmsContact {
  /** Its reading room has the same one. */
  code?: string | null;
}

const NUMBERS: readonly (keyof ReadingRoom)[] = ['maxCapacity', 'currentCapacity', 'percentageCapacity'];

export const StudyRoomApi = {
  getStudyRoom: () => API.get<ReadingRoom[]>('/general/library/readingrooms', { queryParams: {}, numbers: NUMBERS }),

  getFullLibraries: () => getContent<Library>('library/all'),
};
