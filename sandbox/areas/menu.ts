/*
 * Builds the menu of the sandbox app and the content of its own pages. The table of sections is
 * flattened into one list of screens when the module loads, and two more lists hold the separate
 * pages and the links of a group. The main menu route joins them on request, where only the campus
 * decides what is left out. The lists refer to each other by plain strings: `section` to the
 * `value` of a section, `parent_id` to the `nid` of a page, and `own_content_id` to a key of
 * `OWN_CONTENT`, which the second route reads. The types don't tie these strings together, so both
 * ends have to change at once.
 */
import type { IconName } from '../../App/Assets/images';
import type { MenuReply, MenuReplyItem, OwnContentReplyItem } from '../../App/core/menu/MenuApi';
import type { Area } from '../area';
import { file, page, picture, text } from '../content';

/**
 * The form in which the table is written, not the one that is sent: the route copies the other
 * fields into `areas`, while `screens` goes out separately as part of `services`.
 */
interface MenuSection {
  /**
   * The key that joins a section to its entries. Screens get it as `section` when they are
   * flattened, but `pages` repeats it by hand, so a new number here has to be carried over there.
   */
  value: string;
  /**
   * Sent as it stands, while `name` holds the wording in the three languages.
   */
  label: string;
  name: string;
  /**
   * Its three fields are spread straight into the area in the reply, next to `name`, which is why
   * they carry the `link_` prefix of their own. A section without a link simply lacks them, as
   * spreading undefined adds nothing.
   */
  link?: { link_enlace: string; link_name: string; link_icon: string };
  /** What opens an app screen: its code, icon and title; the important ones first. */
  screens: [key: string, icon: IconName, es: string, en: string, ca: string, mark?: 'first'][];
}

/**
 * The order counts: areas go out in the order of the sections, and screens in the order of their
 * rows, one section after the other. The code doesn't sort by the 'first' mark, so the important
 * screens have to be written at the top of their section by hand. The three wordings of a row
 * stand in the order that `text` takes them, Spanish, English, Catalan, and since they are all
 * strings the compiler won't notice a swap. The icon, in contrast, is checked against `IconName`.
 */
