import type { ClassroomMapRecord } from '../../App/features/shared/places';
import type { Area } from '../area';
import { text } from '../content';

interface Building {
  id: string;
  name: string;
  campus: string;
}

/** Where classes, exams and bookings take place. */
export const BUILDINGS = {
  sciences: {
    id: '12',
    name: text('Facultad de Ciencias', 'Faculty of Sciences', 'Facultat de Ciències'),
    campus: 'Campus Cerro Alto',
  },
  laboratories: {
    id: '7',
    name: text('Edificio de laboratorios', 'Laboratory building', 'Edifici de laboratoris'),
    campus: 'Campus Cerro Alto',
  },
  /** The map doesn't show it. */
  annex: { id: '31', name: text('Aulario anexo', 'Lecture annex', 'Aulari annex'), campus: 'Campus Ribera' },
} satisfies Record<string, Building>;

const ON_THE_MAP: ClassroomMapRecord[] = [
  { field_id: BUILDINGS.sciences.id, entity_father: 'installation', entity_father_id: '601' },
  // Some answers have numbers where others have texts.
  { field_id: Number(BUILDINGS.laboratories.id), entity_father: 'installation', entity_father_id: '602' },
];

export const places: Area = ({ get }) => {
  get('/cms/classroom/', () => []);
  get('/cms/classroom/:ids', ({ params }) => {
    const ids = (params.ids ?? '').split('+');
    return ON_THE_MAP.filter(({ field_id }) => ids.includes(String(field_id)));
  });
};
