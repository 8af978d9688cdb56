/*
 * Checks which tabs and buttons come out for a given person, menu and contact, and how telephone
 * numbers are written. The functions are called directly, with the real pictures and the real
 * local entries, and no component is rendered. Most cases are table rows, compared by key or title
 * in order.
 */
import { getImages } from '../../Assets/images';
import type { MenuEntry } from '../../core/menu/webviewSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { formatPhone, getBottomTabs, getPublicBottomTabs } from './bottomTabs';

const images = getImages(false);
/**
 * The "My" in the title shows whether a tab took its text from the menu or from the app's own
 * entries.
 */
const entry = (key: string, iconName?: string): MenuEntry => ({
  id: key,
  key,
  title: `My ${key}`,
  iconName,
  highPriority: false,
  featuredLink: false,
});

// `menu` is what the person's menu lists, `screens` what is available to them. In the second row
// CDU_CARD beats MAP although MAP is listed first, as the order of services in getBottomTabs
// decides; with the card available, ATTENDANCE_ST then takes the place of FAVORITES. The last row
// gives a guest no fourth tab: ACADEMIC_OFFER is available but not in the menu, and notifications
// don't count for guests.
test.each([
  { menu: ['NEWS'], screens: ['NOTIFICATIONS'], tabs: 'HOME FAVORITES NOTIFICATIONS MENU' },
  {
    menu: ['MAP', 'CDU_CARD', 'ATTENDANCE_ST'],
    screens: ['CDU_CARD', 'NOTIFICATIONS'],
    tabs: 'HOME CDU_CARD ATTENDANCE_ST NOTIFICATIONS MENU',
  },
  { menu: ['MAP', 'ATTENDANCE_ST'], screens: [], tabs: 'HOME ATTENDANCE_ST FAVORITES MENU' },
  { menu: ['CDU_CARD', 'MAP'], screens: ['CDU_CARD'], tabs: 'HOME MAP FAVORITES MENU', SDK: true },
  { menu: ['ACADEMIC_OFFER'], screens: ['ACADEMIC_OFFER'], tabs: 'HOME FAVORITES ACADEMIC_OFFER MENU', isGuest: true },
  { menu: [], screens: ['NOTIFICATIONS', 'ACADEMIC_OFFER'], tabs: 'HOME FAVORITES MENU', isGuest: true },
])('the tabs for the menu $menu are $tabs', ({ menu, screens, tabs, isGuest = false, SDK = false }) => {
  // getBottomTabs reads this shared object when it runs, so the flag must be set before the call.
  Object.assign(BuildConfig, { SDK });
  const found = getBottomTabs(
    isGuest,
    menu.map((key) => entry(key)),
    screens,
    images,
  );
  expect(found.map(({ key }) => key).join(' ')).toBe(tabs);
  expect(found.every(({ icon, iconActive, title }) => icon && iconActive && title)).toBe(true);
  Object.assign(BuildConfig, { SDK: false });
});

test("a tab shows the menu's title; without a picture for the tab on show it keeps its place empty", () => {
  // With no service in the menu the order is HOME, FAVORITES, NOTIFICATIONS, MENU, hence index 2.
  // The active drawing is looked up as "rocketActive", which isn't among the pictures.
  const tabs = getBottomTabs(false, [entry('NOTIFICATIONS', 'rocket')], ['NOTIFICATIONS'], images);
  expect(tabs[2]).toMatchObject({ id: 'NOTIFICATIONS', title: 'My NOTIFICATIONS', iconActive: undefined });
});

// Blanks around the number are trimmed and nine digits are grouped 2-3-2-2. Eight digits, a
// leading sign or a missing prefix give null.
test.each([
  [' 600000000 ', '34', '+34 60 000 00 00'],
  ['60000000', '34', null],
  ['+34600000000', '34', null],
  ['600000000', undefined, null],
])('the number %j with the prefix %s reads %s', (telephone, prefix, text) => {
  expect(formatPhone(telephone, prefix)).toBe(text);
});

// For WhatsApp with prefix 49, "0151 12345678" loses its leading 0 and gains "+49", and a leading
// "0049" becomes "+49". "34600000000" has eleven digits and starts with its prefix, so it counts
// as complete and stays. A blank number gives no button.
test.each([
  ['ALUMNI', { telephone: '600000000', prefix: '34', isWhatsapp: 'true' }, ['PUBLIC_HELP', '+34 60 000 00 00']],
  ['COMMUNITY', { telephone: '010', prefix: '34' }, ['010']],
  ['COMMUNITY', { telephone: 600000000, prefix: '34' }, ['+34 60 000 00 00']],
  ['COMMUNITY', { telephone: '0151 12345678', prefix: '49' }, ['0151 12345678']],
  ['COMMUNITY', { telephone: '0151 12345678', prefix: '49', isWhatsapp: 'true' }, ['+49 151 12345678']],
  ['COMMUNITY', { telephone: '0049 151 12345678', prefix: '49', isWhatsapp: 'true' }, ['+49 151 12345678']],
  ['COMMUNITY', { telephone: '34600000000', prefix: '34', isWhatsapp: 'true' }, ['34600000000']],
  ['COMMUNITY', { telephone: ' ', prefix: '34', isWhatsapp: 'true' }, []],
  ['ALUMNI', { telephone: ' ' }, ['PUBLIC_HELP']],
  ['COMMUNITY', null, []],
])('a visitor with the profile %s and the contact %j gets %j', (role, contact, buttons) => {
  const tabs = getPublicBottomTabs(role, contact, {});
  // A phone button has no key, so its title stands in for it in the expected list.
  expect(tabs.map(({ key, title }) => key ?? title)).toEqual(buttons);
});
