/*
 * Checks checkWebview from the back end's reply to the finished menu. Only getMenu and the stored
 * campus are replaced, so parsing, grouping, sorting and the handling of failures all run for
 * real.
 */
import { MenuApi, type MenuReply, type MenuReplyItem } from './MenuApi';
import { checkWebview } from './menuBuilding';

jest.mock('../api/API', () => ({ API: {} }));
jest.mock('../../platform/preferences', () => ({ DevicePreferences: { getItem: async () => '3' } }));

/**
 * Takes unknown data, so that a test can also answer with shapes that the reply type forbids.
 */
const answer = (data: unknown) =>
  jest.spyOn(MenuApi, 'getMenu').mockResolvedValue({ data: data as MenuReply, headers: {} });

/**
 * A web-view page by default; a test overrides only the fields it is about.
 */
const page = (nid: string | number, section: string | number, more?: Partial<MenuReplyItem>): MenuReplyItem => ({
  nid,
  section,
  title: `Page ${nid}`,
  webview_type: 'EXTERNAL_LINK',
  url: `https://campus.example/${nid}`,
  ...more,
});

const ids = (entries: { id: string | number }[] | undefined) => entries?.map(({ id }) => id);

test('builds the flat list and the areas', async () => {
  // Ids and sections come as numbers in some rows and as texts in others on purpose: area "1" must
  // find section 1, and parent_id "12" the entry 12.
  const getMenu = answer({
    areas: [
      { name: 'Study', value: '1', label: 'STUDY' },
      { name: 'Only for staff', value: 2 },
      { name: 'Busy', value: 3 },
    ],
    services: [
      page(10, 1, { webview_type: 'SERVICE', field_clave: 'NEWS', icon: 'news' }),
      page(11, 2, { webview_type: 'SERVICE', field_clave: 'MARKINGS' }),
      page(12, 1, { section_type: 'group_service', display_mode: 'TAB', high_priority: 'true' }),
      page(13, 1, { display_mode: 'TAB', own_content_id: 7, high_priority: true }),
      page(10, 1, { title: 'Same id' }),
      ...[30, 31, 32, 33, 34, 35].map((nid) => page(nid, '3')),
      page(36, 3, { high_priority: 'true' }),
    ],
    servicesGroup: [page(20, '', { parent_id: '12' }), page(21, '', { parent_id: 99 }), page(13, '')],
  });

  const [entries, areas] = (await checkWebview(['STUDENT', 'TEACHER'], ['NEWS', 'MAP'])) ?? [];

  expect(getMenu).toHaveBeenCalledWith('STUDENT TEACHER', '3');
  // 11 is gone because MARKINGS isn't available. The second 10 and the group's 13 are gone because
  // the first entry with an id wins.
  expect(ids(entries)).toEqual([10, 12, 13, 30, 31, 32, 33, 34, 35, 36, 20, 21]);
  expect(entries?.[0]).toMatchObject({ key: 'NEWS', iconName: 'news', title: 'Page 10' });
  expect(entries?.[0]?.webviewScreen).toBeUndefined();
  expect(entries?.[1]?.webviewScreen).toBe('WEBVIEW_PARENT');
  // 21 names a parent that isn't there: it is nobody's child, yet stays in the flat list.
  expect(ids(entries?.[1]?.children)).toEqual([20]);
  // high_priority was the boolean true here, and only the text "true" counts.
  expect(entries?.[2]).toMatchObject({ webviewScreen: 'TAB', own_content_id: 7, highPriority: false });

  // The area for staff held only entry 11, so it goes with it.
  expect(areas?.map(({ name }) => name)).toEqual(['Study', 'Busy']);
  // 12 leads as the one high-priority entry. 10 stands twice, since repeated ids are removed from
  // the flat list only.
  expect(ids(areas?.[0]?.menuItems)).toEqual([12, 10, 13, 10]);
  // One high-priority entry leaves five of the six places, so 35 is the first that doesn't fit.
  expect(ids(areas?.[1]?.menuItems)).toEqual([36, 30, 31, 32, 33, 34]);
  expect(ids(areas?.[1]?.lowPriorityItems)).toEqual([35]);
});

test('more high-priority entries than places are all shown', async () => {
  answer({
    areas: [{ value: 1 }],
    services: [1, 2, 3, 4, 5, 6, 7, 8].map((nid) => page(nid, 1, { high_priority: nid < 8 ? 'true' : '' })),
  });
  const [, areas] = (await checkWebview([], [])) ?? [];
  // Seven exceed the six places; none of them is cut, and no place is left for 8.
  expect(ids(areas?.[0]?.menuItems)).toEqual([1, 2, 3, 4, 5, 6, 7]);
  expect(ids(areas?.[0]?.lowPriorityItems)).toEqual([8]);
});

// A list of the wrong shape counts as empty or missing, but a single row that is no record costs
// the whole menu.
test.each([
  ['a page in place of the menu', '<html></html>', undefined],
  ['lists of another shape', { areas: {}, services: 'none' }, [[], undefined]],
  ['a row that is no record', { services: [page(1, 1), null] }, undefined],
])('%s', async (_name, data, result) => {
  answer(data);
  expect(await checkWebview(null, ['NEWS'])).toEqual(result);
});

test('a failed call gives no menu', async () => {
  jest.spyOn(MenuApi, 'getMenu').mockRejectedValue(new Error('offline'));
  expect(await checkWebview(['STUDENT'], [])).toBeUndefined();
});
