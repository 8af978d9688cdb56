import isEqual from 'fast-deep-equal';
import { defineSlice } from '../../core/store/defineSlice';
import type { AcademicSubject, GroupStudent } from '../shared/academic/subject';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import type { AttendanceDateRange, AttendanceGroup, AttendanceQuestion, AttendedGroup } from './AssistControlApi';
import {
  type AttendanceEntry,
  areSaved,
  changedMarks,
  isPresent,
  type Marks,
  markStudents,
  toMarks,
  toRollCall,
} from './marks';

interface RollCall {
  /** What was saved since the list was asked for. */
  saved?: Marks;
  /** What of the last save was marked here, for every opening of the screen, until the back end has it. */
  sent?: Marks;
  /** That failed, with the back end's own words if there were any. */
  failure?: { words?: string };
  /** What was marked since, each for the opening that it was made on. */
  unsent: Readonly<Record<string, Marks>>;
}

/** The roll call of a group on a day, as one opening of the screen sees it. */
export interface OpenedRollCall {
  name: string;
  opening?: number;
}

const subjects = publishedList<AcademicSubject>()(
  'subjects',
  'assistControlSubjects',
  (periodId: string, page = 0) => ({
    periodId,
    page,
  }),
);

type AssistControlState = PublishedListState<'subjects', AcademicSubject> & {
  /** The group asked for last; its students are missing while they load, unless they are only asked for again. */
  groupData: AttendanceGroup | null;
  /** All students of the question are there, be they those of an earlier answer. */
  isGroupWhole: boolean;
  /** Tells whose they are: two screens ask for students, each for those of its group. */
  groupQuestion: AttendanceQuestion | null;
  detailHasMorePages: boolean;
  loadingGroup: boolean;
  isDetailServiceError: boolean;
  availableDates: AttendanceDateRange | null;
  /** The group whose dates these are. */
  datesOf: AttendedGroup | null;
  loadingDates: boolean;
  isDatesServiceError: boolean;
  /** What was marked, by group and day. It outlives the screen, which a step back may mount anew. */
  rollCalls: Record<string, RollCall | undefined>;
};

declare module '../../core/store/StoreState' {
  interface StoreState {
    assistControl: AssistControlState;
  }
}

const groupKey = ({ periodId, subjectCode, groupCode, activityCode }: AttendedGroup): string =>
  [periodId, subjectCode, groupCode, activityCode].join('/');

export const isSameGroup = (one: AttendedGroup | null, other: AttendedGroup | null): boolean =>
  one !== null && other !== null && groupKey(one) === groupKey(other);

/** Names the roll call of one group on one day, whoever of its students is on show. */
export const rollCallOf = (question: AttendanceQuestion): string => `${groupKey(question)}/${question.day}`;

const overlay = (below?: Marks, marks?: Marks) => (below && marks ? { ...below, ...marks } : (marks ?? below));

/** The marks that lie over the list there, the latest on top. */
export function marksOf(
  { rollCalls }: Pick<AssistControlState, 'rollCalls'>,
  { name, opening }: OpenedRollCall,
): Marks | undefined {
  const { saved, sent, unsent = {} } = rollCalls[name] ?? {};
  return overlay(overlay(saved, sent), unsent[String(opening)]);
}

/** There are marks that the back end may not have, be they on their way or not. */
export function isUnsaved({ rollCalls }: Pick<AssistControlState, 'rollCalls'>, { name, opening }: OpenedRollCall) {
  const { sent, unsent = {} } = rollCalls[name] ?? {};
  return unsent[String(opening)] !== undefined || sent !== undefined;
}

/** Something would be lost without a save: marks may have been taken back. */
export function isChanged(
  state: Pick<AssistControlState, 'rollCalls'>,
  opened: OpenedRollCall,
  students: readonly GroupStudent[],
) {
  const saved = state.rollCalls[opened.name]?.saved;
  return !areSaved(marksOf(state, opened) ?? {}, toRollCall(saved, students));
}

/** Who lost the answer to a save finds the marks in the list. */
function withoutRecorded(rollCall: RollCall, students: readonly GroupStudent[]): RollCall {
  const { sent, failure, ...others } = rollCall;
  const isRecorded = failure && sent && areSaved(sent, toRollCall(undefined, students));
  return isRecorded ? others : rollCall;
}

/** The students on show, if they are those of that roll call, as the back end is known to have them. */
function knownStudents({ groupData, groupQuestion, rollCalls }: AssistControlState, name: string): GroupStudent[] {
  if (!groupQuestion || rollCallOf(groupQuestion) !== name) return [];
  const students = groupData?.alumnos ?? [];
  const saved = rollCalls[name]?.saved;
  if (!saved) return students;
  return students.map((student) => ({ ...student, asistencia_alumno: isPresent(saved, student) ? 'S' : 'N' }));
}

const mapMarks = (unsent: RollCall['unsent'], change: (marks: Marks) => Marks): RollCall['unsent'] =>
  Object.fromEntries(Object.entries(unsent).map(([opening, marks]) => [opening, change(marks)]));

const withoutSent = (unsent: RollCall['unsent'] = {}, students: readonly AttendanceEntry[]): RollCall['unsent'] =>
  Object.fromEntries(Object.entries(unsent).filter(([, marks]) => !areSaved(marks, students)));

