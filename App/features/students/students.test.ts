/*
 * Runs the students feature against canned answers for each path and checks the state that every
 * request leaves behind. The groups and the students are asked for separately, so a failure of one
 * must leave the data and the error flag of the other alone.
 */
import { openFeatures } from '../../testing/openFeatures';
import { students } from '.';
import StudentsActions from './studentsSlice';

const GROUPS = '/ac/teaching/groupslist';
const STUDENTS = '/ac/teaching/studentsgroups';

test('groups and students fail apart, and the students found tell what they answer', async () => {
  const found = [{ codigo_asignatura: 'S1', grupos: [{ codigo_grupo: 'G1', alumnos: [{ codigo_persona: 7 }] }] }];
  const { ask, answers, calls } = await openFeatures([students], {
    [GROUPS]: new Error('down'),
    [STUDENTS]: { items: found, hasMore: true },
  });
  const question = { periodId: '2026-27', search: '' };
  await ask(StudentsActions.studentsRequest(question));
  // The question names no page, so page falls back to 0.
  expect(calls[0]?.queryParams).toMatchObject({ academic_period: '2026-27', student_name: undefined, page: 0 });
  expect((await ask(StudentsActions.subjectsTeacherRequest('2026-27'))).students).toMatchObject({
    subjects: [],
    isServiceError: true,
    students: found,
    studentsQuestion: question,
    studentsHasMorePages: true,
    isDetailServiceError: false,
  });

  // An answer without items counts as a failure. The students found before are gone because the
  // new request clears them, not because of the failure.
  answers[STUDENTS] = { message: 'Not now' };
  expect((await ask(StudentsActions.studentsRequest({ groupCode: 'G2' }))).students).toMatchObject({
    students: null,
    studentsQuestion: { groupCode: 'G2' },
    isDetailServiceError: true,
  });
});
