/*
 * Plays the student's side of the mentoring service: the programmes, the tutors that each has had
 * and the observations that a tutor has published. Everything is fixed at load and only read
 * afterwards. A programme code leads to its tutorships, and that code together with a tutor's key
 * leads to the observations. The totals are counted from those same observations, so they agree
 * with the list that opens from them.
 */
import type { TutorObservation } from '../../App/features/shared/tutoring/tutoring';
import type { TutorProgram, Tutorship } from '../../App/features/tutors/TutorsApi';
import type { Area } from '../area';
import { day, text } from '../content';

/**
 * All dates share one time of day, so two equal offsets give the same moment. The handover from
 * one tutor to the next relies on this.
 */
const date = (fromToday: number) => day(fromToday, '09:30').format('YYYY-MM-DD HH:mm');

const CENTRE = text('Facultad de Ciencias', 'Faculty of Science', 'Facultat de Ciències');
const BIOLOGY = text('Departamento de Biología', 'Department of Biology', 'Departament de Biologia');
const SEAS = text(
  'Departamento de Ciencias del Mar',
  'Department of Marine Sciences',
  'Departament de Ciències del Mar',
);

/**
 * The result is spread into both programmes and tutorships, so the current tutor of M1 has the
 * same details in either list.
 */
const tutor = (key: string, nombre: string, apellido1: string, apellido2: string | null) => ({
  idgriu_tutor: key,
  nombre_tutor: nombre,
  apellido1_tutor: apellido1,
  apellido2_tutor: apellido2,
  email: `tutor${key}@montealba.example`,
  telefono_tutor: '000 000 000',
});

// The last digit of a key says whether there is a photo.
const ELENA = tutor('1004', 'Elena', 'Ríos', 'Marín');
const BRUNO = tutor('1058', 'Bruno', 'Vega', null);
const MARINA = tutor('1020', 'Marina', 'Soto', 'Quintanilla de la Ribera');
/**
 * Has a past tutorship but no observations, so the total for this tutor is 0.
 */
const IVAN = tutor('1049', 'Iván', 'Prats', 'Coll');

/**
 * The key is the programme, a slash and the tutor's key. countOf and the last handler build it in
 * the same way, so a change of format has to reach all three. The numbers run on across the keys
 * and don't start again for each tutor.
 */
const OBSERVATIONS: Record<string, TutorObservation[]> = {
  'M1/1004': [
    {
      codnum: 1,
      fecha_modificacion: date(-6),
      asunto_observacion: text('Reunión de noviembre', 'Meeting in November', 'Reunió de novembre'),
      observacion: text(
        'Has organizado bien las prácticas. Antes de Navidad conviene repasar Bioestadística: tráeme dos ejercicios a la próxima reunión y los vemos con calma.',
        'You have planned your lab work well. Go over Biostatistics before Christmas: bring two exercises to our next meeting and we will take our time over them.',
        'Has organitzat bé les pràctiques. Abans de Nadal convé repassar Bioestadística: porta dos exercicis a la propera reunió i els mirem amb calma.',
      ),
      observacion_publica: 'S',
    },
    {
      codnum: 2,
      fecha_modificacion: date(-75),
      asunto_observacion: text('Primera reunión', 'First meeting', 'Primera reunió'),
      observacion: text(
        'Le interesa la ecología marina.',
        'Interested in marine ecology.',
        "Li interessa l'ecologia marina.",
      ),
      observacion_publica: 'S',
    },
  ],
  'M2/1020': [
    {
      codnum: 3,
      fecha_modificacion: date(-400),
      asunto_observacion: text(
        'Despedida y consejos para el trabajo de fin de grado',
        'Farewell, and advice for the final project',
        'Comiat i consells per al treball de fi de grau',
      ),
      observacion: text(
        'Elige un tema del que puedas tomar muestras cerca de casa.',
        'Choose a topic that lets you take samples close to home.',
        'Tria un tema del qual puguis prendre mostres a prop de casa.',
      ),
      observacion_publica: 'S',
    },
  ],
};

/**
 * The tutorships of M1 follow on without a gap: one ends at -440, where the next begins, and that
 * one ends at -80, where the current one begins. They aren't listed by date. The current one is
 * the one without an end.
 */
const HISTORIC: Record<string, Tutorship[]> = {
  M1: [
    { ...IVAN, estado_tutoria: 'P', fecha_inicio: date(-800), fecha_fin: date(-440) },
    { ...ELENA, estado_tutoria: 'A', fecha_inicio: date(-80) },
    { ...BRUNO, estado_tutoria: 'C', fecha_inicio: date(-440), fecha_fin: date(-80) },
  ],
  M2: [{ ...MARINA, estado_tutoria: 'P', fecha_inicio: date(-800), fecha_fin: date(-395) }],
};

/**
 * A tutor without an entry counts as 0. For M1 the current tutor gives 2 and both earlier ones
 * give 0.
 */
const countOf = (program: string, { idgriu_tutor }: Tutorship) =>
  OBSERVATIONS[`${program}/${idgriu_tutor}`]?.length ?? 0;

/**
 * The start of M1 has to match the open tutorship in HISTORIC, here -80 in both. M2 carries no
 * tutor, although its history holds a tutorship that ended at -395. The total is computed while
 * this list is built, so the observations must be declared above it.
 */
const PROGRAMS: TutorProgram[] = [
  {
    ...ELENA,
    codigo_programa: 'M1',
    nombre_programa_lv: text('Acompañamiento académico', 'Academic support', 'Acompanyament acadèmic'),
    nombre_centro_lv: CENTRE,
    nombre_departamento_lv: BIOLOGY,
    fecha_inicio: date(-80),
    total_obs_publi_tutor: countOf('M1', ELENA),
  },
  {
    codigo_programa: 'M2',
    nombre_programa_lv: text('Iniciación a la investigación', 'First steps in research', 'Iniciació a la recerca'),
  },
  {
    codigo_programa: 'M3',
    nombre_programa_lv: text(
      'Orientación profesional para estudiantes de los últimos cursos',
      'Career guidance for students in their final years',
      'Orientació professional per a estudiants dels darrers cursos',
    ),
    nombre_tutor: '',
  },
  {
    ...BRUNO,
    codigo_programa: 'M4',
    nombre_programa_lv: text('Intercambio y movilidad', 'Exchange and mobility', 'Intercanvi i mobilitat'),
    nombre_centro_lv: CENTRE,
    fecha_inicio: date(-20),
  },
];

/** A student's tutors in four programmes: two have one, one has lost its tutor, and one never had any. */
export const tutors: Area = ({ get }) => {
  get('/ac1/mentoring/studentprograms', () => ({ items: PROGRAMS }));
  // A missing or unknown programme gives an empty list, which is what M3 and M4 get. The
  // department isn't stored with the tutorship but chosen here: one tutor belongs to Marine
  // Sciences and all others to Biology.
  get('/ac1/mentoring/studentprogramtutors', ({ query }) => ({
    items: (HISTORIC[query.program_code ?? ''] ?? []).map((tutorship) => ({
      ...tutorship,
      nombre_centro: CENTRE,
      nombre_departamento: tutorship.idgriu_tutor === MARINA.idgriu_tutor ? SEAS : BIOLOGY,
      total_obs_publi_tutor: countOf(query.program_code ?? '', tutorship),
    })),
  }));
  // Both parts of the key are needed. A tutor who wrote in M1 has nothing under M2, and a pair
  // without an entry gives an empty list.
  get('/ac1/mentoring/studentobservation', ({ query }) => ({
    items: OBSERVATIONS[`${query.program_code}/${query.teacher_code}`] ?? [],
  }));
};
