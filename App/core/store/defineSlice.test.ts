/*
 * Checks how a slice definition turns creator names into type texts, builds actions and reduces
 * them. The sample has one creator with optional parameters and one without a handler, for the
 * edge cases.
 */
import { defineSlice, typeText } from './defineSlice';

const sample = defineSlice(
  'favorite',
  { visible: false, isServiceError: false },
  {
    visibleRequest: (isVisible?: boolean, reason?: string) => ({ isVisible, reason }),
    visibleSuccess: (visible: boolean) => ({ visible }),
    noteSeen: () => ({}),
  },
  {
    visibleRequest: () => ({ isServiceError: true }),
    visibleSuccess: (_state, { visible }) => ({ visible }),
  },
);

// In 'newsRSSWidgetRequest' the run of capitals stays one word up to its last letter, which begins
// 'Widget': NEWS, RSS, WIDGET, REQUEST.
test.each([
  ['newsRequest', 'NEWS_REQUEST'],
  ['newsRSSWidgetRequest', 'NEWS_RSS_WIDGET_REQUEST'],
  ['registerSendIPRequest', 'REGISTER_SEND_IP_REQUEST'],
  ['vCardRequest', 'V_CARD_REQUEST'],
] as const)('%s makes the type text %s', (name, type) => {
  // The annotation makes the type checker derive the same text as the function does at run time.
  const typed: typeof type = typeText(name);
  expect(typed).toBe(type);
});

test('creators leave out absent fields and the reducer merges what a handler changes', () => {
  const { Actions, reducer } = sample;
  expect(Object.keys(Actions.visibleRequest(true))).toEqual(['type', 'isVisible']);

  const asked = reducer(undefined, Actions.visibleRequest());
  expect(reducer(asked, Actions.visibleSuccess(true))).toEqual({ visible: true, isServiceError: true });
  // Without a handler the very same object comes back, hence `toBe`.
  expect(reducer(asked, Actions.noteSeen())).toBe(asked);
  expect(reducer(asked, { type: 'UNKNOWN' })).toBe(asked);
});
