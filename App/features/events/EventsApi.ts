/*
 * Builds the requests for CMS events: a page within a period, a page of past events, a single
 * event and those of the widget. Each reads the current language when it is called, so a change of
 * language counts from the next request.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { CmsEvent } from '../shared/event/CmsEvent';

type Campus = string | null;

const getEventsPage = (page: number, campus_id: Campus, start_date: string, end_date: string) =>
  API.get<CmsEvent[]>('/cms/event', {
    queryParams: { start_date, end_date, page, campus_id, langcode: getCurrentLanguage() },
  });

export const EventsApi = {
  getEventsApi: getEventsPage,

  getEventsExpiredApi: (page: number, campus_id: Campus) =>
    API.get<CmsEvent[]>('/cms/eventexpired', { queryParams: { page, campus_id, langcode: getCurrentLanguage() } }),

  getEventsDetailApi: (id: string | number) =>
    API.get<CmsEvent[]>(`/cms/event/${id}`, { queryParams: { langcode: getCurrentLanguage() } }),

  // Campus comes last here but second in getEventsPage.
  getEventsWidgetApi: (start_date: string, end_date: string, campus_id: Campus) =>
    getEventsPage(0, campus_id, start_date, end_date),
};
