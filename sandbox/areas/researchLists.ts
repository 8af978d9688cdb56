/*
 * Serves the research lists that hang on projects: contracts and grants, milestones with their
 * files, and the economic situation. Contracts and funds are fixed when the module loads, whereas
 * the milestones are built for each set-up of the area because uploads and deletions change them
 * in place. An upload or deletion finds its milestone through filesOf and then alters the very
 * array that the milestone list serves, so the next request shows the change. Nothing is stored
 * beyond memory.
 */
import type { ContractGrant } from '../../App/features/research/contracts/ContractsGrantsApi';
import type { EconomicReport, SituationFundsItem } from '../../App/features/research/funds/SituationFundsApi';
import type { Milestone, MilestoneFile } from '../../App/features/research/milestones/MilestonesApi';
import { type Area, type Call, refuse } from '../area';
import { text } from '../content';
import { isSought, pageOf } from '../requests';
import { PROJECTS, RESEARCHERS, researchDay } from '../research';

type Names = Parameters<typeof text>;

/**
 * Gives undefined for an unknown code; projectsOf turns that into an empty array, which flatMap
 * drops, so a mistyped code shortens the list without an error.
 */
const projectOf = (code: string) => PROJECTS.find(({ codigo_proyecto }) => codigo_proyecto === code);
const projectsOf = (codes: string[]) => codes.flatMap((code) => projectOf(code) ?? []);

const GRANT = 'Beca';
const CONTRACT = text('Contrato', 'Contract', 'Contracte');
const { hugo, marina, ivan } = RESEARCHERS;

/**
 * The projects are put in as whole objects, not as codes. An omitted end becomes null, and more is
 * spread last, so it would override the fields above it.
 */
const contract = (
  tipo: string,
  names: Names,
  projects: string[],
  [from, to]: [from: number, to?: number],
  more: ContractGrant,
): ContractGrant => ({
  tipo,
  nombre: text(...names),
  proyectos: projectsOf(projects),
  fecha_inicio: researchDay(from),
  fecha_fin: to === undefined ? null : researchDay(to),
  ...more,
});

const CONTRACTS = [
  contract(
    GRANT,
    ['Beca de doctorado en ecología marina', 'Doctoral grant in marine ecology', 'Beca de doctorat en ecologia marina'],
    ['P01'],
    [-200, 895],
    {
      puesto: text('Doctorando', 'Doctoral student', 'Doctorand'),
      referencia_interna: 'BEC-014',
      referencia_entidad: 'FAM/14',
      coste: 21500,
      email: marina.email,
      telefono: marina.phone,
    },
  ),
  contract(
    CONTRACT,
    ['Técnica de laboratorio', 'Laboratory technician', 'Tècnica de laboratori'],
    ['P02', 'P08'],
    [-150, 160],
    {
      puesto: text('Personal técnico', 'Technical staff', 'Personal tècnic'),
      referencia_interna: 'CON-031',
      referencia_entidad: 'CEF/7',
      coste: 28340.5,
      email: ivan.email,
    },
  ),
  contract(
    CONTRACT,
    [
      'Apoyo a las campañas de observación de tortugas marinas en alta mar durante el verano',
      'Support for the summer campaigns that observe sea turtles on the high seas',
      "Suport a les campanyes d'observació de tortugues marines en alta mar durant l'estiu",
    ],
    ['P03'],
    [-20, 70],
    { referencia_interna: 'CON-044', referencia_entidad: 'AEM/2', coste: 0, telefono: hugo.phone },
  ),
  // It belongs to no project, and has no end.
  contract(GRANT, ['Beca de colaboración', 'Assistantship grant', 'Beca de col·laboració'], [], [-60], { coste: 2000 }),
  contract(
    GRANT,
    ['Beca de movilidad para boyas', 'Mobility grant for buoys', 'Beca de mobilitat per a boies'],
    ['P06'],
    [-90, 30],
    { referencia_interna: 'BEC-020', coste: 3600, email: marina.email, telefono: marina.phone },
  ),
  contract(CONTRACT, ['Analista de datos', 'Data analyst', 'Analista de dades'], ['P07', 'P12'], [-5, 360], {
    referencia_interna: 'CON-052',
    coste: 31200,
    email: ivan.email,
  }),
  contract(GRANT, ['Beca de iniciación', 'Starting grant', "Beca d'iniciació"], ['P01'], [-30, 150], {
    referencia_interna: 'BEC-022',
    coste: 1800,
    email: marina.email,
  }),
  contract(CONTRACT, ['Buceo científico', 'Scientific diving', 'Busseig científic'], ['P01', 'P12'], [-10, 20], {
    referencia_interna: 'CON-053',
    coste: 5400,
    telefono: ivan.phone,
  }),
];

