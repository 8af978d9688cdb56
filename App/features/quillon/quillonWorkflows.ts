import { call } from 'typed-redux-saga';
import { now } from '../../core/clock';
import type { Dayjs } from '../../core/dayjs';
import { infoLog } from '../../core/logs';
import { answerWith, readList } from '../shared/answerWith';
import type { QuillonApi, QuillonCourse } from './QuillonApi';
import QuillonActions, { type QuillonPlan } from './quillonSlice';

/** The academic year of a day, "2026-27"; it begins in September. */
export function academicYearOf(day: Dayjs): string {
  const start = day.add(4, 'month').year() - 1;
  return `${start}-${String(start + 1).slice(-2)}`;
}

/** The first of each code; some records have it as a number and others as a text. */
function firstOfEach<Item>(items: Item[], codeOf: (item: Item) => QuillonCourse['subject']): Item[] {
  const byCode = new Map<string, Item>();
  for (const item of items) {
    const code = String(codeOf(item) ?? '');
    if (!byCode.has(code)) byCode.set(code, item);
  }
  return [...byCode.values()];
}

const isSame = (one: QuillonCourse['subject'], other: QuillonCourse['subject']) =>
  String(one ?? '') === String(other ?? '');

/** The courses by subject, and the subjects by the study plan of their first course. */
function toPlans(courses: QuillonCourse[]): QuillonPlan[] {
  const subjects = firstOfEach(courses, ({ subject }) => subject).map(({ subject, subjectname, plancode }) => ({
    code: subject,
    name: subjectname,
    plancode,
    groups: courses.filter((course) => isSame(course.subject, subject)),
  }));
  return firstOfEach(courses, ({ plancode }) => plancode).map(({ plancode, planname }) => ({
    tid: plancode,
    name: planname,
    subjects: subjects.filter((subject) => isSame(subject.plancode, plancode)),
  }));
}

export const getQuillon = (api: typeof QuillonApi) =>
  answerWith(QuillonActions.quillonFailure, function* () {
    const { data } = yield* call(api.getQuillon, academicYearOf(now()));
    const courses = readList<QuillonCourse>(data ?? [], 'Wrong data received after virtual campus api call');
    infoLog('Quillon OK');
    return QuillonActions.quillonSuccess(toPlans(courses));
  });
