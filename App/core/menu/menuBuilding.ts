/*
 * Turns the back end's menu reply into a flat list of entries and the areas that show them.
 * checkWebview asks for the reply, parses the group entries, parses the services and gives each
 * parent its children, then sorts the services into areas; the flat list joins services and
 * groups, with each id once. Whatever throws on the way ends in its one catch, so callers get
 * undefined and need no handling of their own.
 */
import { DevicePreferences } from '../../platform/preferences';
import { isPage } from '../api/failure';
import { infoLog, serviceErrorLog } from '../logs';
import { sameValue } from '../sameValue';
import { WebviewScreenTypes } from '../screenCodes';
import { MenuApi, type MenuReply, type MenuReplyItem } from './MenuApi';
import type { MenuArea, MenuEntry } from './webviewSlice';

const ITEMS_SHOWN_PER_AREA = 6;
const WRONG_MENU = 'Wrong data received after menu api call';

type Screens = readonly string[] | null | undefined;

/**
 * A missing list, or something else in its place such as the text "none", is read as an empty one
 * and not as a failure.
 */
const listOf = <Item>(value: Item[] | undefined): Item[] => (Array.isArray(value) ? value : []);

const getRolesString = (roles: readonly string[] | null | undefined): string | undefined => roles?.join(' ');

/** The entry of a menu item; none when it opens an app screen that the user may not reach. */
function parseWebview(item: MenuReplyItem, availableScreens: Screens): MenuEntry | undefined {
  // Without this check a text in place of a record would become an entry with no id.
  if (typeof item !== 'object' || item === null) throw new Error(WRONG_MENU);
  const { nid, section, parent_id, icon, title, url, field_clave, own_content_id } = item;
  const entry: MenuEntry = {
    id: nid,
    section,
    parent_id,
    iconName: icon,
    title,
    highPriority: item.high_priority === 'true',
    featuredLink: item.featured_link === 'true',
    url,
  };
  if (item.webview_type === WebviewScreenTypes.service) {
    // The entry gets a key and no webviewScreen, because navigateWebview looks at webviewScreen
    // first and would not open the app screen.
    return field_clave && availableScreens?.includes(field_clave) ? { ...entry, key: field_clave } : undefined;
  }
  // Being a parent wins over display_mode: a group with display_mode "TAB" still opens the list of
  // its children.
  const isParent = item.section_type === 'group_service';
  return {
    ...entry,
    webviewScreen: isParent ? WebviewScreenTypes.parent : item.display_mode || item.webview_type,
    own_content_id,
  };
}

/**
 * An entry that is withheld turns into an empty list, which flatMap leaves out.
 */
const parseResponse = (availableScreens: Screens, items: MenuReplyItem[] | undefined): MenuEntry[] =>
  listOf(items).flatMap((item) => parseWebview(item, availableScreens) ?? []);

/** All high-priority entries come first; others fill the places that are left. */
function getItemsByPriority(items: MenuEntry[]): Pick<MenuArea, 'menuItems' | 'lowPriorityItems'> {
  const high = items.filter(({ highPriority }) => highPriority);
  const low = items.filter(({ highPriority }) => !highPriority);
  // Seven high-priority entries would give 6 - 7 = -1, and slice(0, -1) would then show all the
  // others but the last; hence the floor of 0.
  const free = Math.max(0, ITEMS_SHOWN_PER_AREA - high.length);
  return { menuItems: [...high, ...low.slice(0, free)], lowPriorityItems: low.slice(free) };
}

/**
 * Gets the services before repeated ids are removed, and not the groups, so a group entry reaches
 * an area only through its parent. An area left without entries is dropped.
 */
function getMenuData(areas: MenuReply['areas'], entries: MenuEntry[]): MenuArea[] | undefined {
  if (!Array.isArray(areas)) return undefined;
  return areas
    .map((area) => ({
      ...area,
      ...getItemsByPriority(entries.filter(({ section }) => sameValue(section, area.value))),
    }))
    .filter(({ menuItems }) => menuItems.length > 0);
}

function uniqueById(entries: MenuEntry[]): MenuEntry[] {
  const byId = new Map<MenuEntry['id'], MenuEntry>();
  // The first entry with an id stays, and services come before groups in the list. A Map tells 13
  // from "13", so these would both stay.
  for (const entry of entries) if (!byId.has(entry.id)) byId.set(entry.id, entry);
  return [...byId.values()];
}

/** Fetches the menu of the roles and the chosen campus: its flat list of entries and its areas. None on a failure. */
export async function checkWebview(
  roles: readonly string[] | null | undefined,
  availableScreens: Screens,
): Promise<[entries: MenuEntry[], areas: MenuArea[] | undefined] | undefined> {
  try {
    const campus = await DevicePreferences.getItem('CAMPUS_PREFERENCE');
    const { data } = await MenuApi.getMenu(getRolesString(roles), campus);
    // A page can arrive as the answer of a call that succeeded; it is turned into a failure here,
    // or it would pass for a menu without entries.
    if (isPage(data)) throw new Error(WRONG_MENU);
    // The groups come first, because the parents among the services pick their children from them.
    const groups = parseResponse(availableScreens, data.servicesGroup);
    const entries = parseResponse(availableScreens, data.services).map((entry) =>
      entry.webviewScreen === WebviewScreenTypes.parent
        ? { ...entry, children: groups.filter(({ parent_id }) => sameValue(parent_id, entry.id)) }
        : entry,
    );
    const areas = getMenuData(data.areas, entries);
    infoLog('Menú OK');
    return [uniqueById([...entries, ...groups]), areas];
  } catch (error) {
    serviceErrorLog(error);
    return undefined;
  }
}
