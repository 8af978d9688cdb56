import { DevicePreferences } from '../platform/preferences';
import { errorLog } from './logs';

/** A stored JSON list. An unreadable one is reported once and removed, so that the next start finds none. */
export async function readStoredList(key: string, defaultList: string[]): Promise<string[]> {
  const text = await DevicePreferences.getItem(key);
  if (!text) return defaultList;
  try {
    const list: unknown = JSON.parse(text);
    if (Array.isArray(list)) return list.map(String);
    throw new Error(`"${key}" holds no list`);
  } catch (error) {
    errorLog('StoredList', error);
    await DevicePreferences.removeItem(key);
    return defaultList;
  }
}
