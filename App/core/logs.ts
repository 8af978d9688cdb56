import { LogBox } from 'react-native';
import { BuildConfig } from '../platform/BuildConfig';
import { log, recordError } from '../platform/crashReports';
import { errorMessage, failedCall, failureStatus } from './api/failure';

const MAX_ERROR_LENGTH = 1000;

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
