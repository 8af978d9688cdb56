/*
 * Registers the mailbox with the app: its slice, its two screens and the workflows that answer its
 * request actions. Screens only dispatch those actions; the bindings tie them to `getTopics` and
 * `createRelease` and name the API to use.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { CommunicationMailboxApi } from './CommunicationMailboxApi';
import { CommunicationMailboxTypes, communicationMailboxSlice } from './communicationMailboxSlice';
import { createRelease, getTopics } from './communicationMailboxWorkflows';

const { main, form } = ScreenCodes.services.communicationMailbox;

/**
 * Each screen's second argument must equal the name its module exports, so renaming a screen means
 * changing it here too.
 */
export const mailbox: Feature = {
  slices: [communicationMailboxSlice],
  bindings: [
    latest(CommunicationMailboxTypes.TOPICS_MAILBOX_REQUEST, getTopics, CommunicationMailboxApi),
    every(CommunicationMailboxTypes.CREATE_RELEASE_MAILBOX_REQUEST, createRelease, CommunicationMailboxApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/CommunicationMailboxScreen'), 'CommunicationMailboxScreen'),
    [form]: lazyScreen(() => import('./screens/CommunicationMailboxFormScreen'), 'CommunicationMailboxFormScreen'),
  },
};
