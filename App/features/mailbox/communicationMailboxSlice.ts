/*
 * Keeps the topics that one may write about and defines the actions for loading them and for
 * sending a message. Only the topic actions have handlers: a sending leaves no trace in this
 * state, and its success or failure action carries what there is to tell.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { MailboxReleaseForm, MailboxTopic } from './CommunicationMailboxApi';

interface CommunicationMailboxState {
  /** What the person may write about. */
  topicsMailbox: MailboxTopic[] | null;
  loading: boolean;
  isServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    communicationMailbox: CommunicationMailboxState;
  }
}

export const communicationMailboxSlice = defineSlice(
  'communicationMailbox',
  { topicsMailbox: null, loading: false, isServiceError: false },
  {
    topicsMailboxRequest: () => ({}),
    topicsMailboxSuccess: (topics: MailboxTopic[]) => ({ topics }),
    topicsMailboxFailure: (error: string) => ({ error }),
    // `message` is not part of the form. The workflow returns it in the success action, which is
    // how a topic's own confirmation gets back to the sender.
    createReleaseMailboxRequest: (form: MailboxReleaseForm, message?: string | null) => ({ form, message }),
    createReleaseMailboxSuccess: (message?: string | null) => ({ message }),
    createReleaseMailboxFailure: (message?: string) => ({ message }),
  },
  {
    // The old topics go at once, so a failed reload leaves null beside the error flag, not an
    // outdated list.
    topicsMailboxRequest: () => ({ topicsMailbox: null, loading: true, isServiceError: false }),
    topicsMailboxSuccess: (_state, { topics }) => ({ topicsMailbox: topics, loading: false }),
    topicsMailboxFailure: () => ({ loading: false, isServiceError: true }),
  },
);

export const { Types: CommunicationMailboxTypes, Actions: CommunicationMailboxActions } = communicationMailboxSlice;
