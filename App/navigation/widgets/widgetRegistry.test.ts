/*
 * Checks which home widgets a menu yields, with which entry and title, and the default choice in
 * its order.
 */
import type { MenuEntry } from '../../core/menu/webviewSlice';
import { defaultWidgetKeys } from './widgetEntries';
import getWidgetsWebview from './widgetRegistry';

const entry = (id: number, key: string): MenuEntry => ({
  id,
  key,
  title: `${key} ${id}`,
  iconName: 'bell',
  highPriority: false,
  featuredLink: false,
});

test('a widget needs its menu entry', () => {
  const menu = [entry(1, 'MARKINGS'), entry(2, 'NEWS'), entry(3, 'NEWS'), entry(4, 'EVENTS')];
  const found = getWidgetsWebview(menu).map(({ widgetKey, id, title, widgetTitle }) => [
    widgetKey,
    id,
    widgetTitle ?? title,
  ]);
  // The order is that of the widget list, not of the menu. Of two entries with one key the first
  // counts, hence id 2, and the single `MARKINGS` entry serves two widgets.
  expect(found).toEqual([
    ['news', 2, 'NEWS 2'],
    ['events', 4, 'EVENTS 4'],
    ['markingsAdd', 1, 'MARKINGS 1'],
    ['markingsList', 1, 'My markings today'],
    ['newsRSS', undefined, 'News'],
    ['twitter', undefined, 'Twitter'],
  ]);
  expect(getWidgetsWebview(null).map(({ widgetKey }) => widgetKey)).toEqual(['newsRSS', 'twitter']);
});

test('the widgets that are shown before anyone chooses', () => {
  // Four widgets share order 1 and keep their list order, as the sort is stable.
  // `teachingEvaluation` and `enrollment` have no order, so they are absent.
  expect(defaultWidgetKeys().join(' ')).toBe(
    'news spacesUse newsRSS twitter events schedule studentsSubjects marks degrees markingsAdd markingsList ' +
      'absencesPermissions serviceCommissions groupOccupancy scheduleRegister situationFunds milestones contracts ' +
      'purchaseRequests availableBalance budgetExecution catalog',
  );
});
