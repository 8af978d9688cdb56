import { defineSlice } from '../../core/store/defineSlice';
import { changeDraft, type FormDrafts } from '../shared/formDrafts';
import type { MailboxReleaseForm, MailboxTopic } from './CommunicationMailboxApi';

interface ReleaseDraft {
  form: MailboxReleaseForm;
  prefix: string;
  phone: string;
}

/** Its drafts are messages that couldn't be sent. */
interface CommunicationMailboxState extends FormDrafts<ReleaseDraft> {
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
  { topicsMailbox: null, loading: false, isServiceError: false, drafts: [] },
  {
    topicsMailboxRequest: () => ({}),
    topicsMailboxSuccess: (topics: MailboxTopic[]) => ({ topics }),
    topicsMailboxFailure: (error: string) => ({ error }),
    createReleaseMailboxRequest: (form: MailboxReleaseForm, message?: string | null) => ({ form, message }),
    createReleaseMailboxSuccess: (message?: string | null) => ({ message }),
    createReleaseMailboxFailure: (message?: string) => ({ message }),
    releaseDraftChanged: (form: string, filled: ReleaseDraft | null) => ({ form, filled }),
  },
  {
    topicsMailboxRequest: () => ({ topicsMailbox: null, loading: true, isServiceError: false }),
    topicsMailboxSuccess: (_state, { topics }) => ({ topicsMailbox: topics, loading: false }),
    topicsMailboxFailure: () => ({ loading: false, isServiceError: true }),
    releaseDraftChanged: changeDraft,
  },
);

export const { Types: CommunicationMailboxTypes, Actions: CommunicationMailboxActions } = communicationMailboxSlice;
