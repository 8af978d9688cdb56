import { DevicePreferences } from '../../platform/preferences';
import { ACTIVE_EXTRA_ROLES } from './userSlice';

/** Everything on the phone that belongs to the person who is signed in. */
const personalKeys = [
  'access_key',
  'secret_key',
  'dk_token',
  'dk_refresh',
  'user_identity',
  'idgriu',
  'full_username',
  'preferred_username',
  'user_card',
  'auth_type',
  'zonename',
  'badgeNotificationIOS',
  'notificationsLastAccess',
  ACTIVE_EXTRA_ROLES,
];

export const readPreferences = (...keys: string[]) => Promise.all(keys.map((key) => DevicePreferences.getItem(key)));

/** A value that is null or absent removes its key. */
export const writePreferences = (values: Record<string, string | null | undefined>): Promise<void> =>
  DevicePreferences.setItems(values);

/** Remembers that the session, such as a public one, does not outlast this run: the next start ends it. */
export const setPublicUser = (isPublic: boolean) =>
  writePreferences({ current_session_public_access: String(isPublic) });

export const forgetPerson = (...kept: string[]) =>
  writePreferences(Object.fromEntries(personalKeys.filter((key) => !kept.includes(key)).map((key) => [key, null])));
