import type { Permission, PermissionStatus } from './IPermissionsService.ts';

/** The platform's own permissions. */
export interface ISystemPermissions {
  getStatus(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's dialog where it still may. */
  request(permission: Permission): Promise<PermissionStatus>;
}

export function isLocation(permission: Permission): boolean {
  return ['location', 'locationAlways', 'locationWhenInUse'].includes(permission);
}
