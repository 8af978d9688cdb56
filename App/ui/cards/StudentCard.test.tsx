/*
 * Checks when the card asks for a photo, which picture it shows, and where a press on the web link
 * leads. Each case renders the card through `setUp`, on a store whose state never changes, and
 * reads the actions from the spy that it returns.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { openLink } from '../../platform/links';
import { StudentCard, type StudentCardProps } from './StudentCard';

jest.mock('../../platform/links', () => ({ openLink: jest.fn(() => Promise.resolve()) }));

const ana = { nombre_alumno: 'Ana Ejemplo', persona: 7, informacion_complementaria: 'campus.example' };

/**
 * The spy must be in place before the render, because the card may dispatch from its first effect.
 * It only records the actions. `props` come after `data`, so a case can replace the person too.
 */
function setUp(props: Partial<StudentCardProps>, images = {}, availableScreens: string[] = []) {
  const store = createStore(() => ({ photos: { images }, config: {}, user: { availableScreens } }));
  const dispatch = jest.spyOn(store, 'dispatch').mockImplementation((action) => action);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  render(<StudentCard data={ana} {...props} />, { wrapper });
  return dispatch;
}

const request = { type: 'STUDENTS_DOWNLOAD_PHOTO_REQUEST', idStudent: '7' };

// Each row holds the name, the props, the photos by id, the expected actions and the number of
// labelled pictures. An id missing from the photos means not asked for yet, while null means that
// none was found: only the latter shows the neutral picture.
test.each([
  ['asked for while there is none', {}, {}, [request], 0],
  ['not asked for where the caller chose', { image: null }, {}, [], 0],
  ['shown', {}, { 7: 'data:image/jpeg;base64,AA' }, [], 1],
  ['replaced by a neutral picture when none was found', { image: null }, { 7: null }, [], 1],
  ['replaced for a person who has no id to ask with', { data: { nombre_alumno: 'Ana Ejemplo' } }, {}, [], 1],
])('the photo is %s', (_case, props, images, actions, pictures) => {
  const dispatch = setUp(props, images);
  // Flattening turns the calls' argument lists into a plain list of actions, so a second request
  // would fail the case too.
  expect(dispatch.mock.calls.flat()).toEqual(actions);
  expect(screen.queryAllByLabelText(/^(photo|foto).*Ana Ejemplo/)).toHaveLength(pictures);
});

test("a person's page opens inside the app where that screen is available", () => {
  const navigate = jest.fn();
  const link = /^(Website|Web|Pàgina web)/;
  setUp({ image: null, navigation: { navigate } });
  fireEvent.press(screen.getByLabelText(link));
  expect(openLink).toHaveBeenCalledWith('campus.example');
  screen.unmount();

  const dispatch = setUp({ image: null, navigation: { navigate } }, {}, ['EXTERNAL_LINK']);
  fireEvent.press(screen.getByLabelText(link));
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ data: expect.objectContaining({ url: 'campus.example' }) }),
  );
  expect(navigate.mock.calls[0]?.[0]).toBe('EXTERNAL_LINK');
  // The count still includes the press in the first half, so one call proves that the second press
  // didn't leave the app.
  expect(openLink).toHaveBeenCalledTimes(1);
});
