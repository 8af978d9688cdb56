/*
 * Answers a researcher's time sheet requests from memory: reading and saving a day, reading a
 * month and sending a month off. The hours by person and day, the months sent and a flag for one
 * refused save live inside the Area function. A day is filled in from the usual hours of TASKS
 * when something first reads it, and month totals are summed from those same days, so a save shows
 * up in both views. Sending a month closes it to further saves.
 */
import dayjs, { DAY_FORMAT } from '../../App/core/dayjs';
import { dayStart, inZone } from '../../App/core/zoneDates';
import type {
  DailyRegister,
  DayTasks,
  MonthlyRegister,
  RegisterTask,
  TaskDayRegister,
} from '../../App/features/research/timeSheet/RegisterScheduleApi';
import { taskKey, toTasks } from '../../App/features/research/timeSheet/registerDay';
import type { Area } from '../area';
import { day, TIME_ZONE, text } from '../content';
import type { Person } from '../people';
import { pageOf } from '../requests';
import { PROJECTS } from '../research';

const PAGE_SIZE = 5;

interface Task {
  /** As the app knows the task: its code and its project. */
  key: string;
  about: RegisterTask;
  /** The hours of a day on which nobody has changed them. */
  usual: number;
  /**
   * Hours for a whole month, not for a day, so monthHours counts them once however many days have
   * passed.
   */
  planned: number;
}

type Names = Parameters<typeof text>;

function task(
  [projectCode, codigo_tarea]: [project: string | undefined, code: string],
  name: Names,
  activity: Names,
  [usual, planned]: [usual: number, planned: number],
  more?: RegisterTask,
): Task {
  const about: RegisterTask = {
    ...{ projectCode, codigo_tarea, computohorario: projectCode ? 'I' : 'G' },
    nombre_tarea: text(...name),
    nombre_actividad: text(...activity),
    nombre_proyecto: PROJECTS.find(({ codigo_proyecto }) => codigo_proyecto === projectCode)?.nombre_proyecto,
    ...more,
  };
  return { key: taskKey(about), about, usual, planned };
}

const FIELD: Names = ['Trabajo de campo', 'Field work', 'Treball de camp'];
const ANALYSIS: Names = ['Análisis', 'Analysis', 'Anàlisi'];
const MANAGEMENT: Names = ['Gestión', 'Management', 'Gestió'];

/** A day's list takes two pages, and two projects have a task with the same code. */
const TASKS = [
  task(['P01', 'T1'], ['Muestreo de praderas', 'Sampling of meadows', 'Mostreig de praderies'], FIELD, [2, 70], {
    nombre_grupo_trabajo: text('Grupo de Ecología Marina', 'Marine Ecology Group', "Grup d'Ecologia Marina"),
    descripcion_estado: text('Abierta', 'Open', 'Oberta'),
    estado_convocatoria: 'Abierta',
  }),
  task(['P01', 'T2'], ['Recuento de especies', 'Species count', "Recompte d'espècies"], ANALYSIS, [1, 40]),
  task(['P02', 'T1'], ['Cultivo de levaduras', 'Growing of yeasts', 'Cultiu de llevats'], ANALYSIS, [1.5, 50]),
  task(
    ['P03', 'T4'],
    [
      'Escucha de los hidrófonos de las rutas de invierno',
      'Listening to the hydrophones of the winter routes',
      "Escolta dels hidròfons de les rutes d'hivern",
    ],
    FIELD,
    [0, 20],
    { descripcion_estado: text('Cerrada', 'Closed', 'Tancada'), estado_convocatoria: 'Cerrada' },
  ),
  task(['P03', 'T5'], ['Mapa de ruido', 'Noise map', 'Mapa de soroll'], ANALYSIS, [0.5, 20]),
  task(['P03', 'T6'], ['Modelo de corrientes', 'Model of currents', 'Model de corrents'], ANALYSIS, [0, 15]),
  task([undefined, 'G1'], ['Reuniones', 'Meetings', 'Reunions'], MANAGEMENT, [0.75, 25]),
  task([undefined, 'G2'], ['Memoria anual', 'Annual report', 'Memòria anual'], MANAGEMENT, [0.25, 10]),
];

const sum = (hours: number[]) => hours.reduce((total, next) => total + next, 0);

/** The days of the month of a day until today. */
function daysOf(date: string): string[] {
  const first = dayjs.utc(date).startOf('month');
  const days = Array.from({ length: first.daysInMonth() }, (_day, index) => first.add(index, 'day').format(DAY_FORMAT));
  // Compares dates as text, which needs DAY_FORMAT to go from year to day with fixed widths. On
  // the 10th the current month gives 10 days; a past month gives all of its days and a future one
  // none.
  return days.filter((date) => date <= day(0).format(DAY_FORMAT));
}