const SECTIONS: MenuSection[] = [
  {
    value: '1',
    label: 'UNIVERSITY',
    name: text('La universidad', 'The university', 'La universitat'),
    screens: [
      ['NEWS', 'fileText', 'Noticias', 'News', 'Notícies', 'first'],
      ['EVENTS', 'calendar', 'Eventos', 'Events', 'Esdeveniments', 'first'],
      ['CALENDAR', 'addCalendar', 'Calendario académico', 'Academic calendar', 'Calendari acadèmic'],
      ['ACADEMIC_OFFER', 'bookOpen', 'Oferta académica', 'Academic offer', 'Oferta acadèmica'],
      ['UNIVERSITY_CARD', 'universityCard', 'Tarjeta universitaria', 'University card', 'Targeta universitària'],
      ['SOCIAL', 'share', 'Redes sociales', 'Social networks', 'Xarxes socials'],
      ['LEGAL_NOTICE', 'fileText', 'Aviso legal', 'Legal notice', 'Avís legal'],
    ],
  },
  {
    value: '2',
    label: 'ACADEMIC',
    name: text('Académico', 'Academic', 'Acadèmic'),
    screens: [
      ['SCHEDULE', 'clock', 'Horario', 'Timetable', 'Horari', 'first'],
      ['MARKS', 'grade', 'Notas', 'Grades', 'Notes', 'first'],
      ['SUBJECTS', 'bookOpen', 'Asignaturas', 'Subjects', 'Assignatures', 'first'],
      ['SUBJECTS_TEACH', 'whiteboard', 'Mis asignaturas', 'My subjects', 'Les meves assignatures', 'first'],
      ['ATTENDANCE_ST', 'asistencia', 'Asistencia', 'Attendance', 'Assistència'],
      ['ATTENDANCE_TC', 'asistencia', 'Control de asistencia', 'Attendance control', "Control d'assistència"],
      ['ASSIST_CONTROL', 'check', 'Pasar lista', 'Roll call', 'Passar llista'],
      ['STUDENTS', 'users', 'Estudiantes', 'Students', 'Estudiants'],
      ['TUTORED_STUDENTS', 'users', 'Estudiantes tutorizados', 'Tutored students', 'Estudiants tutoritzats'],
      ['TEACHERS', 'whiteboard', 'Profesores', 'Teachers', 'Professors'],
      ['TUTORS', 'user', 'Tutores', 'Tutors', 'Tutors'],
      ['DATE_EXAMS', 'calendar', 'Exámenes', 'Exams', 'Exàmens'],
      ['ENROLLMENT', 'edit', 'Matrícula', 'Enrolment', 'Matrícula'],
      ['SCHEDULES', 'list', 'Horarios de los planes', 'Timetables of the plans', 'Horaris dels plans'],
      ['CATALOG_TYPES', 'layers', 'Catálogo de asignaturas', 'Subjects catalogue', "Catàleg d'assignatures"],
      ['MOBILITY', 'flag', 'Movilidad', 'Mobility', 'Mobilitat'],
      ['JOB', 'briefcase', 'Ofertas de empleo', 'Job offers', 'Ofertes de feina'],
      ['EVALUATION', 'teacherEvaluation', 'Evaluación docente', 'Teaching evaluation', 'Avaluació docent'],
      ['POLLS', 'clipboard', 'Encuestas', 'Surveys', 'Enquestes'],
      ['CERTIFICATES', 'fileCheck', 'Certificados', 'Certificates', 'Certificats'],
      ['RECEIPTS', 'price', 'Recibos', 'Receipts', 'Rebuts'],
      ['DEGREES', 'titulo', 'Títulos', 'Degrees', 'Títols'],
      ['ACCESS_MARKS', 'postgrade', 'Notas de acceso', 'Entrance grades', "Notes d'accés"],
      ['QUILLON', 'edit2', 'Quillon', 'Quillon', 'Quillon'],
      ['OCCUPANCY', 'users', 'Ocupación de grupos', 'Group occupancy', 'Ocupació de grups'],
      [
        'ENROLLMENT_EVOLUTION',
        'barChart',
        'Evolución de la matrícula',
        'Enrolment evolution',
        'Evolució de la matrícula',
      ],
      ['DOCUMENTS_DELIVERED', 'upload', 'Entrega de documentos', 'Document delivery', 'Lliurament de documents'],
    ],
  },
  {
    value: '3',
    label: 'CAMPUS',
    name: text('Vida en el campus', 'Campus life', 'Vida al campus'),
    link: {
      link_enlace: page(text('Guía del campus', 'Campus guide', 'Guia del campus')),
      link_name: text('Guía del campus', 'Campus guide', 'Guia del campus'),
      link_icon: 'externalLink',
    },
    screens: [
      ['MAP', 'map', 'Mapa', 'Map', 'Mapa', 'first'],
      ['LIBRARIES', 'library', 'Bibliotecas', 'Libraries', 'Biblioteques', 'first'],
      ['RESTAURANTS', 'restaurants', 'Restaurantes', 'Restaurants', 'Restaurants'],
      ['DIRECTORY', 'phone', 'Directorio', 'Directory', 'Directori'],
      ['STUDY_ROOM', 'monitor', 'Salas de estudio', 'Study rooms', "Sales d'estudi"],
      ['SPACES_USE', 'calendar', 'Reservas', 'Bookings', 'Reserves'],
      ['BOOKING', 'key', 'Uso de espacios', 'Use of spaces', "Ús d'espais"],
      ['SPORTS', 'sports', 'Deportes', 'Sports', 'Esports'],
      ['TRANSPORTS', 'transports', 'Transporte', 'Transport', 'Transport'],
      ['PARKING', 'parking', 'Aparcamientos', 'Car parks', 'Aparcaments'],
      ['ACCOMMODATIONS', 'accomodation', 'Alojamientos', 'Accommodations', 'Allotjaments'],
      ['EMERGENCIES', 'publicServices', 'Emergencias', 'Emergencies', 'Emergències'],
      ['TECHNOLOGY', 'cpu', 'Soporte tecnológico', 'Technical support', 'Suport tecnològic'],
      ['COMMUNICATION_MAILBOX', 'mail', 'Buzón', 'Mailbox', 'Bústia'],
      ['VIRTUAL_CARD', 'universityCard', 'Carné virtual', 'Virtual card', 'Carnet virtual'],
      ['VIRTUAL_CARD_CMS', 'universityCard', 'Carné de campus', 'Campus card', 'Carnet de campus'],
      ['CDU_CARD', 'universityCard', 'Tarjeta CDU', 'CDU card', 'Targeta CDU'],
    ],
  },
  {
    value: '4',
    label: 'WELLNESS',
    name: text('Bienestar', 'Wellbeing', 'Benestar'),
    screens: [
      ['WELL_CONTACTS', 'phone', 'Contactos de apoyo', 'Support contacts', 'Contactes de suport'],
      ['WELL_FILES', 'file', 'Guías de bienestar', 'Wellbeing guides', 'Guies de benestar'],
      ['VOLUNTARY', 'hand', 'Voluntariado', 'Volunteering', 'Voluntariat'],
      ['SUSTAINABILITY', 'globe', 'Sostenibilidad', 'Sustainability', 'Sostenibilitat'],
      ['BULLYING', 'alert', 'Contra el acoso', 'Against bullying', "Contra l'assetjament"],
    ],
  },
  {
    value: '5',
    label: 'RESEARCH',
    name: text('Investigación', 'Research', 'Recerca'),
    screens: [
      ['ANNOUNCEMENTS', 'flag', 'Convocatorias', 'Calls', 'Convocatòries'],
      ['RES_PROJECTS', 'icoInvestigacion', 'Proyectos', 'Projects', 'Projectes'],
      ['MILESTONES', 'checkCircle', 'Hitos', 'Milestones', 'Fites'],
      ['CONTRACTS', 'contract', 'Contratos', 'Contracts', 'Contractes'],
      ['SITUATION_FUNDS', 'price', 'Situación de fondos', 'Situation of funds', 'Situació de fons'],
      ['SCHEDULE_REGISTER', 'clock', 'Registro de horas', 'Hours register', "Registre d'hores"],
      ['RES_CV', 'user', 'Currículum investigador', 'Research CV', 'Currículum de recerca'],
      ['MEMORY', 'file', 'Memorias publicadas', 'Published reports', 'Memòries publicades'],
    ],
  },
  {
    value: '6',
    label: 'MANAGEMENT',
    name: text('Gestión económica', 'Financial management', 'Gestió econòmica'),
    screens: [
      ['BUDGET_EXECUTION', 'pieChart', 'Ejecución presupuestaria', 'Budget execution', 'Execució pressupostària'],
      ['AVAILABLE_BALANCE', 'price', 'Saldo disponible', 'Available balance', 'Saldo disponible'],
      ['BUDGET_MODIFICATIONS', 'repeat', 'Modificaciones', 'Budget modifications', 'Modificacions'],
      ['PURCHASES', 'box', 'Solicitudes de compra', 'Purchase requests', 'Sol·licituds de compra'],
      ['COMMISSIONS', 'briefcase', 'Comisiones de servicio', 'Service commissions', 'Comissions de serveis'],
    ],
  },
  {
    value: '7',
    label: 'STAFF',
    name: text('Personal', 'Staff', 'Personal'),
    screens: [
      ['MARKINGS', 'watch', 'Marcajes', 'Markings', 'Marcatges', 'first'],
      ['ABSENCES', 'sun', 'Permisos y ausencias', 'Absences', 'Permisos i absències', 'first'],
      ['REMUNERATIONS', 'price', 'Nóminas', 'Payslips', 'Nòmines'],
      ['TRAINING', 'student', 'Formación', 'Training', 'Formació'],
      ['WITHHOLDINGS', 'fileCheck', 'Retenciones', 'Withholdings', 'Retencions'],
      ['SERVICE_SHEETS', 'clipboard', 'Hojas de servicio', 'Service sheets', 'Fulls de serveis'],
      ['RRHH_CV', 'user', 'Currículum', 'Curriculum', 'Currículum'],
    ],
  },
];

