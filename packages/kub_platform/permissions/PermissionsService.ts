/*
 * Answers permission questions and keeps the system's dialogs from overlapping. Requests run one
 * after another, except those for something other than the location on a platform whose dialogs
 * stand beside the app. A location request then looks at the stored flag: it asks the system the
 * first time and just reads the status afterwards, until the flag is set back.
 */
import { inTurn } from 'sarvo_bloc';
import type { IPermissionsService, Permission, PermissionStatus } from './IPermissionsService.ts';
import { type ISystemPermissions, isLocation } from './ISystemPermissions.ts';
import type { PermissionsRepository } from './permissionsRepository.ts';
import { systemPermissions } from './systemPermissions';

export abstract class PermissionsService implements IPermissionsService {
  readonly #repository: PermissionsRepository;
  readonly #system: ISystemPermissions;
  readonly #inTurn = inTurn();

  constructor(repository: PermissionsRepository, system: ISystemPermissions = systemPermissions) {
    this.#repository = repository;
    this.#system = system;
  }

  abstract getCommunicationsPermissions(): readonly Permission[];
  abstract getConsentPermissions(): readonly Permission[];

  getStatus(permission: Permission): Promise<PermissionStatus> {
    return this.#system.getStatus(permission);
  }

  request(permission: Permission): Promise<PermissionStatus> {
    // Wrapped in a function so that nothing starts before its turn, not even the look at the flag;
    // two location requests can't both find it unset.
    const ask = () => this.#request(permission);
    // Only the question about the location has an end by itself.
    return this.#system.isBesideApp && !isLocation(permission) ? ask() : this.#inTurn(ask);
  }

  clearLocationPermissions(): Promise<void> {
    return this.#repository.insertRequestPermissions({ requestLocation: true });
  }

  async #request(permission: Permission): Promise<PermissionStatus> {
    if (isLocation(permission)) {
      const earlier = await this.#repository.getRequestPermissions();
      // Only a stored false counts; with no record or a null field the dialog is still due.
      if (earlier?.requestLocation === false) return this.getStatus(permission);
      // Written before the dialog opens, so one that fails or stays unanswered still counts as
      // shown.
      await this.#repository.insertRequestPermissions({ requestLocation: false });
    }
    return this.#system.request(permission);
  }
}
