/*
 * Builds the tables that tie an `entity` or a kind of service to its translated text and its
 * drawings. Each table is made by a function of the theme, so a call runs `t` and reads the icons
 * at that moment and hands out new records. The functions share no state and need no order. An
 * entity may stand in two tables: 'accessibility' has a marker drawing among the categories and an
 * icon of its own among the layers.
 */
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import type { Theme } from '../../core/theme/Theme';

export interface MapCategory {
  /** The `entity` of its places. */
  tid: string;
  name: string;
  icon: IconComponent;
  /**
   * Missing for 'publicservice' alone, so code that draws a place has to expect undefined here.
   */
  markerIcon?: IconComponent;
}

/** The chips of the map and the drawings of its places; transport notices and accessibility are layers without a chip. */
export const getMapCategoriesMapping = ({ images }: Theme): MapCategory[] => {
  const { mapMarkers: markers } = images;
  return [
    { tid: 'restaurant', name: t('restaurants_tag'), icon: images.restaurants, markerIcon: markers.restaurantMarker },
    { tid: 'library', name: t('libraries_tag'), icon: images.library, markerIcon: markers.libraryMarker },
    {
      tid: 'installation',
      name: t('installations_tag'),
      icon: images.installation,
      markerIcon: markers.installationMarker,
    },
    { tid: 'transport', name: t('transports_tag'), icon: images.transports, markerIcon: markers.transportMarker },
    {
      tid: 'transportnotice',
      name: t('notices_transport_tag'),
      icon: images.defaultIcon,
      markerIcon: markers.transportNoticeMarker,
    },
    {
      tid: 'accessibility',
      name: t('accesibility_tag'),
      icon: images.defaultIcon,
      markerIcon: markers.accessibilityMarker,
    },
    { tid: 'parking', name: t('parkings_tag'), icon: images.parking, markerIcon: markers.parkingMarker },
    {
      tid: 'technologicalsupport',
      name: t('technological_directory_header_title'),
      icon: images.cpu,
      markerIcon: markers.technologicalMarker,
    },
    { tid: 'event', name: t('events_tag'), icon: images.ticket, markerIcon: markers.eventMarker },
    { tid: 'sportsfacility', name: t('sports_title'), icon: images.sports, markerIcon: markers.sportsMarker },
    {
      tid: 'accommodation',
      name: t('accommodations_title'),
      icon: images.accomodation,
      markerIcon: markers.accommodationMarker,
    },
    // Its places are drawn by what they do.
    { tid: 'publicservice', name: t('public_services_tag'), icon: images.publicServices },
  ];
};

/**
 * Tells public services apart by kind, since they all share one `entity`. parsePublicService
 * copies the icon of a place's category into `publicServiceIcon`, which stays undefined when no
 * category matches.
 */
export const getPublicServiceMarkersMapping = ({
  images: { mapMarkers },
}: Theme): { iconName: string; markerIcon: IconComponent }[] => [
  { iconName: 'security', markerIcon: mapMarkers.securityMarker },
  { iconName: 'firefighter', markerIcon: mapMarkers.firefightersMarker },
  { iconName: 'health', markerIcon: mapMarkers.healthMarker },
];

export interface MapLayer {
  /** The `entity` of its places. */
  tag: string;
  title: string;
  icon: IconComponent;
}

/**
 * 'wifi' has no entry among the categories, so its name and icon come from here alone.
 */
export const getMapLayersMapping = ({ images }: Theme): MapLayer[] => [
  { tag: 'accessibility', title: t('accesibility_tag'), icon: images.accessibility },
  { tag: 'transportnotice', title: t('alert_triangule_tag'), icon: images.transportNotice },
  { tag: 'wifi', title: t('wifi_tag'), icon: images.wifi },
];
