import type { Code, DailyRegister, DayTasks, RegisterProject, RegisterTask, TaskHours } from './RegisterScheduleApi';

/** A day as it is filled in. */
export interface RegisterDay {
  /** What the back end has answered last. */
  register: DailyRegister;
  /** With the hours that the counters show. */
  tasks: readonly RegisterTask[];
  /** The keys of the tasks whose hours aren't saved yet, be they on their way or not. */
  unsaved: readonly string[];
  /** The recorded hours by task, as far as they are certain: a save without an answer may have changed them. */
  recorded: Readonly<Record<string, number>>;
}

type Task = Pick<RegisterTask, 'codigo_tarea' | 'projectCode' | 'horas_imputadas_dia'>;

/** Two projects may have a task with the same code. */
export const taskKey = ({ projectCode, codigo_tarea }: Task): string => `${projectCode}/${codigo_tarea}`;

const hoursOf = ({ horas_imputadas_dia }: Task) => horas_imputadas_dia ?? 0;

/** Hours like 0.1 don't add up exactly. */
const round = (hours: number) => Math.round(hours * 100) / 100;

/** A day comes page by page, and each page holds some of its tasks. */
export function joinPages(pages: readonly DailyRegister[]): DailyRegister {
  const management = pages.flatMap(({ tareas_gestion }) => (tareas_gestion ? [tareas_gestion] : []));
  return {
    ...pages[0],
    proyectos: pages.flatMap(({ proyectos }) => proyectos || []),
    tareas_gestion: management.length > 0 ? management.flat() : undefined,
  };
}

/** The research tasks of each project, which they name, and then the management tasks. */
export const toTasks = ({ proyectos, tareas_gestion }: DayTasks): RegisterTask[] => [
  ...(proyectos || []).flatMap(({ codigo_proyecto = null, nombre_proyecto, tareas_investigacion }) =>
    (tareas_investigacion || []).map((task) => ({ ...task, projectCode: codigo_proyecto, nombre_proyecto })),
  ),
  ...(tareas_gestion || []),
];

const hoursByTask = (tasks: readonly RegisterTask[]) => new Map(tasks.map((task) => [taskKey(task), hoursOf(task)]));

/**
 * The day after an answer. Hours that aren't saved stay, and so do the other projects' tasks when only those of one
 * project were asked for. What the answer has as well is saved, unless a save on its way may still change it.
 */
export function takeAnswer(
  held: RegisterDay | undefined,
  register: DailyRegister,
  { project, isSaving }: { project?: Code; isSaving?: boolean } = {},
): RegisterDay {
  const answered = toTasks(register);
  const recorded = hoursByTask(answered);
  const projects = new Set([project, ...answered.map(({ projectCode }) => projectCode)].map(String));
  const isAnswered = ({ projectCode }: RegisterTask) => !project || projects.has(String(projectCode));
  const before = held?.tasks ?? [];
  const counted = hoursByTask(before.filter((task) => held?.unsaved.includes(taskKey(task))));
  const tasks = [
    ...answered.map((task) => ({
      ...task,
      horas_imputadas_dia: counted.get(taskKey(task)) ?? task.horas_imputadas_dia,
    })),
    ...before.filter((task) => !isAnswered(task)),
  ];
  const isUnsaved = (key: string) => counted.has(key) && (isSaving || counted.get(key) !== recorded.get(key));
  return {
    register,
    tasks,
    unsaved: tasks.map(taskKey).filter(isUnsaved),
    recorded: isSaving ? {} : { ...held?.recorded, ...Object.fromEntries(recorded) },
  };
}

/** Hours that are set back to the recorded ones are saved, unless a save on its way may still change those. */
export function changeHours(day: RegisterDay, key: string, hours: number, isSaving = false): RegisterDay {
  const others = day.unsaved.filter((unsaved) => unsaved !== key);
  const recorded = isSaving ? undefined : day.recorded[key];
  return {
    ...day,
    tasks: day.tasks.map((task) => (taskKey(task) === key ? { ...task, horas_imputadas_dia: hours } : task)),
    unsaved: recorded !== undefined && round(recorded) === round(hours) ? others : [...others, key],
  };
}

/** The day once a save goes out. It may have waited for an earlier one, and hours may have been changed meanwhile. */
export function takeSent(day: RegisterDay, sent: DayTasks): RegisterDay {
  const hours = hoursByTask(day.tasks);
  const sentHours = hoursByTask(toTasks(sent));
  const isChanged = (key: string) => sentHours.has(key) && sentHours.get(key) !== hours.get(key);
  return { ...day, unsaved: [...hours.keys()].filter((key) => day.unsaved.includes(key) || isChanged(key)) };
}

/** The day after a save; hours may have been changed since it was sent. */
export function takeSaved(day: RegisterDay, saved: DayTasks): RegisterDay {
  const hours = hoursByTask(day.tasks);
  const savedHours = hoursByTask(toTasks(saved));
  const unsaved = day.unsaved.filter((key) => savedHours.get(key) !== hours.get(key));
  return { ...day, unsaved, recorded: Object.fromEntries(savedHours) };
}

const isManagement = ({ projectCode }: RegisterTask) => projectCode === undefined;

const sum = (tasks: readonly RegisterTask[]) => round(tasks.reduce((total, task) => total + hoursOf(task), 0));

/** What the day allows, when its hours go beyond that. */
export function exceededLimits({ register, tasks }: RegisterDay) {
  const { horas_investigacion_diaria: maxHoursInv, horas_jornada_diaria: hoursWorkDay } = register;
  if (typeof maxHoursInv !== 'number' || typeof hoursWorkDay !== 'number') return undefined;
  const maxHoursExt = round(hoursWorkDay - maxHoursInv);
  const countInv = sum(tasks.filter((task) => !isManagement(task)));
  const countExt = sum(tasks.filter(isManagement));
  const isWithin = countInv <= maxHoursInv && countExt <= maxHoursExt && round(countInv + countExt) <= hoursWorkDay;
  return isWithin ? undefined : { maxHoursInv, maxHoursExt };
}

const toHours = ({ codigo_tarea, computohorario, horas_imputadas_dia }: RegisterTask): TaskHours => ({
  codigo_tarea,
  computohorario,
  horas_imputadas_dia,
});

/** What a save sends: all tasks that are held, since it replaces those that are recorded. */
export function toDayTasks({ register, tasks }: RegisterDay): DayTasks {
  const projects = new Map<Code, RegisterProject>();
  for (const task of tasks) {
    const { projectCode: codigo_proyecto } = task;
    if (codigo_proyecto === undefined) continue;
    const sent = projects.get(codigo_proyecto)?.tareas_investigacion ?? [];
    projects.set(codigo_proyecto, { codigo_proyecto, tareas_investigacion: [...sent, toHours(task)] });
  }
  const management = tasks.filter(isManagement).map(toHours);
  return {
    proyectos: [...projects.values()],
    // Without management tasks it stays as it came: an empty list may say that there were none.
    tareas_gestion: management.length > 0 ? management : register.tareas_gestion,
  };
}