/**
 * Turns the nested table into one flat list, giving each row the `value` of the section around it.
 * The row of 'NEWS' becomes an item with `nid` and `field_clave` 'NEWS', `section` '1' and
 * `high_priority` 'true'; 'CALENDAR' has no mark, so the comparison fails and it gets 'false'. The
 * flags are sent as strings, hence the `String` call. This runs once at load, and requests share
 * the resulting objects, so a handler must not change them.
 */
const screens: MenuReplyItem[] = SECTIONS.flatMap((section) =>
  section.screens.map(([key, icon, es, en, ca, mark]) => ({
    nid: key,
    section: section.value,
    icon,
    title: text(es, en, ca),
    high_priority: String(mark === 'first'),
    featured_link: 'false',
    webview_type: 'SERVICE',
    field_clave: key,
  })),
);

/** Pages beside the app's own screens, some only for one campus. */
const pages: (MenuReplyItem & { campus?: string })[] = [
  {
    nid: '901',
    section: '1',
    icon: 'buildingInstitution',
    title: text('Conoce Montealba', 'Get to know Montealba', 'Coneix Montealba'),
    webview_type: 'TAB',
    display_mode: 'TAB',
    own_content_id: '31',
  },
  {
    nid: '902',
    section: '1',
    icon: 'help',
    title: text('Preguntas frecuentes', 'Frequent questions', 'Preguntes freqüents'),
    webview_type: 'ACCORDION',
    display_mode: 'ACCORDION',
    own_content_id: '32',
  },
  {
    nid: '903',
    section: '3',
    icon: 'linkWeb',
    title: text('Clubes y asociaciones', 'Clubs and associations', 'Clubs i associacions'),
    featured_link: 'true',
    section_type: 'group_service',
  },
  {
    nid: '904',
    section: '3',
    icon: 'flag',
    title: text('Escuela de vela', 'Sailing school', 'Escola de vela'),
    webview_type: 'EXTERNAL_LINK',
    url: page(text('Escuela de vela', 'Sailing school', 'Escola de vela')),
    campus: '3',
  },
];

