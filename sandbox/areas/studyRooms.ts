/*
 * Lists the reading rooms with how full they are, and remembers how often it was asked, so that
 * rooms in use fill up by one person per request.
 */
import type { ReadingRoom } from '../../App/features/studyRooms/StudyRoomApi';
import type { Area } from '../area';

type Row = [code: string, name: string, city: string, places: number, taken: number, more?: Partial<ReadingRoom>];

/** Each named like its library, if it belongs to one. */
const ROOMS: Row[] = [
  ['BC', 'Sala Central', 'Montealba', 320, 118],
  ['BL', 'Sala de Letras', 'Montealba', 60, 56],
  ['MOL', 'Sala del Molino, abierta toda la noche en época de exámenes', 'Montealba', 24, 26],
  ['BS', 'Sala de la Salud', 'Ribera Baja', 80, 0, { opened: false }],
  // Its counter has lost somebody.
  ['BM', 'Sala del Faro', 'Puerto Claro', 20, -3],
  ['NEW', 'Sala en obras', '', 10, 0],
];

export const studyRooms: Area = ({ get }) => {
  let entered = 0;
  get('/general/library/readingrooms', () => {
    const rooms = ROOMS.map(([code, name, city, places, taken, more]): ReadingRoom => {
      // Only rooms with somebody in them grow: 56 is followed by 57, while 0 and -3 stay as they
      // are.
      const currentCapacity = taken > 0 ? taken + entered : taken;
      // A negative count is taken as 0 here, though currentCapacity still shows it. An overfull
      // room goes above 1: 26 of 24 gives about 1.08.
      const percentageCapacity = Math.max(currentCapacity, 0) / places;
      return { code, name, city, opened: true, maxCapacity: places, currentCapacity, percentageCapacity, ...more };
    });
    // Somebody comes in between two looks.
    entered += 1;
    return rooms;
  });
};
