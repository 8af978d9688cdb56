import type { ReadingRoom } from './StudyRoomApi';

const contains = (text: string | null | undefined, part: string) =>
  !!text && text.toLowerCase().includes(part.toLowerCase());

/** The rooms whose name and city hold these texts. One without a name or a city is never among them. */
export const filterData = (rooms: readonly ReadingRoom[], name: string, city: string) =>
  rooms.filter((room) => contains(room.name, name) && contains(room.city, city));

export const orderDataByFavorite = (rooms: readonly ReadingRoom[], favorite: string | null) => [
  ...rooms.filter(({ code }) => code === favorite),
  ...rooms.filter(({ code }) => code !== favorite),
];

export const takenPlaces = ({ currentCapacity }: ReadingRoom) => Math.max(currentCapacity ?? 0, 0);

/** Null when the room came without its numbers. */
export const freePlaces = (room: ReadingRoom): number | null =>
  typeof room.maxCapacity === 'number' && typeof room.currentCapacity === 'number'
    ? Math.max(room.maxCapacity - takenPlaces(room), 0)
    : null;
