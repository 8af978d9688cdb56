import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import { dayStart, type ZoneName } from '../../../core/zoneDates';
import type { PagedResponse } from '../../shared/answerWith';
import type { ProjectParameters } from '../lookups/ConfigInvestigationApi';

export type Code = string | number | null;
type Text = string | null;
type Hours = number | null;

/** What is sent back of each task. */
export interface TaskHours {
  codigo_tarea?: Code;
  computohorario?: unknown;
  horas_imputadas_dia?: Hours;
}

export interface MonthHours {
  horas_mensuales_reportadas?: Hours;
  horas_mensuales_planificadas?: Hours;
}

interface TaskNames {
  nombre_tarea?: Text;
  nombre_actividad?: Text;
  nombre_grupo_trabajo?: Text;
  nombre_proyecto?: Text;
}

export interface RegisterTask extends TaskHours, TaskNames, MonthHours {
  horas_imputadas_mes?: Hours;
  horas_planificadas_mes?: Hours;
  descripcion_estado?: Text;
  estado_convocatoria?: Text;
  /** The project of a research task; a management task has none. */
  projectCode?: Code;
}

export interface RegisterProject {
  codigo_proyecto?: Code;
  nombre_proyecto?: Text;
  tareas_investigacion?: RegisterTask[] | null;
}

/** The hours of a day as they are saved. */
export interface DayTasks {
  proyectos?: RegisterProject[] | null;
  tareas_gestion?: RegisterTask[] | null;
}

export interface DailyRegister extends DayTasks {
  /** How much research the day allows. Without it, or without the next one, there is no limit. */
  horas_investigacion_diaria?: Hours;
  horas_jornada_diaria?: Hours;
  hasMore?: boolean | null;
}

/** What was recorded for one task on one day. The first of a month also tells about the task. */
export interface TaskDayRegister extends TaskNames, MonthHours {
  fecha?: Text;
  horas_dia?: Hours;
  registro_tareas?: unknown;
}

export interface MonthlyRegister {
  /** The hours of all tasks together. */
  items?: MonthHours | null;
  registro_mensual?: RegisterTask[] | null;
  hasMore?: boolean | null;
}

interface Reply {
  success?: boolean | null;
  message?: Text;
}

declare module '../../../core/routes' {
  interface OwnParameters {
    /** It opens on a day like "2025-03-07", and on its first or its second tab. */
    SCHEDULE_REGISTER: ProjectParameters & { date?: string; tabIndex?: number };
    /** The days of one task in the month that begins with the day. */
    SCHEDULE_REGISTER_DTL: { id?: Code; month?: string };
  }
}

const NUMBERS: readonly (keyof RegisterTask | keyof DailyRegister | keyof TaskDayRegister)[] = [
  'horas_imputadas_dia',
  'horas_imputadas_mes',
  'horas_planificadas_mes',
  'horas_mensuales_reportadas',
  'horas_mensuales_planificadas',
  'horas_investigacion_diaria',
  'horas_jornada_diaria',
  'horas_dia',
];

const DAILY = '/inv/researchers/dailylog';

/** The month and the year of a day like "2025-03-07". */
function monthOf(day: string) {
  const [year, month] = day.split('-');
  return { month, year };
}

const getMonth = <Answer>(page: number, day: string, task_code?: Code) =>
  API.get<Answer>('/inv/researchers/monthlylog', {
    queryParams: { language: getCurrentLanguage(), page, ...monthOf(day), task_code: task_code ?? undefined },
    numbers: NUMBERS,
  });

export const RegisterScheduleApi = {
  getRegisterDaily: (page: number, day: string, zone: ZoneName, project_code?: Code) =>
    API.get<DailyRegister | null>(DAILY, {
      queryParams: {
        language: getCurrentLanguage(),
        page,
        registration_date: dayStart(day, zone),
        project_code: project_code ?? undefined,
      },
      numbers: NUMBERS,
    }),

  getRegisterMonthly: (page: number, day: string) => getMonth<MonthlyRegister | null>(page, day),

  /** The days of one task in a month. */
  getRegisterDetail: (page: number, day: string, task_code: Code) =>
    getMonth<PagedResponse<TaskDayRegister>>(page, day, task_code),

  editRegister: (day: string, zone: ZoneName, tasks: DayTasks) =>
    API.post<Reply | null>(DAILY, {
      queryParams: { language: getCurrentLanguage(), registration_date: dayStart(day, zone) },
      body: { tasks },
    }),

  sendIP: (day: string) =>
    // The service spells its flag like this.
    API.post<(Omit<Reply, 'success'> & { sucess?: boolean | null }) | null>('/inv/researchers/sendtopi', {
      queryParams: { language: getCurrentLanguage() },
      body: monthOf(day),
    }),
};
