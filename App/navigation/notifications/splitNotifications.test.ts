/*
 * Splits four unsorted messages by three visits: one at exactly the time of message 30, which
 * makes it a previous one, one before them all and one after them all.
 */
import { splitNotifications } from './splitNotifications';

test.each([
  [30, [40], [30, 20, 10]],
  [5, [40, 30, 20, 10], []],
  [99, [], [40, 30, 20, 10]],
])('after a visit at %d the messages %j are new', (lastAccess, news, previous) => {
  const received = [20, 40, 10, 30].map((messageId) => ({ messageId, datestamp: messageId / 1000 }));
  const sections = splitNotifications(received, lastAccess);
  expect(sections.news.map(({ messageId }) => messageId)).toEqual(news);
  expect(sections.previous.map(({ messageId }) => messageId)).toEqual(previous);
});
