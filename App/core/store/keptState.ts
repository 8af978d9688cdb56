import { appStorage } from '../../platform/appStorage';
import { headStart } from '../headStart';

export const STORAGE_KEY = 'qumo_app_root';

const read = () => appStorage.readAll(`${STORAGE_KEY}/`);
const early = headStart<Map<string, string>>();

export const readAhead = (): void => early.keep(read());

/** What the last run kept, as texts by item. */
export const readKeptState = (): Promise<Map<string, string>> => early.take() ?? read();
