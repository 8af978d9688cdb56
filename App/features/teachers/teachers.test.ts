/*
 * Runs a teachers request through the feature's own slice and workflow against a prepared answer,
 * and checks both the resulting state and the query sent.
 */
import { openFeatures } from '../../testing/openFeatures';
import { teachers } from '.';
import TeachersActions from './teachersSlice';

test('teachers have their full names, and a subject without any fails no other', async () => {
  // The first subject has null for its teachers, the case that would break a plain map over them.
  const { ask, calls } = await openFeatures([teachers], {
    '/ac1/teaching/teachersprogram': {
      items: [
        { nombre_asignatura: 'Ecology', profesores: null },
        { nombre_asignatura: 'Genetics', profesores: [{ nombre_profesor: 'Elena', primer_apellido: 'Ríos' }] },
      ],
      hasMore: true,
    },
  });
  // No page is given, so the action's default of 0 applies.
  const state = (await ask(TeachersActions.teachersRequest('501', '2026-27', ''))).teachers;
  expect(state.teachers?.map(({ profesores }) => profesores?.map(({ nombre_profesor }) => nombre_profesor))).toEqual([
    [],
    ['Elena Ríos'],
  ]);
  // The flag is taken over from the answer's hasMore.
  expect(state).toMatchObject({ hasMorePages: true, loading: false, isServiceError: false });
  expect(calls[0]?.queryParams).toMatchObject({ program_code: '501', academic_period: '2026-27', page: 0 });
  // The empty search given above must leave the query without a name.
  expect(calls[0]?.queryParams?.teacher_name).toBeUndefined();
});
