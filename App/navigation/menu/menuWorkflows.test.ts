/*
 * Checks how getWebviewOwnContent turns the service's texts into lists, and how it reports a text
 * it can't parse. The helper load runs the workflow without a store against a mocked MenuApi and
 * returns the actions it put, which the tests compare with the expected ones.
 */
import { runSaga } from 'redux-saga';
import { MenuApi, type OwnContentReplyItem } from '../../core/menu/MenuApi';
import WebViewActions from '../../core/menu/webviewSlice';
import { getWebviewOwnContent } from './menuWorkflows';

// An empty object takes the place of the real API module, as the one call that is needed gets
// mocked in load.
jest.mock('../../core/api/API', () => ({ API: {} }));
jest.mock('../../platform/preferences', () => ({ DevicePreferences: { getItem: async () => '3' } }));

const place = '{"direccion":"Calle Inventada 1","lat":"40.1","lng":"-3.2"}';

/**
 * The workflow's actions land in an array through dispatch. Awaiting toPromise makes sure that it
 * has ended before the array is read.
 */
async function load(sections: OwnContentReplyItem[]) {
  jest.spyOn(MenuApi, 'getOwnContentDetail').mockResolvedValue({ data: sections, headers: {} });
  const put: unknown[] = [];
  await runSaga(
    { dispatch: (action) => put.push(action) },
    getWebviewOwnContent,
    MenuApi,
    WebViewActions.ownContentDetailRequest(7),
  ).toPromise();
  return put;
}

// The input covers the awkward forms: objects side by side without brackets, a comma after the
// last location, spaces round the comma between videos, and two videos with one title. toEqual
// ignores undefined properties, so the second video's missing title needs no mention.
test('own content: texts become lists', async () => {
  const put = await load([
    {
      name: 'Library',
      content: '<p>Open</p>',
      file_pdf:
        '{"name":"Rules","url":"https://campus.example/a.pdf"},{"name":"Plan","url":"https://campus.example/b.pdf"}',
      related_links: '',
      location: `${place},${place},`,
      video_link: 'https://video.example/1 , https://video.example/2',
      video_title: 'Tour',
    },
  ]);
  expect(put).toEqual([
    WebViewActions.ownContentDetailSuccess([
      {
        name: 'Library',
        content: '<p>Open</p>',
        files: [
          { name: 'Rules', url: 'https://campus.example/a.pdf' },
          { name: 'Plan', url: 'https://campus.example/b.pdf' },
        ],
        locations: [JSON.parse(place), JSON.parse(place)],
        videos: [{ link: 'https://video.example/1', title: 'Tour' }, { link: 'https://video.example/2' }],
      },
    ]),
  ]);
});

// Wrapped in brackets, the cut-off object is still no JSON; the parser throws and the workflow's
// catch puts the failure.
test('own content: an unreadable list fails the request', async () => {
  expect(await load([{ name: 'Library', related_links: '{"name":' }])).toEqual([
    expect.objectContaining({ type: 'OWN_CONTENT_DETAIL_FAILURE' }),
  ]);
});
