import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(customParseFormat);

export type { Dayjs } from 'dayjs';
/** The date library with the plugins that the app uses. */
export default dayjs;

/** Days are texts like "2025-03-07", whose order is that of the alphabet. */
export const DAY_FORMAT = 'YYYY-MM-DD';
