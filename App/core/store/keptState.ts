import { appStorage } from '../../platform/appStorage';
import { earlyResult } from '../earlyResult';

export const STORAGE_KEY = 'qumo_app_root';

const read = () => appStorage.readAll(`${STORAGE_KEY}/`);
const early = earlyResult<Map<string, string>>();

export const readAhead = (): void => early.keep(read());

/** What the last run kept, as texts by item. */
export const readKeptState = (): Promise<Map<string, string>> => early.take() ?? read();