/** The files that it gets are the same as the milestone's: a PDF document of that name. */
const file = (code: string, name: string, description: string, uploadedAt: Date): MilestoneFile => ({
  nombre: name,
  descripcion: description,
  motivo: description,
  fecha_subida: uploadedAt.toISOString().slice(0, 19),
  parametros: { codigo_archivo: code, informe: name },
});

const REPORT = 'F-1';
const HOUR = 3_600_000;
/**
 * Counted back from the moment of the call: hoursAgo(50) lies two days and two hours in the past.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR);

/**
 * Only undefined means no delivery date, so 0 would be today. Without a project the field is null,
 * and such a milestone is found by leaving the project out of the query.
 */
const milestone = (
  codigo_hito: string,
  names: Names,
  project: string | undefined,
  due: number | undefined,
  more: Milestone,
): Milestone => ({
  codigo_hito,
  nombre_hito: text(...names),
  proyecto: project ? projectOf(project) : null,
  fecha_entrega: due === undefined ? null : researchDay(due),
  ...more,
});

const PENDING = text('PENDIENTE', 'PENDING', 'PENDENT');
const DELIVERED = text('ENTREGADO', 'DELIVERED', 'LLIURAT');

/**
 * A function instead of a constant, since the handlers change these objects: each set-up of the
 * area starts from the same untouched files. The cases differ on purpose for the screens: H3 takes
 * no new file, H4 has no project, date or file list, and H2 has an empty one.
 */
const milestones = (): Milestone[] => [
  milestone('H1', ['Informe del primer año', 'First-year report', 'Informe del primer any'], 'P01', 18, {
    estado_hito: PENDING,
    responsable_hito: `${RESEARCHERS.nuria.name}, ${hugo.name}`,
    porcentaje_hito: 60,
    archivos_hito: [
      file(REPORT, 'informe.pdf', text('Primer borrador', 'First draft', 'Primer esborrany'), hoursAgo(50)),
      file(
        'F-2',
        'pradera.jpg',
        text('Foto de la pradera', 'Photo of the meadow', 'Foto de la praderia'),
        hoursAgo(26),
      ),
    ],
  }),
  milestone('H2', ['Mapa de las praderas', 'Map of the meadows', 'Mapa de les praderies'], 'P01', 75, {
    estado_hito: PENDING,
    responsable_hito: hugo.name,
    porcentaje_hito: 0,
    archivos_hito: [],
  }),
  // No further file can be added.
  milestone('H3', ['Catálogo de levaduras', 'Catalogue of yeasts', 'Catàleg de llevats'], 'P02', -15, {
    estado_hito: DELIVERED,
    responsable_hito: marina.name,
    porcentaje_hito: 100,
    activo_variosficheros: 'N',
    archivos_hito: [
      file('F-3', 'catalogo.pdf', text('Catálogo final', 'Final catalogue', 'Catàleg final'), hoursAgo(400)),
    ],
  }),
  milestone(
    'H4',
    ['Plan de gestión de datos', 'Data management plan', 'Pla de gestió de dades'],
    undefined,
    undefined,
    {
      porcentaje_hito: 10,
    },
  ),
  milestone('H5', ['Prototipo de la boya', 'Prototype of the buoy', 'Prototip de la boia'], 'P06', 40, {
    estado_hito: PENDING,
    responsable_hito: ivan.name,
    porcentaje_hito: 35,
    archivos_hito: [],
  }),
  milestone('H6', ['Campaña de verano', 'Summer campaign', "Campanya d'estiu"], 'P03', 120, {
    estado_hito: PENDING,
    porcentaje_hito: 5,
    archivos_hito: [],
  }),
  milestone('H7', ['Seguimiento de medusas', 'Tracking of jellyfish', 'Seguiment de meduses'], 'P07', 200, {
    estado_hito: PENDING,
    porcentaje_hito: 0,
    archivos_hito: [],
  }),
];

