/*
 * Condenses a commission's legs into a marked strip with the route, the number of places in
 * between and the travel days. `summarizeTravel` does the reckoning, and this component turns its
 * dates into day texts in the user's time zone.
 */
import { parseFullDateReducedFormat } from '../../../../core/DateUtils';
import { writeCount } from '../../../../core/i18n/numbers';
import { useAppSelector } from '../../../../core/store/hooks';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { toQumoDate } from '../../../../core/zoneDates';
import { IconTextItem } from '../../../../ui/cards/IconTextItem';
import { joinTexts } from '../../../shared/event/eventDates';
import { listOf } from '../listOf';
import type { ServiceCommission } from '../ServiceCommissionsApi';
import { RoutePlaces } from './RoutePlaces';
import { RouteStrip } from './RouteStrip';
import { summarizeTravel } from './summarizeTravel';

/** Where a trip leads and on which days, on its card. */
export function TravelData({ data: { viajes, tipo_itinerario } }: { data: ServiceCommission }) {
  const { images } = useTheme().theme;
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Only the type 'V' rules out several places; a missing type counts as multiple. For legs A-B,
  // B-C and C-A the summary is origin A, destination C and 3 - 2 = 1 place between.
  const { origin, destination, comesBack, between, start, end } = summarizeTravel(
    listOf(viajes),
    tipo_itinerario !== 'V',
  );
  const [startDay, endDay] = [start, end].map((date) => parseFullDateReducedFormat(toQumoDate(date, zone)));
  const hasPlaces = !!origin && !!destination;
  // Avoids an empty strip. `between` is compared with undefined because 0 is a real count, as for
  // A-B and B-A.
  if (!hasPlaces && between === undefined && !startDay) return null;
  return (
    <RouteStrip>
      <RoutePlaces icon={images.location} origin={origin} destination={destination} isTwoWay={comesBack} />
      {between !== undefined && (
        <IconTextItem
          textStyle={{ marginLeft: 0 }}
          text={writeCount(between, 'service_commissions_destinations_intermediate_plural')}
        />
      )}
      {!!startDay && <IconTextItem icon={images.calendar} text={joinTexts(' - ', startDay, endDay)} />}
    </RouteStrip>
  );
}
