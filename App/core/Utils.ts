import { Dimensions, LogBox, Platform } from 'react-native';
import { BuildConfig } from '../platform/BuildConfig';
import { log, recordError } from '../platform/crashReports';
import { errorMessage, failedCall, failureStatus } from './api/failure';
import dayjs, { type Dayjs } from './dayjs';
import { currentState } from './store/storeAccess';
import { type DateInput, fromZone, inZone, type ZoneName } from './zoneDates';

const DESIGN_WIDTH = 360;
const MAX_ERROR_LENGTH = 1000;

// In a browser the app runs in a window of a phone's size; the screen there is the whole desktop.
const { width, height } = Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen');
// An app that starts on a phone held sideways has no larger phone.
const widthRatio = Math.min(width, height) / DESIGN_WIDTH;

/** The size on this phone for a size of the design. */
export const scaleSize = (size: number): number => size * widthRatio * 0.9;

export function capitalize(text: string | null | undefined): string {
  return text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : '';
}

export const timeout = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Addresses carry keys in their query, and messages of the sign-in carry tokens: neither belongs in a log. */
const withoutSecrets = (text: string) =>
  text
    .replace(/\?[^\s"'<>]*=[^\s"'<>]*/g, '')
    .replace(/\bey[\w-]{8,}\.[\w.-]+/g, '*****')
    .replace(/\bBearer\s+\S+/gi, 'Bearer *****');

export function infoLog(text: string): void {
  if (!BuildConfig.HUAWEI) log(text);
}

/** Records a failure that matters beyond the screen; the tag names the operation. */
export function errorLog(tag: string, message: unknown): void {
  if (BuildConfig.HUAWEI) return;
  const text = message instanceof Error ? String(message) : errorMessage(message);
  const error = new Error(`[QUMO ERROR ${tag}] ${withoutSecrets(text)}`.slice(0, MAX_ERROR_LENGTH));
  error.name = error.message;
  recordError(error);
}

/** Tells the console of a failed call: which call, the status and the message, and nothing else that the error holds. */
export function serviceErrorLog(error: unknown): void {
  const line = [failedCall(error), failureStatus(error), withoutSecrets(errorMessage(error))].filter(Boolean).join(' ');
  console.log(line || 'Unknown error');
}

type Missing = '' | null | undefined;
const isMissing = (date: DateInput): date is Missing => !date;

/** The date as the clocks of a zone show it; nothing while there is no zone. */
export function toQumoDate(date: DateInput, zone: ZoneName): Dayjs | Missing {
  return isMissing(date) ? date : inZone(date, zone);
}

/** The instant, written in UTC, at which the clocks of a zone show what the date shows. */
export function toQumoUtc(date: DateInput, zone: ZoneName): string | null | undefined {
  return isMissing(date) ? date : fromZone(date, zone)?.format('YYYY-MM-DDTHH:mm:ss[Z]');
}

/** The instant in the signed-in person's zone. For components while they draw. */
export const qumoDate = (date: DateInput): Dayjs | Missing => toQumoDate(date, currentState().user.timeZone);

/** The date, which is in UTC, moved by the signed-in person's hours from it. For components while they draw. */
export function qumoDateOld(date: DateInput, format?: string): Dayjs | Missing {
  if (isMissing(date)) return date;
  const read = format && typeof date === 'string' ? dayjs(date, format) : inZone(date, 'UTC');
  return read?.isValid() ? read.add(currentState().user.timeZoneOld, 'hour') : undefined;
}

const IGNORED_WARNINGS = [
  'Require cycle:',
  'StatusBarIOS has been merged with StatusBar and will be removed in a future release.',
  'Warning: componentWillReceiveProps has been renamed, and is not recommended for use.',
  'EventEmitter.removeListener',
  'new NativeEventEmitter()',
];

/** Keeps known noise out of the warnings and the console. */
export function checkLogs(): void {
  LogBox.ignoreLogs(IGNORED_WARNINGS);
  const print = console.log;
  console.log = (...values: unknown[]) => {
    const [first] = values;
    if (typeof first === 'string' && first.includes('Running "QUMO" with')) return;
    print(...values);
  };
}
