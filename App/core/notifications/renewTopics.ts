import { put, type SagaGenerator } from 'typed-redux-saga';
import type { TopicPrefixes } from './NotificationsApi';
import NotificationsActions from './notificationsSlice';

type Prefix = (typeof TopicPrefixes)[keyof typeof TopicPrefixes];

/** Makes the person's push topics of some kinds anew, each named by its prefix and an id. */
export function* renewTopics(
  prefixes: readonly Prefix[],
  topics: readonly (readonly [Prefix, string | number | null | undefined])[],
): SagaGenerator<void> {
  for (const prefix of prefixes) yield* put(NotificationsActions.unsubscribeTopicsRequest(prefix));
  for (const [prefix, id] of topics) {
    if (id) yield* put(NotificationsActions.createTopicRequest(`${prefix}${id}`));
  }
}
