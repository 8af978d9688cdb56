export type Permission = 'CAMERA' | 'READ_CONTACTS' | 'WRITE_CONTACTS' | 'WRITE_EXTERNAL_STORAGE';

/** Asks for what Android wants granted before an action. Elsewhere the action itself asks. */
export const requestPermissions = async (..._permissions: Permission[]): Promise<boolean> => true;

export const hasPermission = async (_permission: Permission): Promise<boolean> => true;
