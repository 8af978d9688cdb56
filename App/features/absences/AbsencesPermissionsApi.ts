import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { FilePayload } from '../../core/pickFile';
import { dayEnd, dayStart, type ZoneName } from '../../core/zoneDates';
import type { PagedResponse } from '../shared/answerWith';

type Code = string | number;

/** How much leave of a year there is. */
export interface AbsenceCounts {
  disponibles?: Code | null;
  pendientes?: Code | null;
  solicitados?: Code | null;
  aprobados?: Code | null;
}

/** A year of entitlement. */
export interface AbsenceExercise {
  ejercicio?: Code | null;
  /** Only the first row counts. */
  resumen?: AbsenceCounts[] | null;
}

export interface AbsenceCollectiveSummary {
  codigo_colectivo?: Code | null;
  ejercicios?: AbsenceExercise[] | null;
}

/** A type of leave with what is left of it, for each collective that the person belongs to. */
export interface AbsenceSummaryItem {
  id_ausencia?: Code | null;
  nombre_ausencia?: string | null;
  colectivos?: AbsenceCollectiveSummary[] | null;
}

/** The flags are set when they read "true". */
export interface AbsenceType {
  id_ausencia?: Code | null;
  nombre_ausencia?: string | null;
  /** Only working days count, and the back end knows which those are. */
  dias_habiles?: string | null;
  /** It takes some hours of one day. */
  horas?: string | null;
  /** The university fixes its days. */
  tiene_fecha_fijo?: string | null;
  fecha_fijo_desde?: string | null;
  fecha_fijo_hasta?: string | null;
  /** Whoever asks for it sees how much is left. */
  tiene_resumen_al_insertar?: string | null;
}

/** What an employee has asked for. */
export interface AbsenceRequest {
  estado?: string | null;
  ejercicio?: Code | null;
  id_ausencia?: Code | null;
  /** As people read it. */
  duracion?: string | null;
  fecha_inicio?: string | null;
  fecha_fin?: string | null;
}

/** Which requests a list shows; the days are the first and the last one. */
export interface RequestFilters {
  collective?: string;
  absenceType?: Code | null;
  startDate?: string | null;
  endDate?: string | null;
}

/** Days of leave whose number the back end knows. */
export interface AbsenceDays {
  collective?: string;
  typeId?: Code | null;
  period?: Code;
  startDate: string;
  endDate: string;
}

/** A new request, as it was filled in. */
export interface AbsenceForm {
  collective?: string;
  typeId?: Code | null;
  period?: Code;
  startDate?: string | null;
  endDate?: string | null;
  /** A time like "01:30": how long it takes. */
  time?: string | null;
  durationDays?: string;
  reason?: string;
  file?: FilePayload | null;
}

declare module '../../core/routes' {
  interface OwnParameters {
    ABSENCES_DTL: {
      collective: AbsenceCollectiveSummary;
      absenceId: AbsenceSummaryItem['id_ausencia'];
      absenceName: AbsenceSummaryItem['nombre_ausencia'];
    };
  }
}

export const AbsencesPermissionsApi = {
  getSummary: (page: number, collective_code?: string, absence_id?: Code | null) =>
    API.get<PagedResponse<AbsenceSummaryItem>>('/rrhh/license/absencesummary', {
      queryParams: { language: getCurrentLanguage(), page, collective_code, absence_id },
    }),

  getTypes: (page: number, collective_code: string) =>
    API.get<PagedResponse<AbsenceType>>('/rrhh/license/absencetypes', {
      queryParams: { language: getCurrentLanguage(), collective_code, page },
    }),

  getPeriods: (collective_code: string, absence_id: AbsenceType['id_ausencia']) =>
    API.get<PagedResponse<AbsenceExercise>>('/rrhh/license/availableexcercises', {
      queryParams: { language: getCurrentLanguage(), collective_code, absence_id },
    }),

  getFilteredData: ({ collective, absenceType, startDate, endDate }: RequestFilters, page: number, zone: ZoneName) =>
    API.get<{ solicitudes?: AbsenceRequest[] | null; hasMorePages?: boolean | null }>('/rrhh/license/absencedetail', {
      queryParams: {
        language: getCurrentLanguage(),
        collective_code: collective,
        from_date: dayStart(startDate, zone),
        to_date: dayEnd(endDate, zone),
        absence_id: absenceType,
        page,
      },
    }),

  getDurationDays: ({ collective, typeId, period, startDate, endDate }: AbsenceDays, zone: ZoneName) =>
    API.get<{ numero?: number | null }>('/rrhh/license/daysrequested', {
      numbers: ['numero'],
      queryParams: {
        language: getCurrentLanguage(),
        collective_code: collective,
        absence_id: typeId,
        exercise_id: period,
        from_date: dayStart(startDate, zone),
        to_date: dayStart(endDate, zone),
      },
    }),

  save: (
    persona: string | null,
    { collective, typeId, period, startDate, endDate, time, durationDays, reason, file }: AbsenceForm,
    zone: ZoneName,
  ) => {
    const [hours, minutes] = (time ?? '').split(':').map(Number);
    return API.post<{ success?: boolean; message?: string | null }>('/rrhh/license/absencerequest', {
      queryParams: { language: getCurrentLanguage() },
      body: {
        persona,
        codigo_colectivo: collective,
        id_ausencia: typeId,
        ejercicio: period,
        fecha_desde: dayStart(startDate, zone),
        fecha_hasta: dayStart(endDate, zone),
        numero_dias: durationDays || undefined,
        numero_horas: hours || undefined,
        numero_minutos: minutes || undefined,
        motivo: reason || undefined,
        archivo: file?.content,
        nombre_archivo: file?.name,
        content_type: file?.type,
      },
    });
  },
};
