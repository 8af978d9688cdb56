import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(customParseFormat);

export type { Dayjs };

/** Without a value the library takes the phone's own time. What time it is only `clock` tells. */
type Value = NonNullable<ConfigType>;
type Reader = (date: Value, format?: string, strict?: boolean) => Dayjs;

/** The date library with the plugins that the app uses. */
const library: Reader & Pick<typeof dayjs, 'isDayjs' | 'extend' | 'locale'> & { utc: Reader } = dayjs;
export default library;

/** Days are texts like "2025-03-07", whose order is that of the alphabet. */
export const DAY_FORMAT = 'YYYY-MM-DD';
