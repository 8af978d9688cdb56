/*
 * Serves research projects under a single path: with a project code it answers with the detail of
 * that project, otherwise with a filtered page of the list. The detail joins the shared project
 * data with the extras held here by code, such as people, balance and attachments. The small
 * helpers above build those extras from the shared researchers, so that names and contact data
 * agree with the other research areas.
 */
import type {
  ProjectParticipant,
  ProjectParticipants,
  ResearchProject,
} from '../../App/features/research/projects/ResearchProjectsApi';
import type { DownloadItem } from '../../App/features/shared/downloads/DownloadsApi';
import { type Area, refuse } from '../area';
import { text } from '../content';
import { isSought, pageOf } from '../requests';
import { isWithin, PROJECTS, RESEARCHERS, researchDay } from '../research';

const { nuria, hugo, marina, ivan } = RESEARCHERS;
type Researcher = typeof nuria;

const contact = ({ email, phone }: Researcher) => ({ email, telefono: phone });
/**
 * Principal researchers carry just a name; team members also get a place and contact data.
 */
const lead = (person: Researcher): ProjectParticipant => ({ nombre_investigador: person.name });
const member = (person: Researcher, place: ProjectParticipant['ubicacion']): ProjectParticipant => ({
  nombre_investigador: person.name,
  ubicacion: place,
  ...contact(person),
});

/**
 * The name also goes into the parameters as informe, the key under which the reports area looks
 * for the document to make. More comes last, so a null content type replaces the PDF default.
 */
const document = (nombre: string, more?: DownloadItem): DownloadItem => ({
  nombre,
  parametros: { informe: nombre },
  content_type: 'application/pdf',
  ...more,
});

const SCIENCE = text('Facultad de Ciencias', 'Faculty of Science', 'Facultat de Ciències');

/** What only a project's own screen tells. */
const DETAILS: Record<string, { people: ProjectParticipants; saldo?: number; adjuntos?: DownloadItem[] }> = {
  P01: {
    saldo: 48250.75,
    people: {
      investigadores_ppal: [lead(nuria), lead(hugo)],
      equipo_investigador: [member(nuria, SCIENCE), member(hugo, SCIENCE)],
      equipo_trabajo: [
        {
          nombre_trabajador: 'Rita Olmedo Paz',
          puesto: text('Buceadora', 'Diver', 'Bussejadora'),
          telefono: ivan.phone,
        },
      ],
      contratados: [
        {
          nombre_contratado: ivan.name,
          puesto: text('Técnico de laboratorio', 'Laboratory technician', 'Tècnic de laboratori'),
          referencia_contrato: 'CON-031',
          fecha_inicio: researchDay(-150),
          fecha_fin: researchDay(160),
          coste: 28340.5,
          ...contact(ivan),
        },
      ],
      becarios: [
        {
          nombre_becario: marina.name,
          puesto: text('Doctoranda', 'Doctoral student', 'Doctoranda'),
          referencia_interna: 'BEC-014',
          fecha_inicio: researchDay(-200),
          coste: 0,
          ...contact(marina),
        },
      ],
      socios: [{ nombre_socio: 'Acuario de Montealba', ubicacion: 'Montealba' }],
    },
    adjuntos: [
      document(text('Memoria técnica', 'Technical report', 'Memòria tècnica'), {
        descripcion: text('Versión que se presentó', 'As it was handed in', 'Versió que es va presentar'),
      }),
      // The back end doesn't always know what a file is.
      document(text('Mapa de las praderas', 'Map of the meadows', 'Mapa de les praderies'), { content_type: null }),
    ],
  },
  P02: { saldo: 0, people: { investigadores_ppal: [lead(hugo)], equipo_investigador: [member(hugo, null)] } },
};

/**
 * The funding entity is taken out of the rest because the detail holds it under another key; left
 * in, it would appear under both.
 */
const toDetail = ({ codigo_proyecto, nombre_entidadfinanciadora, ...about }: (typeof PROJECTS)[number]) => {
  // Projects without an entry above fall back to an empty object, so they still get a detail, with
  // no participants, balance or attachments. People is split off because it has to be wrapped in
  // an array; what remains, such as the balance of 48250.75 for P01, is spread as it is.
  const { people, ...more } = DETAILS[codigo_proyecto] ?? {};
  const detail: ResearchProject = {
    codigo_proyecto,
    ...about,
    nombre_entfinanciadora: nombre_entidadfinanciadora,
    participantes: people ? [people] : [],
    ...more,
  };
  return detail;
};

export const researchProjects: Area = ({ get }) => {
  get('/inv/researchers/researchprojects', ({ query, language }) => {
    // A project code takes precedence: the other filters and the page are then ignored, and the
    // answer is one object, not a page.
    if (query.project_code) {
      const project = PROJECTS.find(({ codigo_proyecto }) => codigo_proyecto === query.project_code);
      return project ? toDetail(project) : refuse(400, { message: 'Unknown project' });
    }
    // A project must pass the search text, the three codes and both date ranges. A code that
    // wasn't asked for lets all pass; one that was must be strictly equal, so a code of another
    // type than the query's text would never match.
    const found = PROJECTS.filter(
      (project) =>
        isSought(project.nombre_proyecto, query.query_string, language) &&
        [
          [query.project_type, project.codigo_tipo_proyecto],
          [query.financing_entity, project.codigo_entidadfinanciadora],
          [query.project_status, project.codigo_estado],
        ].every(([asked, code]) => !asked || asked === code) &&
        isWithin(project.fecha_inicio, query.start_date_from, query.start_date_to) &&
        isWithin(project.fecha_fin, query.end_date_from, query.end_date_to),
    );
    return pageOf(found, query.page);
  });
};
