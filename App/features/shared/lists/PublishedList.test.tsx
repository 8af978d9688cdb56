/*
 * Tests how the paging hooks and the list screen behave together, by playing short scripts of
 * steps against them. A script changes plain variables that stand for the store's slice, the
 * focus, the connection and the question; the screen is drawn again after each step, and its
 * requests write back into the same slice. What counts in the end is the text on show and the
 * requests in their order. The phone's side, such as navigation, connection and toasts, is mocked,
 * so a step takes effect at the next drawing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { VirtualListProps } from '../../../ui/lists/VirtualList';
import { PublishedList } from './PublishedList';
import { type ListState, usePagedRequest } from './usePagedRequest';
import { useWholeList } from './useWholeList';

interface Boat {
  id: string;
}

/**
 * Names that begin with "mock" may be used inside the factories of jest.mock, which Jest lifts
 * above the rest of the code.
 */
let mockIsFocused: boolean;
let mockIsConnected: boolean;
/**
 * Goes up across all cases and is never set back, so only a change during a script has a meaning,
 * not the number itself.
 */
let mockReturns = 0;
let mockList: VirtualListProps<Boat>;

// With the focus among its dependencies, the effect runs again at a return, and its cleanup, if it
// gives one, runs when the screen is left.
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
  useFocusEffect: (effect: () => void) =>
    jest.requireActual('react').useEffect(() => (mockIsFocused ? effect() : undefined), [effect, mockIsFocused]),
}));
jest.mock('../../../core/config/useIsConnected', () => ({ useIsConnected: () => mockIsConnected }));
jest.mock('../../../ui/hooks/useReturns', () => ({ useReturns: () => mockReturns }));
// A bare string makes a host element, so the children stay in the tree where textOf finds them.
jest.mock('../../../ui/screens/ScreenView', () => ({ ScreenView: 'ScreenView' }));
// The leading space sets the word apart from rows: rows a and b with the spinner read as "ab
// loading".
jest.mock('../../../ui/messages/Loading', () => ({ Loading: () => ' loading' }));
jest.mock('../../../ui/messages/ConnectionErrorMessage', () => ({ ConnectionErrorMessage: () => 'offline' }));
jest.mock('../../../ui/messages/ServiceErrorMessage', () => ({ ServiceErrorMessage: () => 'failed' }));
const mockToast = jest.fn();
// The arrow looks up mockToast only when a toast is shown. Handing over mockToast directly would
// read it while the factory runs, possibly before the constant has its value.
jest.mock('../../../ui/messages/showToast', () => ({ showToast: (options: unknown) => mockToast(options) }));
// Draws the rows at once, without any layout, and keeps its latest props so that a script can call
// onEndReached by hand.
jest.mock('../../../ui/lists/VirtualList', () => ({
  VirtualList: (props: typeof mockList) => {
    mockList = props;
    const { createElement, Fragment } = jest.requireActual('react');
    // A list without renderItem shows the empty message even when it has rows, which is how an
    // unanswered question hides former ones.
    const rows =
      props.renderItem && props.rows.length > 0 ? props.rows.map(props.renderItem) : props.renderEmptyMessage;
    return createElement(Fragment, null, rows, props.renderFooter?.());
  },
}));

/**
 * Joins all text in the rendered tree in drawing order, without separators; null and undefined add
 * nothing.
 */
const textOf = (node: unknown): string => {
  if (Array.isArray(node)) return node.map(textOf).join('');
  return typeof node === 'object' && node && 'children' in node ? textOf(node.children) : String(node ?? '');
};

/**
 * One boat for each letter: "ab" gives the ids a and b, so expected rows can be written as a word.
 */
const boats = (ids: string) => Array.from(ids, (id) => ({ id }));

type Slice = ListState<Boat, string>;

interface ScreenProps {
  /**
   * Undefined means that the question is still to come, and the screen shows loading; null means
   * that there is nothing to ask, and it shows the empty message.
   */
  question?: string | null;
  slice: Slice;
  request: (question: string, page: number, key?: string) => void;
  /**
   * A box that outlives the drawings: the screen puts its current reload into it, and the script
   * calls it from outside.
   */
  handle: { reload?: () => void };
  filter?: (boat: Boat) => boolean;
}

function Screen({ question, slice, request, handle, filter }: ScreenProps) {
  const pages = usePagedRequest(question, request, slice);
  handle.reload = pages.reload;
  return <PublishedList {...pages} filter={filter} header={null} renderItem={({ id }) => id} emptyMessage="nothing" />;
}

