import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import type { Theme } from '../../core/theme/Theme';

/** The button that leads on from a place, by its `entity`; a kind without a title has none. */
export const getMapModalMapping = (): { key: string; buttonTitle?: string }[] => [
  { key: 'library' },
  { key: 'accessibility', buttonTitle: t('accessibility_button') },
  { key: 'event', buttonTitle: t('event_button') },
  { key: 'restaurant', buttonTitle: t('contact_buttons_menu') },
  { key: 'transportnotice', buttonTitle: t('transport_notice_button') },
  { key: 'technologicalsupport', buttonTitle: t('technological_support_button') },
];

interface NoticesType {
  key: string;
  title: string;
  icon: IconComponent;
  /** What keeps one from going there. */
  isWarning?: boolean;
}

export const getMapNoticesTypesMapping = ({ images }: Theme): NoticesType[] => [
  { key: 'accessibility', title: t('accesibility_tag'), icon: images.accessibility },
  { key: 'transportnotice', title: t('notice_tag'), icon: images.transportNotice, isWarning: true },
  { key: 'technologicalsupport', title: t('technological_directory_header_title'), icon: images.cpu },
];

/** What a place is called in the header of its screen, by its `entity`. */
export const getCmsEntityTitlesMapping = (): { entity: string; title: string }[] => [
  { entity: 'accessibility', title: t('accesibility_tag') },
  { entity: 'transport', title: t('transports_tag') },
  { entity: 'restaurant', title: t('restaurants_tag') },
  { entity: 'parking', title: t('parkings_tag') },
  { entity: 'library', title: t('libraries_tag') },
  { entity: 'accommodation', title: t('accommodations_title') },
  { entity: 'sportsfacility', title: t('sports_title') },
  { entity: 'installation', title: t('installations_tag') },
  { entity: 'technologicalsupport', title: t('technological_directory_header_title') },
  { entity: 'wifi', title: t('wifi_tag') },
];
