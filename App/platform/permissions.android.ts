/*
 * Asks Android for several permissions at once, or checks one without asking.
 */
import { PermissionsAndroid } from 'react-native';
import type { Permission } from './permissions';

export async function requestPermissions(...permissions: Permission[]): Promise<boolean> {
  const names = permissions.map((permission) => PermissionsAndroid.PERMISSIONS[permission]);
  const answers = await PermissionsAndroid.requestMultiple(names);
  // A single refusal makes the whole answer false; an empty list gives true.
  return names.every((name) => answers[name] === PermissionsAndroid.RESULTS.GRANTED);
}

export const hasPermission = (permission: Permission): Promise<boolean> =>
  PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS[permission]);