const reportOf = (name: string) => ({
  informe: name,
  nombre_archivo: name,
  content_type: 'application/pdf',
});
const ECONOMIC_REPORT = text('Situación económica', 'Economic situation', 'Situació econòmica');

/**
 * The filter runs before the map, so index counts only the projects that are kept. The five
 * balances repeat in turn: the sixth project kept gets 48210.35 again. A project drops out only if
 * its flag is N; a missing flag keeps it. The external reference moves to the key
 * referencia_extena, spelled just so.
 */
const FUNDS: SituationFundsItem[] = PROJECTS.filter(
  ({ tienesituacioneconomica }) => tienesituacioneconomica !== 'N',
).map(({ ref_externa, ...project }, index) => ({
  detalle_proyecto: { ...project, referencia_extena: ref_externa },
  saldo: [48210.35, 12900, 153400, -320.8, 0][index % 5],
  // One project has none yet.
  parametros: project.codigo_proyecto === 'P06' ? null : reportOf(`${ECONOMIC_REPORT} ${project.codigo_proyecto}`),
}));

const GLOBAL_REPORT: EconomicReport = {
  parametros: { ...reportOf(ECONOMIC_REPORT), parametros: [{ tipo: 'GLOBAL' }] },
};

/**
 * The body of an upload. All four fields must be filled, but the content and its type are only
 * checked for presence and not kept.
 */
interface Upload {
  nombre_fichero: string;
  descripcion: string;
  ficheroB64: string;
  content_type: string;
}

/**
 * An ordinary answer that says no, with a message for the user, as opposed to refuse, which takes
 * a status. The key sucess is spelled the same in the answers that report success.
 */
const refusal = (message: string) => ({ sucess: false, message });
const UNKNOWN = text('El archivo no existe', 'The file does not exist', "L'arxiu no existeix");