/**
 * The same screen for a list that comes in one piece: it asks for page 0 only, passes on no key or
 * filter, and is renewed after a long absence from the app.
 */
function WholeScreen({ question, slice, request, handle }: ScreenProps) {
  const list = useWholeList(question, (asked) => request(asked, 0), { ...slice, isRenewedAfterAbsence: true });
  handle.reload = list.reload;
  return <PublishedList {...list} header={null} renderItem={({ id }) => id} emptyMessage="nothing" />;
}

/**
 * Leads a list through steps like "ask red, get ab, end"; gives what it shows then, and what it has asked for. `stored`
 * holds the remembered beginnings by their questions.
 */
function follow(
  steps: string,
  stored: Record<string, Boat[]> = {},
  keys: unknown[] = [],
  List: typeof Screen = Screen,
) {
  // Focus and connection are shared by the whole module, so a script that ended offline or hidden
  // must not leak into the next.
  mockIsFocused = true;
  mockIsConnected = true;
  const asked: string[] = [];
  const handle: ScreenProps['handle'] = {};
  let question: ScreenProps['question'];
  let filter: ScreenProps['filter'];
  // The state before any request: an empty page that no one has asked for, which must not pass for
  // an answer.
  let slice: Slice = { newPage: [], loading: false, isServiceError: false };
  const change = (changes: Partial<Slice>) => {
    slice = { ...slice, ...changes };
  };
  // The steps by name. They only change variables or call a handler; the drawing after them lets
  // the screen notice.
  const happen: Record<string, (value?: string) => void> = {
    ask: (value) => {
      question = value;
    },
    seek: (value) => {
      filter = ({ id }) => id === value;
    },
    noQuestion: () => {
      question = null;
    },
    // The key for the following page is the page's own letters, so a request tells which page its
    // key came from. Without letters the page is empty, which ends the list.
    get: (ids = '') => change({ newPage: boats(ids), nextKey: ids, loading: false }),
    getNoList: () => change({ newPage: null, loading: false }),
    // Empties the page as well, unlike failAndKeep, because slices differ in what they leave
    // behind after a failure.
    fail: () => change({ newPage: [], loading: false, isServiceError: true }),
    failAndKeep: () => change({ loading: false, isServiceError: true }),
    // With isOwn false, the shared slice is in use by another screen, and its page or flag must
    // not count as an answer here.
    otherScreenAsks: () => change({ newPage: null, loading: true, isOwn: false }),
    otherScreenGets: (ids = '') => change({ newPage: boats(ids), loading: false, isOwn: false }),
    // Lowers the flag without bringing a page, as when one flag serves several calls.
    otherCallEnds: () => change({ loading: false }),
    end: () => mockList.onEndReached?.(),
    press: () => fireEvent.press(screen.getByRole('button')),
    reload: () => handle.reload?.(),
    leave: () => {
      mockIsFocused = false;
    },
    return: () => {
      mockIsFocused = true;
    },
    // Focus and reload come in one step, before a drawing, so that the two reasons to ask again
    // must lead to one request.
    returnByChange: () => {
      mockIsFocused = true;
      handle.reload?.();
    },
    renewOnReturn: () => change({ isRenewedOnReturn: true }),
    beAway: () => {
      mockReturns += 1;
    },
    offline: () => {
      mockIsConnected = false;
    },
    online: () => {
      mockIsConnected = true;
    },
  };
  // Builds a new element from the variables as they stand now; one element used twice would show
  // old values.
  const draw = () => (
    <List
      question={question}
      slice={{ ...slice, storedPage: stored[question ?? ''] }}
      handle={handle}
      filter={filter}
      request={(value, page, key) => {
        // Written down as question and page, so the second page of red reads "red 1".
        asked.push(`${value} ${page}`);
        keys.push(key);
        change({ loading: true, isServiceError: false, isOwn: true });
      }}
    />
  );

  let rendered: ReturnType<typeof render> | undefined;
  for (const step of steps.split(', ')) {
    // "get ab" splits into the step get and its value ab; a step like "end" has no value. A
    // misspelt step would be skipped without an error.
    const [name = '', value] = step.split(' ');
    // Press and reload may set state inside the component, which has to settle before the next
    // drawing.
    act(() => happen[name]?.(value));
    if (rendered) rendered.rerender(draw());
    else rendered = render(draw());
    // The store's own change, when the step led to a request.
    rendered.rerender(draw());
  }
  return { shown: textOf(screen.toJSON()), asked: asked.join(', ') };
}

