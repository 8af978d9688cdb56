/*
 * Seven list screens that differ only in what they give to DirectoryScreen: where their state is,
 * how a page is requested and how a row looks. Each select takes the rows out of its slice under
 * the slice's own name and passes them on as newPage, with the rest of the list state unchanged.
 * The request is an action creator that is given the search text and the page, in that order.
 */
import { useTheme } from '../../../core/theme/ThemeProvider';
import { parseMapData } from '../../shared/directory/CmsContact';
import { ContactCard, type ContactCardProps } from '../../shared/directory/ContactCard';
import { DirectoryScreen } from '../../shared/directory/DirectoryScreen';
import { PlaceCard } from '../../shared/directory/PlaceCard';
import { PlaceContactCard } from '../components/PlaceContactCard';
import {
  AccommodationsActions,
  DirectoryActions,
  EmergencyDirectoryActions,
  RestaurantsActions,
  SportsActions,
  TechnologicalSupportDirectoryActions,
  TransportDirectoryActions,
} from '../directorySlices';

/**
 * The contact goes to the card twice: as it is, and as the map data that parseMapData reads from
 * it.
 */
export const ContactDirectoryScreen = () => (
  <DirectoryScreen
    select={({ directory: { contacts, ...list } }) => ({ ...list, newPage: contacts })}
    request={DirectoryActions.contactsRequest}
    renderItem={(contact) => <ContactCard data={contact} mapData={parseMapData(contact)} />}
  />
);

/**
 * The slice is called emergencies, but its rows are under contacts, as in the general directory.
 */
export const EmergencyDirectoryScreen = () => (
  <DirectoryScreen
    select={({ emergencies: { contacts, ...list } }) => ({ ...list, newPage: contacts })}
    request={EmergencyDirectoryActions.contactsEmergencyRequest}
    renderItem={(contact) => <PlaceContactCard data={contact} />}
  />
);

export const TechnologicalSupportDirectoryScreen = () => (
  <DirectoryScreen
    select={({ technological: { contacts, ...list } }) => ({ ...list, newPage: contacts })}
    request={TechnologicalSupportDirectoryActions.contactsTechnologicalRequest}
    renderItem={(contact) => <PlaceContactCard data={contact} />}
  />
);

/**
 * A component of its own because it reads the theme with a hook, which a plain renderItem callback
 * must not do.
 */
const TransportCard = ({ data }: Pick<ContactCardProps, 'data'>) => (
  <PlaceContactCard
    data={data}
    addToContacts={false}
    showBrandLine={false}
    size={useTheme().theme.dimensions.card_xs}
  />
);

/**
 * The action creator takes only the page. Given directly, as in the contact screens, it would get
 * the search text in the page's place.
 */
export const TransportDirectoryScreen = () => (
  <DirectoryScreen
    select={({ transports: { transports, ...list } }) => ({ ...list, newPage: transports })}
    request={(_search, page) => TransportDirectoryActions.transportsRequest(page)}
    renderItem={(transport) => <TransportCard data={transport} />}
    emptyTitle="transport_directory_empty"
  />
);

/**
 * Restaurants can be searched: the creator is given directly and so receives both the text and the
 * page.
 */
export const RestaurantsScreen = () => (
  <DirectoryScreen
    select={({ restaurants: { restaurants, ...list } }) => ({ ...list, newPage: restaurants })}
    request={RestaurantsActions.restaurantsRequest}
    renderItem={(restaurant) => <PlaceCard data={restaurant} />}
    emptyTitle="restaurants_empty"
  />
);

/**
 * The search text is dropped here too, so that the page arrives as the first argument.
 */
export const AccommodationsScreen = () => (
  <DirectoryScreen
    select={({ accommodations: { accommodations, ...list } }) => ({ ...list, newPage: accommodations })}
    request={(_search, page) => AccommodationsActions.accommodationsRequest(page)}
    renderItem={(place) => <PlaceCard data={place} />}
    emptyTitle="accommodations_empty"
  />
);

/**
 * The same holds for sports: a search text would not reach the request.
 */
export const SportsScreen = () => (
  <DirectoryScreen
    select={({ sports: { sports, ...list } }) => ({ ...list, newPage: sports })}
    request={(_search, page) => SportsActions.sportsRequest(page)}
    renderItem={(place) => <PlaceCard data={place} />}
    emptyTitle="sports_empty"
  />
);
