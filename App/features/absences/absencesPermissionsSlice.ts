/*
 * Defines the part of the store that keeps leave data: several stored lists and a count of
 * changes. Each list brings its initial state, action creators and handlers, and the slice spreads
 * them side by side. A request action carries what its workflow needs to call the API; the success
 * or failure action that the workflow returns then updates the list. Saving has actions of its
 * own, which touch the change count and none of the lists.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { TagItem } from '../../ui/chips/tagItem';
import { type ChangeCount, countChange, countDoubt } from '../shared/changeCount';
import { type StoredList, storedList } from '../shared/lists/storedList';
import type { Collective } from '../shared/rrhh/collectives';
import type {
  AbsenceCollectiveSummary,
  AbsenceCounts,
  AbsenceDays,
  AbsenceExercise,
  AbsenceForm,
  AbsenceRequest,
  AbsenceSummaryItem,
  AbsenceType,
  RequestFilters,
} from './AbsencesPermissionsApi';

/** What is left of one type of leave in one year. */
export interface AbsenceWidgetRow
  extends AbsenceCounts,
    Pick<AbsenceSummaryItem, 'id_ausencia' | 'nombre_ausencia'>,
    Pick<AbsenceExercise, 'ejercicio'> {
  /**
   * The whole record, in the shape that the ABSENCES_DTL route takes as its collective.
   */
  collective: AbsenceCollectiveSummary;
}

export interface AbsenceWidgetGroup {
  /** The collective. */
  name: string;
  /**
   * Not empty when it comes from getAbsencesWidget, which drops groups without rows.
   */
  absences: AbsenceWidgetRow[];
}

/** A year of entitlement, as the form's chips show it. */
export type AbsencePeriod = TagItem<string | number>;

interface AbsencesPermissionsState extends ChangeCount {
  summary: StoredList<AbsenceSummaryItem>;
  collectives: StoredList<Collective>;
  types: StoredList<AbsenceType>;
  filteredData: StoredList<AbsenceRequest>;
  /** The years from which leave of a type can be taken, the latest first. */
  periods: StoredList<AbsencePeriod>;
  typeSummary: StoredList<AbsenceExercise>;
  /** One number, in a list like every other answer: the same number again is an answer too. */
  durationDays: StoredList<string>;
  /**
   * After a failure newPage is null; an empty list means that no collective has leave to show.
   */
  widgetData: StoredList<AbsenceWidgetGroup>;
}

/**
 * Merges the state into the store's type, so that selectors can read it. The key has to match the
 * name given to defineSlice.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    absencesPermissions: AbsencesPermissionsState;
  }
}

/**
 * The first name is the field in the state, the second the stem of the actions: this list fills
 * summary through absencesPermissionsRequest, Success and Failure. The function builds what the
 * request carries, with pages counted from 0.
 */
const summary = storedList<AbsenceSummaryItem>()('summary', 'absencesPermissions', (page = 0) => ({ page }));
const collectives = storedList<Collective>()('collectives', 'collectives', () => ({}));
const types = storedList<AbsenceType>()('types', 'absenceTypes', (collective: string, page = 0) => ({
  collective,
  page,
}));
const filteredData = storedList<AbsenceRequest>()(
  'filteredData',
  'absencesPermissionsFilteredData',
  (filters: RequestFilters, page = 0) => ({ filters, page }),
);
const periods = storedList<AbsencePeriod>()(
  'periods',
  'absencePeriods',
  (collective: string, absenceType: AbsenceType['id_ausencia']) => ({ collective, absenceType }),
);
const typeSummary = storedList<AbsenceExercise>()(
  'typeSummary',
  'absenceTypeSummary',
  (collective: string, absenceType: AbsenceType['id_ausencia']) => ({ collective, absenceType }),
);
const durationDays = storedList<string>()('durationDays', 'absenceDurationDays', (days: AbsenceDays) => ({ days }));
const widgetData = storedList<AbsenceWidgetGroup>()('widgetData', 'widgetData', () => ({}));
/**
 * The parts are merged by key, so two lists with the same field or action stem would overwrite
 * each other without an error.
 */
export const absencesPermissionsSlice = defineSlice(
  'absencesPermissions',
  {
    ...summary.INITIAL_STATE,
    ...collectives.INITIAL_STATE,
    ...types.INITIAL_STATE,
    ...filteredData.INITIAL_STATE,
    ...periods.INITIAL_STATE,
    ...typeSummary.INITIAL_STATE,
    ...durationDays.INITIAL_STATE,
    ...widgetData.INITIAL_STATE,
    changeCount: 0,
  },
  {
    ...summary.creators,
    ...collectives.creators,
    ...types.creators,
    ...filteredData.creators,
    ...periods.creators,
    ...typeSummary.creators,
    ...durationDays.creators,
    ...widgetData.creators,
    absencesPermissionsSaveRequest: (form: AbsenceForm) => ({ form }),
    absencesPermissionsSaveSuccess: (saveMessage?: string | null) => ({ saveMessage }),
    // A failure can still raise changeCount: a lost answer does, as the request may have been
    // filed, but a refusal doesn't.
    absencesPermissionsSaveFailure: (saveMessage?: string) => ({ saveMessage }),
  },
  {
    ...summary.handlers,
    ...collectives.handlers,
    ...types.handlers,
    ...filteredData.handlers,
    ...periods.handlers,
    ...typeSummary.handlers,
    ...durationDays.handlers,
    ...widgetData.handlers,
    absencesPermissionsSaveSuccess: countChange,
    absencesPermissionsSaveFailure: countDoubt,
  },
);

export const { Types: AbsencesPermissionsTypes, Actions: AbsencesPermissionsActions } = absencesPermissionsSlice;
export default AbsencesPermissionsActions;