// The columns are the title, the script, the text on show and the requests. In the first row, red
// 0 brings ab, red 1 brings c and red 2 brings nothing, so the last "end" asks for no red 3 and
// "abc" stays.
test.each([
  ['pages follow until an empty one', 'ask red, get ab, end, get c, end, get, end', 'abc', 'red 0, red 1, red 2'],
  ['an end that comes into view twice asks once', 'ask red, get ab, end, end, get c', 'abc', 'red 0, red 1'],
  ['a failed later page is asked for again', 'ask red, get ab, end, fail, end, get c', 'abc', 'red 0, red 1, red 1'],
  [
    'one whose slice keeps the page before',
    'ask red, get ab, end, failAndKeep, end, get c',
    'abc',
    'red 0, red 1, red 1',
  ],
  [
    'so is one at each press',
    'ask red, get ab, end, fail, press, press, fail, press, get c',
    'abc',
    'red 0, red 1, red 1, red 1',
  ],
  ['so is one at a return', 'ask red, get ab, end, fail, leave, return, get c', 'abc', 'red 0, red 1, red 1'],
  ['and one without a connection', 'ask red, get ab, offline, end, online, get c', 'abc', 'red 0, red 1'],
  ['no former rows stand under another question', 'ask red, get ab, ask blue', ' loading', 'red 0, blue 0'],
  ['the first of two questions is back', 'ask red, get ab, ask blue, ask red', 'ab', 'red 0, blue 0'],
  ['the answer to the second comes late', 'ask red, get ab, ask blue, ask red, get cd', 'ab', 'red 0, blue 0'],
  ['a long absence from the app', 'ask red, get ab, end, get c, beAway', 'abc', 'red 0, red 1'],
  ['a late answer', 'ask red, offline, ask blue, get ab', 'offline', 'red 0'],
  ['a question of offline times', 'ask red, get ab, offline, ask blue, online, get c', 'c', 'red 0, blue 0'],
  ['a question of a hidden screen', 'ask red, get ab, leave, ask blue, return, get c', 'c', 'red 0, blue 0'],
  ['a return to the same question', 'ask red, get ab, end, get c, leave, offline, return', 'abc', 'red 0, red 1'],
  ["another screen's answer", 'ask red, leave, otherScreenGets xy, return, get ab', 'ab', 'red 0, red 0'],
  ["another screen's question", 'ask red, get ab, leave, otherScreenAsks, return', 'ab', 'red 0'],
  ['a failed beginning', 'ask red, fail', 'failed', 'red 0'],
  ['a failed beginning at a return', 'ask red, fail, leave, return, get ab', 'ab', 'red 0, red 0'],
  ['an answer to another screen', 'ask red, leave, get xy, return, get ab', 'ab', 'red 0, red 0'],
  ['nothing is found', 'ask red, get', 'nothing', 'red 0'],
  ['another call lowers the flag first', 'ask red, otherCallEnds', ' loading', 'red 0'],
  ['after a change', 'ask red, get ab, end, get c, reload, get xb, end, get y', 'xby', 'red 0, red 1, red 0, red 1'],
  ['after a change while hidden', 'ask red, get ab, leave, reload, return, get x', 'x', 'red 0, red 0'],
  ['a change that leads back', 'ask red, get ab, leave, returnByChange, get x', 'x', 'red 0, red 0'],
  ['a return to what may have changed', 'renewOnReturn, ask red, get ab, leave, return', 'ab loading', 'red 0, red 0'],
  ['no list before and after', 'getNoList, ask red, getNoList', 'nothing', 'red 0'],
  ['one that comes after all', 'getNoList, ask red, otherCallEnds, get ab, leave, return', 'ab', 'red 0'],
  ['no question yet', 'ask', ' loading', ''],
  ['another question is still to come', 'ask red, get ab, ask', ' loading', 'red 0'],
  ['the question comes', 'ask, ask red, get ab', 'ab', 'red 0'],
  ['what the question depends on fails', 'ask, fail', 'failed', ''],
  ['there is nothing to ask for', 'ask red, get ab, noQuestion', 'nothing', 'red 0'],
  ['nothing to ask for after a question without an answer', 'ask red, noQuestion', 'nothing', 'red 0'],
  ['a search among all rows', 'ask red, get ab, end, get c, seek a', 'a', 'red 0, red 1'],
  ['a search on pages still to come', 'ask red, get ab, seek d, get c, get d', 'd', 'red 0, red 1, red 2'],
  ['a search in vain', 'ask red, get ab, seek d, get c, get', 'nothing', 'red 0, red 1, red 2'],
  ['a search on a page that fails', 'ask red, get ab, seek d, fail', 'failedRetry', 'red 0, red 1'],
  ['a search without a connection', 'ask red, get ab, offline, seek d', 'offline', 'red 0'],
  ['that search once there is one', 'ask red, get ab, offline, seek d, online, get d', 'd', 'red 0, red 1'],
])('%s (%s)', (_case, steps, shown, asked) => {
  expect(follow(steps)).toEqual({ shown, asked });
});

