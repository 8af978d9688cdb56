/*
 * Loads the topics for the person's roles and sends messages to the university. `getTopics` has
 * `parseData` turn the category text of each topic into an array before the topics are stored.
 * `createRelease` settles the sender's name, posts the form and returns the success action, or
 * throws a refusal inside `changeWith`, which holds the failure action.
 */
import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { Refusal } from '../../core/api/failure';
import { readAnswer } from '../../core/api/readAnswer';
import { serviceErrorLog } from '../../core/logs';
import type { StoreState } from '../../core/store/StoreState';
import { DevicePreferences } from '../../platform/preferences';
import { fetchList } from '../shared/answerWith';
import { changeWith } from '../shared/changeWith';
import type { CommunicationMailboxApi, MailboxCategory, MailboxTopicRecord } from './CommunicationMailboxApi';
import { CommunicationMailboxActions } from './communicationMailboxSlice';

type Api = typeof CommunicationMailboxApi;

/** A topic whose categories can't be read has none: one can still write about it, and about the others. */
export function parseData(text: MailboxTopicRecord['mailbox_categories']): MailboxCategory[] {
  try {
    // The text lacks the brackets of an array, so they are added: `{"tid": 8}` is read as
    // `[{"tid": 8}]`, and a missing text as `[]`. Text that breaks off makes `JSON.parse` throw
    // and ends in the catch.
    const categories: MailboxCategory[] = readAnswer(JSON.parse(`[${text ?? ''}]`));
    return categories.map(({ tid, name }) => ({ tid, name }));
  } catch (error) {
    serviceErrorLog(error);
    return [];
  }
}

export function* getTopics(api: Api): SagaGenerator<void> {
  const roles = yield* select((state: StoreState) => state.user.roles);
  // The roles STUDENT and RES are sent as "STUDENT, RES"; without roles the parameter is
  // undefined.
  yield* fetchList(() => api.getTopicsApi(roles?.join(', ')), {
    success: (topics) =>
      CommunicationMailboxActions.topicsMailboxSuccess(
        topics.map((topic) => ({ ...topic, mailbox_categories: parseData(topic.mailbox_categories) })),
      ),
    failure: CommunicationMailboxActions.topicsMailboxFailure,
    wrongData: 'Wrong data received after topics api call',
    log: 'Buzon de comunicacion OK',
  });
}

export const createRelease = (
  api: Api,
  { form, message }: ReturnType<typeof CommunicationMailboxActions.createReleaseMailboxRequest>,
) =>
  changeWith(CommunicationMailboxActions.createReleaseMailboxFailure, function* () {
    const { isGuest, isPublicAccess } = yield* select((state: StoreState) => state.user);
    // Visitors share their accounts, so they give their own name.
    const isVisitor = isGuest || isPublicAccess;
    const nombre = isVisitor ? form.nombre : yield* call(DevicePreferences.getItem, 'preferred_username');
    // `nombre` comes after the form's fields, so for a member the stored name replaces whatever
    // the form holds.
    const { data } = yield* call(api.createReleaseApi, { ...form, nombre });
    // The status may come as 200 or as "200", hence the comparison as text. An answer without a
    // status, or none at all, is compared as "undefined" and refused.
    if (String(data?.status) !== '200') throw new Refusal(data);
    return CommunicationMailboxActions.createReleaseMailboxSuccess(message);
  });