export const researchLists: Area = ({ get, post, del }) => {
  const all = milestones();
  let uploads = 0;

  /** Of one project or of all, narrowed by a search. */
  const listOf =
    <Item>(items: Item[], nameOf: (item: Item) => string | null | undefined, codesOf: (item: Item) => unknown[]) =>
    ({ query: { page, query_string, project_code }, language }: Call) =>
      pageOf(
        items.filter(
          (item) =>
            isSought(nameOf(item), query_string, language) && (!project_code || codesOf(item).includes(project_code)),
        ),
        page,
      );

  // A contract can belong to several projects, and a project filter matches any of them: P12 finds
  // both the data analyst and the diving contract. One without projects shows up only when no
  // project is asked for.
  get(
    '/inv/researchers/contractsscholarships',
    listOf(
      CONTRACTS,
      ({ nombre }) => nombre,
      ({ proyectos }) => (proyectos ?? []).map(({ codigo_proyecto }) => codigo_proyecto),
    ),
  );
  // A milestone has one project at most. Without one the array holds undefined, which never equals
  // a project code that was asked for.
  get(
    '/inv/researchers/projectmilestones',
    listOf(
      all,
      ({ nombre_hito }) => nombre_hito,
      ({ proyecto }) => [proyecto?.codigo_proyecto],
    ),
  );

  // Milestone and project must both fit, so H1 together with P02 gives undefined, just like an
  // unknown milestone. For H4 the project code has to be absent.
  const filesOf = ({ milestone_code, project_code }: Record<string, string>) => {
    const found = all.find(({ codigo_hito }) => codigo_hito === milestone_code);
    if (!found || found.proyecto?.codigo_proyecto !== project_code) return undefined;
    // Puts the new array on the milestone itself. With a mere fallback value, a first file pushed
    // for H4 would be lost after the answer.
    found.archivos_hito ??= [];
    return { files: found.archivos_hito, isClosed: found.activo_variosficheros === 'N' };
  };
  // Gives -1 when no file has the code, and the callers must test for that before they use the
  // place: splice would take -1 as the last file.
  const placeOf = (files: MilestoneFile[], code?: string) =>
    files.findIndex(({ parametros }) => parametros?.codigo_archivo === code);

  post<Upload>('/inv/researchers/milestonesupload', ({ query, body }) => {
    const { nombre_fichero: name, descripcion: description, ficheroB64: content, content_type: type } = body;
    // An unknown milestone leaves files undefined, and the next line refuses it together with an
    // incomplete body.
    const { files, isClosed } = filesOf(query) ?? {};
    if (!files || !name || !description || !content || !type) return refuse(400, { message: 'Incomplete file' });
    // Looks at the description, not at the file name, in any case and anywhere in the text:
    // "Second DRAFT" is turned down. The first file of H1 is described as a draft but doesn't come
    // through here.
    if (/borrador|draft/i.test(description)) {
      return refusal(
        text('Ya no se admiten borradores', 'Drafts are no longer accepted', "Ja no s'admeten esborranys"),
      );
    }
    // Counted before the remaining checks, so an upload that they turn down uses up a number, and
    // no code is given out twice.
    uploads += 1;
    const uploaded = file(`N-${uploads}`, name, description, new Date());
    // Without a file code the upload adds a file, with one it replaces that file. Being closed
    // only blocks adding, so F-3 of H3 can still be replaced.
    if (!query.file_code) {
      if (isClosed) return refuse(400, { message: 'Closed' });
      files.push(uploaded);
      return { sucess: true, message: text('Archivo subido', 'File uploaded', 'Arxiu pujat') };
    }
    const place = placeOf(files, query.file_code);
    if (place < 0) return refusal(UNKNOWN);
    // The new file keeps the place but not the code: if the first upload replaces F-2, the second
    // place holds N-1, and F-2 is unknown from then on.
    files[place] = uploaded;
    return { sucess: true, message: text('Archivo sustituido', 'File replaced', 'Arxiu substituït') };
  });
  del('/inv/researchers/milestonesupload', ({ query }) => {
    // An unknown milestone counts as one without files, so it gets the same message as an unknown
    // file and not a 400.
    const { files = [] } = filesOf(query) ?? {};
    const place = placeOf(files, query.file_code);
    if (place < 0) return refusal(UNKNOWN);
    // Cuts the file out of the milestone's own array; a filtered copy would leave the list as it
    // was.
    files.splice(place, 1);
    return { sucess: true, message: text('Archivo eliminado', 'File deleted', 'Arxiu eliminat') };
  });

  // Two ways to ask: without a project the funds come in pages, with one they come whole and a
  // page is refused. A project that is unknown or has no economic situation gives an empty list,
  // not an error.
  get('/inv/researchers/economicsituation', ({ query: { page, project_code } }) => {
    if (!project_code) return pageOf(FUNDS, page);
    if (page) return refuse(400, { message: 'One project has no pages' });
    return { items: FUNDS.filter((one) => one.detalle_proyecto?.codigo_proyecto === project_code), hasMore: false };
  });
  get('/inv/researchers/economicreports', () => GLOBAL_REPORT);
};