// Pages are never added here. Unlike the paged list above, a long absence asks again: after
// "beAway" the rows stay on show with the spinner while a second "red 0" runs.
test.each([
  ['a return', 'ask red, get ab, leave, return', 'ab', 'red 0'],
  ['a return where none is', 'ask red, getNoList, leave, return, get ab', 'ab', 'red 0, red 0'],
  ['a change that leads back', 'ask red, get ab, leave, returnByChange, get x', 'x', 'red 0, red 0'],
  ['a return to what may have changed', 'renewOnReturn, ask red, get ab, leave, return', 'ab loading', 'red 0, red 0'],
  ['no list before and after', 'getNoList, ask red, getNoList', 'nothing', 'red 0'],
  ['a long absence from the app', 'ask red, get ab, beAway', 'ab loading', 'red 0, red 0'],
  ['one that ends offline', 'ask red, get ab, offline, beAway, online, get x, offline, online', 'x', 'red 0, red 0'],
  ['one while another screen is on show', 'ask red, get ab, leave, beAway, return', 'ab loading', 'red 0, red 0'],
])('of a whole list: %s (%s)', (_case, steps, shown, asked) => {
  expect(follow(steps, {}, [], WholeScreen)).toEqual({ shown, asked });
});

// Red has the remembered rows ab and green has yz, while blue has none. So "offline, ask red"
// reads ab without a request, and going on to blue reads "offline".
test.each([
  ['until the first answer', 'ask red', 'ab loading', 'red 0'],
  ['no longer', 'ask red, get c', 'c', 'red 0'],
  ['without a connection', 'offline, ask red', 'ab', ''],
  ['after failures', 'ask red, fail, leave, return, fail', 'ab', 'red 0, red 0'],
  ['not in place of rows that were there', 'ask red, get c, reload, fail', 'failed', 'red 0, red 0'],
  ['not for another question', 'offline, ask red, ask blue', 'offline', ''],
  ['for a later question too', 'ask blue, get x, ask red', 'ab loading', 'blue 0, red 0'],
  ['for one after the other', 'offline, ask red, ask green', 'yz', ''],
  ['until the connection is back', 'offline, ask red, ask green, online, get y', 'y', 'green 0'],
  ['when the later question fails', 'ask red, get c, ask green, fail', 'yz', 'red 0, green 0'],
  ['when the first question is back', 'ask red, get abc, ask blue, get x, offline, ask red', 'ab', 'red 0, blue 0'],
  [
    'until that one is answered',
    'ask red, get abc, ask blue, get x, ask red, get abcd, end',
    'abcd loading',
    'red 0, blue 0, red 0, red 1',
  ],
])('a remembered beginning is read %s (%s)', (_case, steps, shown, asked) => {
  expect(follow(steps, { red: boats('ab'), green: boats('yz') })).toEqual({ shown, asked });
});

// The count runs on through all four scripts. The first has two failed later pages and gives 2; a
// search that keeps no rows and a failed first page add nothing; a search that still keeps a row
// makes it 3.
test('a later page that fails is told each time, except where a filter keeps no rows and it stands in their place', () => {
  // The tables above have failing pages too, and their toasts would otherwise be counted.
  mockToast.mockClear();
  follow('ask red, get ab, end, fail, end, fail, end, get c, reload, get d');
  expect(mockToast).toHaveBeenCalledTimes(2);
  follow('ask red, get ab, seek d, fail');
  follow('ask red, fail');
  expect(mockToast).toHaveBeenCalledTimes(2);
  follow('ask red, get ab, seek a, end, fail');
  expect(mockToast).toHaveBeenCalledTimes(3);
});

// The late "cd" answers blue while red is back on show, so it must not replace the key: red's
// second page is asked for with "ab", and again with "ab" after the failure.
test('a later page is asked for with the key that came with the rows on show', () => {
  const keys: unknown[] = [];
  follow('ask red, get ab, ask blue, ask red, get cd, end, fail, end', {}, keys);
  expect(keys).toEqual([undefined, undefined, 'ab', 'ab']);
});