export const researchTimeSheet: Area = ({ get, post }) => {
  /** By person and day, the hours of each task. One that isn't there has been taken off the day. */
  const days = new Map<string, Map<string, number>>();
  const sentMonths = new Set<string>();
  // One flag for everybody: the first save to get that far is refused, not the first of each
  // person.
  let hasRefused = false;

  // Returns the stored map itself, so a save changes it in place. A day that is read for the first
  // time gets the usual hours and is stored at once; its tasks then add up to 6 hours.
  const hoursOf = ({ id }: Person, date: string) => {
    const key = `${id} ${date}`;
    const hours = days.get(key) ?? new Map(TASKS.map((one) => [one.key, one.usual]));
    days.set(key, hours);
    return hours;
  };
  const dateOf = ({ registration_date = '' }: Record<string, string>) =>
    inZone(registration_date, TIME_ZONE)?.format(DAY_FORMAT) ?? '';
  const recorded = (person: Person, dates: string[], tasks: Task[]) =>
    sum(dates.flatMap((date) => tasks.map(({ key }) => hoursOf(person, date).get(key) ?? 0)));
  // The reported hours grow with the days until today, while the planned ones are fixed: 250 for
  // the whole of TASKS, 70 for the first one alone.
  const monthHours = (person: Person, date: string, tasks: Task[]) => ({
    horas_mensuales_reportadas: recorded(person, daysOf(date), tasks),
    horas_mensuales_planificadas: sum(tasks.map(({ planned }) => planned)),
  });

  // The page is cut from the flat list before tasks are grouped, so a project can be spread over
  // two pages: on an untouched day the first five tasks end with T5 of P03, and T6 comes next with
  // the management tasks.
  get('/inv/researchers/dailylog', ({ person, query }): DailyRegister => {
    const date = dateOf(query);
    const hours = hoursOf(person, date);
    const { items, hasMore } = pageOf(
      TASKS.filter(({ key }) => hours.has(key)).filter(
        ({ about }) => !query.project_code || about.projectCode === query.project_code,
      ),
      query.page,
      PAGE_SIZE,
    );
    const tasksOf = (code?: string) =>
      items
        .filter(({ about }) => about.projectCode === code)
        .map((one) => {
          const { projectCode: _code, ...about } = one.about;
          return { ...about, ...monthHours(person, date, [one]), horas_imputadas_dia: hours.get(one.key) };
        });
    return {
      // Yesterday was a holiday: nothing limits who has worked all the same.
      ...(date !== day(-1).format(DAY_FORMAT) && { horas_investigacion_diaria: 6, horas_jornada_diaria: 7.5 }),
      proyectos: PROJECTS.map(({ codigo_proyecto, nombre_proyecto }) => ({
        ...{ codigo_proyecto, nombre_proyecto },
        tareas_investigacion: tasksOf(codigo_proyecto),
      })).filter(({ tareas_investigacion }) => tareas_investigacion.length > 0),
      ...(!query.project_code && { tareas_gestion: tasksOf() }),
      hasMore,
    };
  });

  // Replaces a day's hours project by project. The check for a sent month comes first, so such an
  // attempt doesn't use up the one refusal after it.
  post<{ tasks: DayTasks }>('/inv/researchers/dailylog', ({ person, query, body: { tasks = {} } }) => {
    const date = dateOf(query);
    if (sentMonths.has(`${person.id} ${date.slice(0, 7)}`)) {
      const message = text(
        'Este mes ya se ha enviado a revisión',
        'This month has already been sent for review',
        "Aquest mes ja s'ha enviat a revisió",
      );
      return { success: false, message };
    }
    if (!hasRefused) {
      hasRefused = true;
      return { success: false };
    }
    const hours = hoursOf(person, date);
    // All tasks of each project that a save names are replaced: one that it forgets is gone.
    const named = new Set(tasks.proyectos?.map(({ codigo_proyecto }) => codigo_proyecto));
    // Deleting comes before setting, or the new hours would be lost. A save that names just P01
    // and lists T1 takes T2 off the day and leaves P02 and P03 alone. Management tasks are cleared
    // if tareas_gestion is there, even as an empty list.
    for (const { key, about } of TASKS) {
      if (about.projectCode ? named.has(about.projectCode) : tasks.tareas_gestion) hours.delete(key);
    }
    // A task without hours is kept with 0, so it stays on the day's list, unlike one that was
    // deleted.
    for (const one of toTasks(tasks)) hours.set(taskKey(one), one.horas_imputadas_dia ?? 0);
    return { success: true, message: text('Horas guardadas', 'Hours saved', 'Hores desades') };
  });

  get('/inv/researchers/monthlylog', ({ person, query }) => {
    const month = `${query.year}-${query.month}-01`;
    if (!query.task_code) {
      const { items, hasMore } = pageOf(TASKS, query.page, PAGE_SIZE);
      const answer: MonthlyRegister = {
        items: monthHours(person, month, TASKS),
        registro_mensual: items.map((one) => ({ ...one.about, ...monthHours(person, month, [one]) })),
        hasMore,
      };
      return answer;
    }
    const tasks = TASKS.filter(({ about }) => about.codigo_tarea === query.task_code);
    // Days with 0 hours drop out and the latest day comes first. A month in which T4 keeps its
    // usual 0 gives an empty list.
    const items = daysOf(month)
      .map(
        (date): TaskDayRegister => ({ fecha: dayStart(date, TIME_ZONE), horas_dia: recorded(person, [date], tasks) }),
      )
      .filter(({ horas_dia }) => horas_dia)
      .reverse();
    // The task's own data and month totals travel on the latest day, so a month without hours has
    // no item to carry them.
    if (items[0]) Object.assign(items[0], tasks[0]?.about, monthHours(person, month, tasks), { registro_tareas: true });
    return { items, hasMore: false };
  });

  post<Record<string, string>>('/inv/researchers/sendtopi', ({ person, body: { year, month } }) => {
    // Year and month are joined as they come, so they must match the first seven characters of a
    // day, or the check in the daily save won't find the month.
    const key = `${person.id} ${year}-${month}`;
    if (sentMonths.has(key)) {
      const message = text('Este mes ya está enviado', 'This month has already been sent', 'Aquest mes ja està enviat');
      return { sucess: false, message };
    }
    sentMonths.add(key);
    return { sucess: true, message: text('Mes enviado', 'Month sent', 'Mes enviat') };
  });
};