/**
 * The members of page 903, the one whose `section_type` is 'group_service'. They name it in
 * `parent_id` and have no `section`, as they travel in `servicesGroup` and not among the services.
 * If that page gets another `nid`, the value here has to follow. The rows are plain string arrays,
 * where the compiler may take any item as missing, so the defaults keep the texts and the `nid` as
 * strings; `icon` goes without one. Title and page are made from the same three wordings.
 */
const groups: MenuReplyItem[] = [
  ['911', 'users', 'Club de ajedrez', 'Chess club', "Club d'escacs"],
  ['912', 'sun', 'Huerto universitario', 'University garden', 'Hort universitari'],
  ['913', 'star', 'Coro de Montealba', 'Montealba choir', 'Cor de Montealba'],
].map(([nid = '', icon, es = '', en = '', ca = '']) => ({
  nid,
  parent_id: '903',
  icon,
  title: text(es, en, ca),
  webview_type: 'EXTERNAL_LINK',
  url: page(text(es, en, ca)),
}));

/**
 * Writes the records as JSON objects with commas between them but no brackets around them: `{ a: 1
 * }` and `{ b: 2 }` give `{"a":1},{"b":2}`. A single record can be parsed as it is, but several
 * need to be put in square brackets first. Splitting the text at its commas won't do, because the
 * fields inside a record are separated by commas as well.
 */
