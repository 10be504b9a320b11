import type { Permission, PermissionStatus } from './IPermissionsService.ts';

/** The platform's own permissions. */
export interface ISystemPermissions {
  /** Its dialog stands beside the app, which goes on, and may stay open: nothing else can wait for it. */
  readonly isBesideApp: boolean;
  getStatus(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's dialog where it still may. */
  request(permission: Permission): Promise<PermissionStatus>;
}

export function isLocation(permission: Permission): boolean {
  return ['location', 'locationAlways', 'locationWhenInUse'].includes(permission);
}
