import { DevicePreferences } from '../../platform/preferences';

const SESSION = 'session';

const read = (text: string | null): Record<string, string> => (text ? JSON.parse(text) : {});

const change = (changes: Record<string, string | undefined>) =>
  DevicePreferences.update(SESSION, (text) => JSON.stringify({ ...read(text), ...changes }));

/** Whether the last run has left tokens; they may have expired since. */
export const hasSession = async (): Promise<boolean> =>
  Object.keys(read(await DevicePreferences.getItem(SESSION))).length > 0;

let closings = 0;

/** It differs from an earlier one when a session has been closed since. */
export const countClosings = (): number => closings;

/** Where the sign-in platform keeps the session's tokens: together they are one secret. */
export const tokenStorage = {
  getItem: async (name: string): Promise<string | null> => read(await DevicePreferences.getItem(SESSION))[name] ?? null,
  setItem: (name: string, value: string): Promise<void> => change({ [name]: value }),
  removeItem: (name: string): Promise<void> => change({ [name]: undefined }),
  clear(): Promise<void> {
    closings += 1;
    return DevicePreferences.removeItem(SESSION);
  },
};