export const assistControlSlice = defineSlice(
  'assistControl',
  {
    ...subjects.INITIAL_STATE,
    groupData: null,
    isGroupWhole: false,
    groupQuestion: null,
    detailHasMorePages: false,
    loadingGroup: false,
    isDetailServiceError: false,
    availableDates: null,
    datesOf: null,
    loadingDates: false,
    isDatesServiceError: false,
    rollCalls: {},
  },
  {
    ...subjects.creators,
    /** Without a page the whole group is meant. */
    assistControlGroupRequest: (question: AttendanceQuestion, page?: number) => ({ question, page }),
    /** The whole group as far as it has come. */
    assistControlGroupPart: (groupData: AttendanceGroup) => ({ groupData }),
    assistControlGroupSuccess: (groupData: AttendanceGroup, hasMorePages: boolean) => ({ groupData, hasMorePages }),
    assistControlGroupFailure: (error: string) => ({ error }),
    assistControlDatesRequest: (group: AttendedGroup) => ({ group }),
    assistControlDatesSuccess: (availableDates: AttendanceDateRange) => ({ availableDates }),
    assistControlDatesFailure: (error: string) => ({ error }),
    assistControlMark: (rollCall: OpenedRollCall, students: readonly GroupStudent[], isPresent: boolean) => ({
      rollCall,
      students,
      isPresent,
    }),
    /** An outdated list isn't sent: it was asked for again in vain, and would undo what others have saved since. */
    assistControlUpdateStudentsRequest: (
      students: AttendanceEntry[],
      question: AttendanceQuestion,
      isOutdated?: boolean,
    ) => ({ students, question, isOutdated }),
    assistControlUpdateStudentsSuccess: (students: AttendanceEntry[], question: AttendanceQuestion) => ({
      students,
      question,
    }),
    assistControlUpdateStudentsFailure: (question: AttendanceQuestion, error?: string) => ({ question, error }),
  },
  {
    ...subjects.handlers,
    assistControlGroupRequest: (state, { question, page }) => {
      const { groupData, groupQuestion, rollCalls } = state;
      const isGroupWhole = page === undefined && state.isGroupWhole && isEqual(groupQuestion, question);
      const name = rollCallOf(question);
      const rollCall = rollCalls[name];
      const students = knownStudents(state, name);
      return {
        groupData: isSameGroup(groupQuestion, question)
          ? { ...groupData, alumnos: isGroupWhole ? students : null }
          : null,
        isGroupWhole,
        groupQuestion: question,
        loadingGroup: true,
        isDetailServiceError: false,
        // The answer brings what was saved, and what others have saved since; a mark that was taken back hides nothing of it.
        rollCalls: rollCall
          ? {
              ...rollCalls,
              [name]: {
                ...rollCall,
                saved: undefined,
                unsent: mapMarks(rollCall.unsent, (marks) => changedMarks(marks, toRollCall(rollCall.sent, students))),
              },
            }
          : rollCalls,
      };
    },
    assistControlGroupPart: (state, { groupData }) =>
      state.isGroupWhole ? undefined : { groupData: { ...state.groupData, ...groupData } },
    assistControlGroupSuccess: (state, { groupData, hasMorePages }) => {
      const name = state.groupQuestion ? rollCallOf(state.groupQuestion) : '';
      const rollCall = state.rollCalls[name];
      return {
        groupData: { ...state.groupData, ...groupData },
        isGroupWhole: true,
        detailHasMorePages: hasMorePages,
        loadingGroup: false,
        rollCalls: rollCall
          ? { ...state.rollCalls, [name]: withoutRecorded(rollCall, groupData.alumnos ?? []) }
          : state.rollCalls,
      };
    },
    assistControlGroupFailure: ({ groupData, isGroupWhole }) => ({
      // Without the last pages the group would look whole.
      groupData: isGroupWhole ? groupData : groupData && { ...groupData, alumnos: null },
      loadingGroup: false,
      isDetailServiceError: true,
    }),
    assistControlDatesRequest: ({ availableDates, datesOf }, { group }) => ({
      availableDates: isSameGroup(datesOf, group) ? availableDates : null,
      datesOf: group,
      loadingDates: true,
      isDatesServiceError: false,
    }),
    assistControlDatesSuccess: (_state, { availableDates }) => ({ availableDates, loadingDates: false }),
    assistControlDatesFailure: () => ({ loadingDates: false, isDatesServiceError: true }),
    assistControlMark: (state, { rollCall, students, isPresent }) => {
      const { name, opening } = rollCall;
      const { unsent, ...others } = state.rollCalls[name] ?? {};
      const marks = markStudents(unsent?.[String(opening)], students, isPresent);
      return {
        rollCalls: { ...state.rollCalls, [name]: { ...others, unsent: { ...unsent, [String(opening)]: marks } } },
      };
    },
    assistControlUpdateStudentsRequest: (state, { question, students }) => {
      const name = rollCallOf(question);
      const { saved, sent: doubtful, unsent } = state.rollCalls[name] ?? {};
      // If it fails, the others are still as the next list has them. What a failed save has sent may have been recorded.
      const known = toRollCall(saved, knownStudents(state, name));
      const sent = changedMarks(
        toMarks(students),
        known.filter(({ persona }) => !doubtful?.[String(persona)]),
      );
      return { rollCalls: { ...state.rollCalls, [name]: { saved, sent, unsent: withoutSent(unsent, students) } } };
    },
    assistControlUpdateStudentsSuccess: ({ rollCalls }, { question, students }) => {
      const name = rollCallOf(question);
      const unsent = withoutSent(rollCalls[name]?.unsent, students);
      const saved = { ...rollCalls[name]?.saved, ...toMarks(students) };
      return { rollCalls: { ...rollCalls, [name]: { saved, unsent } } };
    },
    assistControlUpdateStudentsFailure: ({ rollCalls }, { question, error: words }) => {
      const name = rollCallOf(question);
      const rollCall = rollCalls[name];
      return rollCall && { rollCalls: { ...rollCalls, [name]: { ...rollCall, failure: { words } } } };
    },
  },
);

export const { Types: AssistControlTypes, Actions: AssistControlActions } = assistControlSlice;
export default AssistControlActions;
