import { type TurboModule, TurboModuleRegistry } from 'react-native';

/** The native module with which a phone build brings its crash reporter; a build without it reports nothing. */
interface CrashReporter extends TurboModule {
  log(line: string): void;
  recordError(name: string, message: string, stack: string): void;
  setUserId(id: string): void;
  setAttributes(attributes: Record<string, string>): void;
}

const reporter = TurboModuleRegistry.get<CrashReporter>('CrashReporter');

export const log = (line: string): void => reporter?.log(line);
export const recordError = ({ name, message, stack = '' }: Error): void => reporter?.recordError(name, message, stack);
export const setUserId = (id: string): void => reporter?.setUserId(id);
export const setAttributes = (attributes: Record<string, string>): void => reporter?.setAttributes(attributes);
