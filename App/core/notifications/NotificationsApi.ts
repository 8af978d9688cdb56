/*
 * Sends the back end three calls about push messages: two POSTs that register the device or one
 * topic, and a GET that reads a person's messages. Arguments travel in the query next to the app's
 * language, which is read anew at each call, while the POST bodies stay empty. Nothing is caught
 * here, so a failed call rejects towards its caller.
 */
import { API } from '../api/API';
import { getCurrentLanguage } from '../i18n/Translator';
import type { ReceivedNotification } from './notificationsSlice';

/** A topic's name is one of these, followed by the id of the campus, centre, study plan or degree. */
export const TopicPrefixes = { campus: 'CMP', center: 'CNT', plan: 'PLN', dk: 'DK' } as const;

interface TopicAnswer {
  message?: string;
}

const JSON_HEADERS = { Accept: 'application/json', 'Content-Type': 'application/json' };

export const NotificationsApi = {
  subscribe: (user_name: string | null, fcm_token: string | undefined, device_id: string | null | undefined) =>
    API.post<TopicAnswer>('/notif/topics/subscribetopic', {
      queryParams: { language: getCurrentLanguage(), user_name, fcm_token, device_id },
      headers: JSON_HEADERS,
      body: {},
    }),

  createTopic: (
    topic_name: string,
    user_name: string | null,
    fcm_token: string | undefined,
    deviceId: string | null | undefined,
  ) =>
    API.post<TopicAnswer>('/notif/topics/createtopic', {
      queryParams: { language: getCurrentLanguage(), user_name, topic_name, fcm_token, deviceId },
      headers: JSON_HEADERS,
      body: {},
    }),

  // The items come without a `messageId`, and `Items` itself may be missing: the caller checks for
  // the list and derives the ids.
  getNotifications: (user_name: string | null) =>
    API.get<{ Items?: Omit<ReceivedNotification, 'messageId'>[] }>('/notif/messages/getmessages', {
      queryParams: { language: getCurrentLanguage(), user_name },
    }),
};
