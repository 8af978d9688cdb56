import type { SocialLink } from '../../../ui/buttons/MenuFooterSocial';

/** One time at which an event takes place; dates are "YYYY-MM-DD HH:mm" texts of the phone's clock. */
export interface CmsEventDate {
  start_date?: string | null;
  end_date?: string | null;
  address?: string | null;
  latitude?: string | number | null;
  longitude?: string | number | null;
  /** The address of the online meeting. */
  meeting?: string | null;
}

export interface CmsEventLink {
  name?: string | null;
  url?: string | null;
}

/** An event of the content service. */
export interface CmsEvent {
  nid: string | number;
  title?: string | null;
  image?: string | null;
  /** The first start and the last end of all its dates. */
  start_date?: string | null;
  end_date?: string | null;
  /** Its dates at a place, for the map. */
  location?: CmsEventDate[] | null;
  /** Its dates at a place. */
  location_obj?: CmsEventDate[] | null;
  /** Its dates online. */
  meeting_obj?: CmsEventDate[] | null;
  /** Dates that may be both, as a JSON text. */
  hybrid?: string | null;
  modality?: string | null;
  price?: string | number | null;
  capacity?: string | number | null;
  addressed_to?: string | null;
  body?: string | null;
  organized?: string | null;
  phone?: string | null;
  email?: string | null;
  promotional_video?: string | null;
  event_link_obj?: CmsEventLink[] | null;
  event_file_obj?: CmsEventLink[] | null;
  /** Addresses of further pictures, separated by commas. */
  photography?: string | null;
  social_networks_obj?: SocialLink[] | null;
  /** The page to register at. */
  link?: string | null;
  entity?: string;
}

/** The service leaves out an amount also by sending 0. */
export const hasAmount = (amount: string | number | null | undefined): boolean => !!amount && Number(amount) !== 0;
