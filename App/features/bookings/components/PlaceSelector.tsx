/*
 * Draws one selector for a building, a type of space or a space, set up from the `PLACES` table.
 * The lookup supplies the options and the store supplies the current choice, so the component
 * holds no state of its own. A choice is dispatched as a filter change and comes back through the
 * slice. A new filter of this kind needs an entry in the table and no further code here.
 */
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { useLookup } from '../../shared/lookups/useLookup';
import { useMenuEntry } from '../../shared/menuEntry';
import type { BookingFilters } from '../bookingFilters';
import BookingActions, { lookups } from '../bookingSlice';

/** By the filter: what it is called, its lookup, and the filters that choose what it offers. */
const PLACES = {
  build: {
    label: 'booking_title_selector_building',
    fields: lookups.fields.build,
    request: BookingActions.bookingBuildRequest,
    within: ['campus'],
  },
  typeOfSpace: {
    label: 'booking_title_selector_type',
    fields: lookups.fields.typesSpaces,
    request: BookingActions.bookingTypeSpacesRequest,
    within: [],
  },
  space: {
    label: 'booking_title_selector',
    fields: lookups.fields.spaces,
    request: BookingActions.bookingSpacesRequest,
    within: ['campus', 'build', 'typeOfSpace'],
  },
} as const;

/** The selector of one of the filters that narrow the search to a place. */
export function PlaceSelector({ place }: { place: keyof typeof PLACES }) {
  const dispatch = useAppDispatch();
  const screenName = useMenuEntry()?.title ?? undefined;
  // The codes of the `within` filters form the selector's key, so a change in one of them mounts
  // it afresh and drops what it held. For `build`, a campus with code "A" gives `["A"]` and no
  // campus gives `[null]`. For `typeOfSpace` the list is empty, so the key never changes.
  const { label, fields, request, within } = PLACES[place];
  const lookup = useLookup('booking', fields, request);
  // Holds all the place filters, not just this one, because the key needs the others too.
  const chosen: BookingFilters['spaces'] = useSlice('booking', 'bookingFilters').bookingFilters.spaces;
  return (
    <FullScreenTextSelector
      key={JSON.stringify(within.map((filter) => chosen[filter]?.code))}
      {...lookup}
      searchingApi
      defaultValue={t(label)}
      screenName={screenName}
      value={chosen[place]}
      itemKey={({ code }) => code}
      onChange={(option) => dispatch(BookingActions.saveBookingFilters({ spaces: { [place]: option } }))}
    />
  );
}
