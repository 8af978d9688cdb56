/*
 * Runs the degrees feature against canned answers, keyed by path, and checks the state that its
 * requests leave behind. The first test follows one list through sorting, chips and push topics;
 * the second sends the same bad answer to all three requests and compares their flags.
 */
import { notifications } from '../../navigation/notifications';
import { openFeatures } from '../../testing/openFeatures';
import { degrees } from '.';
import DegreesActions from './degreesSlice';

jest.mock('../../core/user/UserApi', () => ({ UserApi: { refreshToken: async () => ({ data: {} }) } }));
jest.mock('../../platform/push', () => ({ getToken: async () => 'token' }));

const { degreesRequest, titleImageRequest, widgetDegreesRequest } = DegreesActions;
const LIST = '/dk/titles/usertitles';
const IMAGE = '/dk/titles/imagetitle';
/**
 * Has the shape from which failureStatus reads 401. The plain errors further down carry no
 * response and so count as real failures.
 */
const refused = Object.assign(new Error('Unknown error'), { response: { statusCode: 401 } });

test('degrees come newest first, with a chip for each type of document and a push topic for each programme', async () => {
  // Ids 1 and 4 share a date and keep their order, and 2 has no date and goes last, which gives 3,
  // 1, 4, 2. Code 903 is a number and gets no topic, while the repeated 501 gets one.
  const titulos = [
    { id: 1, fecha_expedicion: '2019-07-15', tipo_documento: 'Official', cod_titulacion: '501' },
    { id: 2, tipo_documento: 'Official', cod_titulacion: '501' },
    { id: 3, fecha_expedicion: '2022-03-08', tipo_documento: 'Own', cod_titulacion: 903 },
    { id: 4, fecha_expedicion: '2019-07-15', cod_titulacion: '502' },
  ];
  const { ask, calls } = await openFeatures([degrees, notifications], {
    [LIST]: { titulos },
    '/notif/topics/createtopic': { message: 'Created' },
  });
  const state = (await ask(degreesRequest())).degrees;
  expect(state.degrees?.map(({ id }) => id)).toEqual([3, 1, 4, 2]);
  expect(state.degreeTypes?.map(({ tid }) => tid)).toEqual(['Own', 'Official']);
  // Topic calls may still be under way when the list is answered, so the test waits before it
  // reads them.
  await new Promise((resolve) => setTimeout(resolve, 20));
  const created = calls.filter(({ path }) => path.includes('createtopic')).map((call) => call.queryParams?.topic_name);
  expect(created).toEqual(['DK501', 'DK502']);
});

test('whom the service refuses with a new token as well has no degrees; every other failure is told as one', async () => {
  const { ask, answers } = await openFeatures([degrees]);
  const outcome = async (answer: unknown) => {
    Object.assign(answers, { [LIST]: answer, [IMAGE]: answer });
    await ask(degreesRequest());
    await ask(widgetDegreesRequest());
    return (await ask(titleImageRequest(8101))).degrees;
  };
  const idle = { loading: false, loadingWidget: false, loadingDetail: false, titleImage: null, degreeTypes: null };
  const told = (isError: boolean) => ({
    isServiceError: isError,
    isWidgetServiceError: isError,
    isImageServiceError: isError,
  });
  expect(await outcome(refused)).toMatchObject({ ...idle, ...told(false), degrees: [], widgetDegrees: [] });
  for (const answer of [new Error('down'), { titulos: null }, '']) {
    // The refused run left both lists as []; a failure has to bring them back to null.
    expect(await outcome(answer)).toMatchObject({ ...idle, ...told(true), degrees: null, widgetDegrees: null });
  }
});
