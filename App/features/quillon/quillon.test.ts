/*
 * Tests the two calculations behind the virtual campus screen: the academic year of a day, and the
 * grouping of a flat list of courses into study plans and subjects. The grouping is tested through
 * the store, from request to resulting state.
 */
import dayjs from '../../core/dayjs';
import { openFeatures } from '../../testing/openFeatures';
import { quillon } from '.';
import QuillonActions from './quillonSlice';
import { academicYearOf } from './quillonWorkflows';

// The year turns between the first two days: four months added to 31 August give December 2026, so
// 2025-26, and to 1 September January 2027, so 2026-27. The last case shows the two-digit end
// rolling over to 00.
test.each([
  ['2026-08-31', '2025-26'],
  ['2026-09-01', '2026-27'],
  ['2028-02-29', '2027-28'],
  ['2099-09-01', '2099-00'],
])('%s lies in the academic year %s', (day, year) => {
  expect(academicYearOf(dayjs(day))).toBe(year);
});

test('courses come by subject and study plan, whatever form their codes have', async () => {
  const courses = [
    { fullname: 'A1', plancode: 5, planname: 'Biology', subject: 10, subjectname: 'Genetics' },
    { fullname: 'welcome' },
    { fullname: 'A2', plancode: '5', subject: '10' },
    { fullname: 'B1', plancode: 6, planname: 'Seas', subject: 10 },
    { fullname: 'safety', plancode: null, subject: null },
  ];
  const path = '/ac1/utilities/studentcourses';
  const { ask, answers } = await openFeatures([quillon], { [path]: courses });
  const plans = async () => {
    const state = (await ask(QuillonActions.quillonRequest())).quillon;
    return state.plans?.map(({ name, subjects }) => [
      name,
      ...subjects.map((subject) => [subject.name, ...subject.groups.map(({ fullname }) => fullname)]),
    ]);
  };
  // B1 names plan 6 but follows its subject, whose first course has plan 5, so Seas is left
  // without subjects. The missing codes of welcome and the null codes of safety count as one.
  expect(await plans()).toEqual([
    ['Biology', ['Genetics', 'A1', 'A2', 'B1']],
    [undefined, [undefined, 'welcome', 'safety']],
    ['Seas'],
  ]);
  answers[path] = null;
  expect(await plans()).toEqual([]);
  // A text in place of a list makes the request fail; the plans stay null and the optional chain
  // gives undefined, unlike the empty list after a null answer.
  answers[path] = 'Service stopped';
  expect(await plans()).toBeUndefined();
});
