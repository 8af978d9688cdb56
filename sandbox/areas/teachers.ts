/*
 * Answers one sandbox request: the subjects of a study programme in an academic year, with the
 * teachers of each. The lists are built once at load from the shared academic fixtures and are
 * never changed afterwards. A request picks a list by programme and year, narrows it by a
 * teacher's name and gets one page of the rest.
 */
import type { TaughtSubject } from '../../App/features/shared/academic/TeachersApi';
import type { Area } from '../area';
import { text } from '../content';
import { academicYear, BIOLOGY, CHEMISTRY, SUBJECTS, teacher } from './academic';

const PAGE_SIZE = 4;

const people = {
  elena: teacher('1004', 'Elena', 'Ríos', 'Marín'),
  marina: teacher('1020', 'Marina', 'Soto', null),
  julio: teacher('1028', 'Julio', 'Farré', 'Núñez'),
  // The photo service fails for this key.
  ines: teacher('1029', 'Inés', 'Valdemoro', 'de la Peña y Montesclaros'),
  // Left without an address, a number and a page.
  pere: { nombre: 'Pere', primer_apellido: 'Camps', segundo_apellido: null, idg_riu: '1036' },
};

/** The service gives the first name under the name of the whole. */
const taught = (subject: TaughtSubject, ...teachers: (keyof typeof people)[]): TaughtSubject => ({
  ...subject,
  profesores: teachers.map((key) => {
    const { nombre, ...person } = people[key];
    return { ...person, nombre_profesor: nombre };
  }),
});

const { genetics, ecology, microbiology, statistics, plants, conservation } = SUBJECTS;

/**
 * Each key is a programme code, a space and an academic year. The handler builds the same string
 * from the query, so both must keep this format.
 */
const LISTS: Record<string, TaughtSubject[]> = {
  [`${BIOLOGY.codigo_programa} ${academicYear()}`]: [
    taught(statistics, 'ines'),
    taught(conservation, 'marina', 'pere'),
    taught(ecology, 'marina'),
    taught(plants, 'julio'),
    taught(genetics, 'elena', 'marina'),
    // Nobody has been named yet.
    { ...microbiology, profesores: null },
  ],
  [`${BIOLOGY.codigo_programa} ${academicYear(-1)}`]: [taught(ecology, 'elena', 'ines')],
  [`${CHEMISTRY.codigo_programa} ${academicYear(-4)}`]: [
    taught(
      { identificador_asignatura: '26002', nombre_asignatura: text('Química general', 'Chemistry', 'Química general') },
      ...(['julio', 'pere'] as const),
    ),
  ],
};

export const teachers: Area = ({ get }) => {
  get('/ac1/teaching/teachersprogram', ({ query }) => {
    const list = LISTS[`${query.program_code} ${query.academic_period}`] ?? [];
    const sought = (query.teacher_name ?? '').toLowerCase();
    // A subject without teachers stays in the plain list but drops out of a search, because null
    // gives undefined here. The second surname isn't searched.
    const found = list.filter(({ profesores }) =>
      sought
        ? profesores?.some((person) =>
            `${person.nombre_profesor} ${person.primer_apellido}`.toLowerCase().includes(sought),
          )
        : true,
    );
    const from = Number(query.page ?? 0) * PAGE_SIZE;
    // Pages count from zero: six subjects give four on page 0 with hasMore true, since 6 > 4, and
    // two on page 1 with hasMore false, since 6 < 8.
    return { items: found.slice(from, from + PAGE_SIZE), hasMore: found.length > from + PAGE_SIZE };
  });
};
