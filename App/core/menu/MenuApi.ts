import { API } from '../api/API';
import { getCurrentLanguage } from '../i18n/Translator';
import type { EntryId, MenuArea, OwnContentSection } from './webviewSlice';

export interface MenuReplyItem {
  nid: EntryId;
  section?: EntryId;
  parent_id?: EntryId;
  icon?: string;
  title?: string;
  /** The flags are the text "true"; anything else counts as off. */
  high_priority?: unknown;
  featured_link?: unknown;
  url?: string;
  /** "SERVICE" for an app screen, else the kind of web-view screen. */
  webview_type?: string;
  /** The code of the app screen. */
  field_clave?: string;
  section_type?: string;
  display_mode?: string;
  own_content_id?: EntryId;
}

export interface MenuReply {
  areas?: Omit<MenuArea, 'menuItems' | 'lowPriorityItems'>[];
  services?: MenuReplyItem[];
  servicesGroup?: MenuReplyItem[];
}

/** A section as it comes: its lists are texts of JSON records or addresses separated by commas. */
export interface OwnContentReplyItem extends Pick<OwnContentSection, 'name' | 'content' | 'related_images'> {
  file_pdf?: string;
  related_links?: string;
  location?: string;
  video_link?: string;
  video_title?: string;
}

export const MenuApi = {
  getMenu: (roles: string | undefined, campus_id: string | null) =>
    API.get<MenuReply>('/cms1/mainmenu', { queryParams: { langcode: getCurrentLanguage(), roles, campus_id } }),

  getOwnContentDetail: (id: EntryId, campus_id: string | null) =>
    API.get<OwnContentReplyItem[]>(`/cms/customsections/${id}`, {
      queryParams: { langcode: getCurrentLanguage(), campus_id },
    }),
};
