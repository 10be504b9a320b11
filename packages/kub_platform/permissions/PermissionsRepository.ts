/*
 * Stores whether the location dialog may still be shown, as one record under one key. Having no
 * record gives null, which differs from a stored false.
 */
import { asBoolean, asModel, type KubStorageProvider, optional } from 'kub_storage';

const key = 'requestPermissions';

interface RequestPermissionsModel {
  /** False once the location dialog was shown. */
  readonly requestLocation: boolean | null;
}

export class PermissionsRepository {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  getRequestPermissions(): Promise<RequestPermissionsModel | null> {
    return this.#storage.get(
      key,
      asModel((map) => ({ requestLocation: optional(asBoolean)(map.requestLocation) })),
    );
  }

  insertRequestPermissions({ requestLocation }: RequestPermissionsModel): Promise<void> {
    // Writes just this field, whatever else the given object holds.
    return this.#storage.insert(key, { requestLocation });
  }
}
