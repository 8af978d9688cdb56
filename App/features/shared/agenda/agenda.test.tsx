/*
 * Checks which texts and buttons a card shows for slots, taught slots and exams. Each case fills a
 * real store with the place, the person and the menu, renders the card and compares its texts in
 * order.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { userSlice } from '../../../core/user/userSlice';
import { menu } from '../../../navigation/menu';
import { openFeatures } from '../../../testing/openFeatures';
import { additions } from '../additions';
import AdditionsActions from '../additions/additionsSlice';
import { AgendaCard } from './AgendaCard';

// The card is rendered without a navigation container, where the real hook would throw.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));

const MENU = [{ id: 1, key: 'STUDENTS', title: 'My students' }];
/**
 * Times are in UTC, so Madrid shows them an hour later in March. Building 12 matches the place
 * stored below.
 */
const slot = {
  inicio: '2025-03-07T08:00:00Z',
  fin: '2025-03-07T09:30:00Z',
  nombre_asignatura: 'Genetics',
  codigo_asignatura: '26012',
  codigo_grupo: 'G1',
  codigo_actividad: 'T',
  periodo_academico: 2025,
  profesores: [{ nombre_profesor: 'Elena Ríos' }],
  identificador_edificio: 12,
};
const taught = { ...slot, tipo_franja: 'PRF' };
/**
 * No period, subject code or building: neither subject detail nor map can be offered, although a
 * study plan is given.
 */
const exam = { descripcion_asignatura: 'Genetics', fecha_completa_examen: '2025-06-12 10:00', aulas: [] };

test.each([
  ['attended', slot, [], ['09:00 - 10:30', 'Elena Ríos', 'Add', 'Map', 'Subject detail']],
  ['taught', taught, ['AC_ROLL_CALL'], ['09:00 - 10:30', 'Add', 'Map', 'Roll call']],
  ['taught without roll calls', taught, ['STUDENTS_DTL'], ['09:00 - 10:30', 'Add', 'Map', 'My students']],
  ['taught to no group', { ...taught, codigo_grupo: null }, ['AC_ROLL_CALL'], ['09:00 - 10:30', 'Add', 'Map']],
  ['without an end or a place', { ...taught, fin: null, identificador_edificio: null }, [], ['09:00', 'Add']],
  ['an exam', exam, [], ['10:00', 'Add']],
])('what a card tells and offers: %s', async (_name, data, availableScreens, expected) => {
  const { store } = await openFeatures([{ slices: [userSlice], bindings: [] }, menu, additions]);
  // Stored before rendering, so the map button is there at once instead of its placeholder.
  store.dispatch(AdditionsActions.additionsSuccess('places', { 12: { entity: 'installation', id: 601 } }));
  store.dispatch({ type: 'USER_SUCCESS', timeZone: 'Europe/Madrid', availableScreens });
  store.dispatch({ type: 'SET_WEBVIEW_SCREENS', flatScreens: MENU });
  render(
    <Provider store={store}>
      <AgendaCard data={data} studyPlan="501" />
    </Provider>,
  );
  const texts = screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));
  // Subject and group texts are left out; what remains must match in order as well.
  expect(texts.filter((text) => !/Genetics|Group/.test(text))).toEqual(expected);
});
