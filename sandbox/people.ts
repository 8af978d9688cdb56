/*
 * Builds the accounts of the sandbox and answers who belongs to a username, an identifier or a
 * host token. Rows of named members and the table of shared visitor accounts are both turned into
 * full Person records, which createPeople joins into one array. The array it returns as `all` is
 * the same one that `add` extends and the finders search, so an added person is found at once.
 * Each call of createPeople builds new records, with new tokens for the visitors.
 */
import { randomUUID } from 'node:crypto';
import { picture } from './content';

export interface Person {
  id: string;
  /** What is typed at the sign-in; a Dokaro account's is its e-mail address. */
  username: string;
  password: string;
  name: string;
  familyName: string;
  /** What the person is at the university. */
  about: string;
  email: string;
  roles: string[];
  /** Identifiers in the student records, the Dokaro service and the identity card. */
  idgriu?: string;
  iddk?: string;
  idndi?: string;
  /** The version of the terms that the person accepted. */
  acceptedTerms?: string;
  /** With it a host app signs the person in. */
  hostToken: string;
  photo: string;
}

export const TERMS_VERSION = '3';
export const PASSWORD = 'Montealba-10';
/** The password of the accounts that visitors share. */
export const VISITORS_PASSWORD = 'Visitantes-10';

const STAFF = ['EMPL_PAY', 'EMPL_WH', 'EMPL_SH', 'EMPL_PASS', 'EMPL_CV', 'EMPL_AC', 'EMPL_TRAIN'];

/**
 * A compact account: member derives the remaining fields, and `more` replaces or adds whatever
 * differs.
 */
type Row = [username: string, name: string, familyName: string, about: string, roles: string[], more?: Partial<Person>];

/**
 * The place in this list decides the id: the first row gets 1001, the ninth 1009. New rows belong
 * at the end, since one in the middle would renumber those after it.
 */
const MEMBERS: Row[] = [
  ['laia.serra', 'laia', 'serra pons', 'student', ['STUDENT', 'LOGIN_INSTI']],
  [
    'pau.nuevo',
    'pau',
    'nuevo gil',
    'new student, has not accepted the terms',
    ['STUDENT'],
    { acceptedTerms: undefined },
  ],
  [
    'marc.vidal',
    'marc',
    'vidal roca',
    'graduate with a degree account',
    ['GRADUATE', 'ALUMNI', 'DOKARO_TITLE'],
    { iddk: '7002' },
  ],
  ['elena.rios', 'elena', 'ríos marín', 'teacher', ['TEACHER', 'LOGIN_INSTI', ...STAFF]],
  ['nil.costa', 'nil', 'costa ferrer', 'candidate', ['CANDIDATE']],
  ['tomas.herrero', 'tomás', 'herrero luna', 'administrative staff', ['LOGIN_INSTI', 'ECON', ...STAFF]],
  ['irene.campos', 'irene', 'campos vega', 'academic manager', ['ACAD_PASS', 'LOGIN_INSTI', ...STAFF]],
  ['oscar.prado', 'óscar', 'prado sanz', 'economic manager', ['ECON_PASS', 'GOV', 'ECON', 'LOGIN_INSTI', ...STAFF]],
  ['nuria.bosch', 'núria', 'bosch mir', 'lead researcher', ['LEAD_RES', 'RES', 'TEACHER', 'LOGIN_INSTI', ...STAFF]],
  ['hugo.leal', 'hugo', 'leal mora', 'researcher', ['RES', 'LOGIN_INSTI']],
  [
    'clara.soler@correo.example',
    'clara',
    'soler rey',
    'degree-account holder (Dokaro sign-in)',
    ['DOKARO_TITLE'],
    { iddk: '7001', email: 'clara.soler@correo.example' },
  ],
  [
    'mantenimiento',
    'equipo',
    'de mantenimiento',
    'maintenance, sees every feature',
    ['QUMO_MAINTENANCE_1', 'LOGIN_INSTI'],
  ],
  ['joana.mas', 'joana', 'mas riera', 'student who also teaches', ['STUDENT', 'TEACHER', 'LOGIN_INSTI', 'EMPL_CV']],
];

/** The accounts that the public profiles share; the app knows their password from its configuration. */
export const VISITORS = {
  guests: 'GUESTS',
  aspirants: 'ASPIRANTS',
  over50: 'OVER50',
  alumni: 'ALUMNI',
  community: 'COMMUNITY',
};

/**
 * A complete Person with every required field empty, which visitor uses as its base.
 */
export const NOBODY: Person = {
  id: '',
  username: '',
  password: '',
  name: '',
  familyName: '',
  about: '',
  email: '',
  roles: [],
  hostToken: '',
  photo: '',
};

/**
 * `more` is spread last so that it wins over the derived values. An explicit `acceptedTerms:
 * undefined` thus removes the accepted version, and an `email` replaces the one built from the
 * username.
 */
function member([username, name, familyName, about, roles, more]: Row, position: number): Person {
  const id = String(1001 + position);
  return {
    id,
    username,
    password: PASSWORD,
    name,
    familyName,
    about,
    email: `${username}@montealba.example`,
    roles,
    idgriu: id,
    idndi: `0000${id}X`,
    acceptedTerms: TERMS_VERSION,
    hostToken: `host-token-${username}`,
    photo: picture('person', `${name} ${familyName}`),
    ...more,
  };
}

/**
 * The token is random here, unlike a member's, which can be worked out from the username.
 */
const visitor = ([username, role]: [string, string]): Person => ({
  ...NOBODY,
  id: username,
  username,
  password: VISITORS_PASSWORD,
  name: 'visitante',
  about: 'shared account of a public profile',
  email: `${username}@montealba.example`,
  roles: [role],
  hostToken: randomUUID(),
});

export function createPeople() {
  const people = [...MEMBERS.map(member), ...Object.entries(VISITORS).map(visitor)];
  return {
    all: people,
    // Nothing checks for duplicates; the finders return the earliest match.
    add: (person: Person) => people.push(person),
    // Only the argument is lowered, so stored usernames have to be in lower case.
    find: (username: string) => people.find((person) => person.username === username.toLowerCase()),
    // Without the check for an empty value, looking up undefined would match the first person who
    // lacks that identifier.
    findBy: (key: 'id' | 'idgriu' | 'iddk' | 'email' | 'hostToken', value: string | undefined) =>
      value ? people.find((person) => person[key] === value) : undefined,
  };
}
export type People = ReturnType<typeof createPeople>;
