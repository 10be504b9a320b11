/*
 * Supplies the two permission lists that its base class leaves open; requests and statuses are
 * handled there.
 */
import type { Permission } from './IPermissionsService.ts';
import { PermissionsService } from './PermissionsService.ts';

export class PermissionVnService extends PermissionsService {
  getCommunicationsPermissions(): readonly Permission[] {
    return ['notification'];
  }

  getConsentPermissions(): readonly Permission[] {
    return ['location', 'notification'];
  }
}
