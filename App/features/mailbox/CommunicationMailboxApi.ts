import { API } from '../../core/api/API';
import { today } from '../../core/clock';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { FilePayload } from '../../core/pickFile';

export interface MailboxCategory {
  tid: string | number;
  name?: string | null;
}

export interface MailboxTopic {
  id: string | number;
  name?: string | null;
  description?: string | null;
  /** The name of one of the theme's icons. */
  icon?: string | null;
  /** Like "#1f6f8b". */
  colour?: string | null;
  mailbox_categories: MailboxCategory[];
  /** Told to those whose message has arrived. */
  confirmation_message?: string | null;
}

export interface MailboxTopicRecord extends Omit<MailboxTopic, 'mailbox_categories'> {
  /** JSON objects with commas between them. */
  mailbox_categories?: string | null;
}

/** A message to the university. */
export interface MailboxReleaseForm {
  /** The topic's id. */
  tema: MailboxTopic['id'];
  /** The category's `tid`. */
  tipo?: MailboxCategory['tid'];
  nombre?: string | null;
  apellidos?: string;
  email?: string;
  telefono?: string;
  comentario?: string;
  localizacion?: { lng: number; lat: number };
  /** A document, or else a photo. */
  archivo?: FilePayload;
  imagen?: FilePayload;
}

export interface ReleaseAnswer {
  status?: string | number | null;
}

declare module '../../core/routes' {
  interface OwnParameters {
    COMMUNICATION_MAILBOX_FORM: { data?: MailboxTopic };
  }
}

export const CommunicationMailboxApi = {
  getTopicsApi: (roles_text?: string) =>
    API.get<MailboxTopicRecord[]>('/cms1/mailboxsubject', {
      queryParams: { langcode: getCurrentLanguage(), roles_text },
    }),

  createReleaseApi: (form: MailboxReleaseForm) =>
    API.post<ReleaseAnswer | null>('/cms1/mailboxcreatereleases', {
      queryParams: { langcode: getCurrentLanguage() },
      body: { ...form, fecha: today() },
    }),
};
