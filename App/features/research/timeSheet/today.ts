import dayjs, { DAY_FORMAT } from '../../../core/dayjs';
import { inZone, type ZoneName } from '../../../core/zoneDates';

/** The day on the clocks of the person's zone, like "2025-03-07". */
export const todayIn = (zone: ZoneName): string => (inZone(new Date(), zone) ?? dayjs()).format(DAY_FORMAT);
