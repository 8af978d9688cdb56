import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(customParseFormat);

export type { Dayjs } from 'dayjs';
/** The date library with the plugins that the app uses. */
export default dayjs;