export const records = (...list: object[]) => list.map((record) => JSON.stringify(record)).join(',');

/**
 * Numeric keys of an object are strings in JavaScript, so 31 and 32 match the `own_content_id`
 * '31' and '32' of pages 901 and 902. Within a key the items are sent in the order written here.
 * Lists inside an item are packed into one string: images as names joined by commas, files and
 * links through `records`. `location` ends in a further comma after its record, so a reader has to
 * drop it before parsing, as JSON allows no trailing comma.
 */
const OWN_CONTENT: Record<string, OwnContentReplyItem[]> = {
  31: [
    {
      name: text('Historia', 'History', 'Història'),
      content: text(
        '<p>Un grupo de maestras abrió la primera aula de Montealba en un molino junto al río.</p>',
        '<p>A group of teachers opened the first classroom of Montealba in a mill by the river.</p>',
        '<p>Un grup de mestres va obrir la primera aula de Montealba en un molí vora el riu.</p>',
      ),
      related_images: ['El molino', 'El río', 'La primera aula'].map((name) => picture('scene', name)).join(','),
      video_link: page(text('Paseo por el molino', 'A walk in the mill', 'Passeig pel molí')),
      video_title: text('Paseo por el molino', 'A walk in the mill', 'Passeig pel molí'),
    },
    {
      name: text('Sedes', 'Sites', 'Seus'),
      content: text(
        '<p>Tres campus y un puerto.</p>',
        '<p>Three campuses and a harbour.</p>',
        '<p>Tres campus i un port.</p>',
      ),
      file_pdf: records({ name: text('Plano', 'Plan', 'Plànol'), url: file('Plano de Montealba') }),
      related_links: records({
        name: text('Cómo llegar', 'How to get there', 'Com arribar-hi'),
        url: page('Montealba'),
      }),
      location: `${records({ direccion: 'Paseo del Molino 1, Montealba', lat: 40.0012, lng: -3.0021 })},`,
    },
  ],
  32: [
    {
      name: text('¿Cómo cambio de campus?', 'How do I change campus?', 'Com canvio de campus?'),
      content: text(
        '<p>En los ajustes, en «Tu campus».</p>',
        '<p>In the settings, under “Your campus”.</p>',
        '<p>A la configuració, a «El teu campus».</p>',
      ),
    },
    {
      name: text('¿Dónde veo mis notas?', 'Where do I see my grades?', 'On veig les meves notes?'),
      content: text(
        '<p>En el menú, dentro de <b>Académico</b>.</p>',
        '<p>In the menu, under <b>Academic</b>.</p>',
        '<p>Al menú, dins de <b>Acadèmic</b>.</p>',
      ),
    },
  ],
};

/**
 * Both routes only read lists made at load, so the same request gets the same answer for as long
 * as the module stays loaded.
 */
export const menu: Area = ({ get }) => {
  // Screens are sent whatever the campus, and so are pages without a `campus`. Page 904 has campus
  // '3' and appears only when `campus_id` is exactly '3'; a request without the parameter doesn't
  // get it. The filter picks pages but doesn't reshape them, so `campus` stays on the item. The
  // groups aren't filtered: a campus on page 903 would hide the page and still send its members.
  get(
    '/cms1/mainmenu',
    ({ query }): MenuReply => ({
      areas: SECTIONS.map(({ value, label, name, link }) => ({ value, label, name, ...link })),
      services: [...screens, ...pages.filter(({ campus }) => !campus || campus === query.campus_id)],
      servicesGroup: groups,
    }),
  );
  // The `id` is the `own_content_id` of a menu page. An `id` without content, such as 33, gives an
  // empty list and not an error.
  get('/cms/customsections/:id', ({ params }) => OWN_CONTENT[params.id ?? ''] ?? []);
};
