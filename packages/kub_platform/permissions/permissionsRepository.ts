/*
 * Builds the store for one flag: whether the location dialog may still be shown. A missing record
 * and a stored true both let the caller show it, and false holds it back.
 */
import { asBoolean, asModel, type KubStorageProvider, optional } from 'kub_storage';

const key = 'requestPermissions';

interface RequestPermissionsModel {
  /** False once the location dialog was shown. */
  readonly requestLocation: boolean | null;
}

export const permissionsRepository = (storage: KubStorageProvider) => ({
  getRequestPermissions: () =>
    storage.get(
      key,
      asModel(
        (map): RequestPermissionsModel => ({ requestLocation: optional(asBoolean)(map.requestLocation) }),
      ),
    ),
  insertRequestPermissions: ({ requestLocation }: RequestPermissionsModel) =>
    storage.insert(key, { requestLocation }),
});
/**
 * Derived from the function above, so a change to its methods changes this type too.
 */
export type PermissionsRepository = ReturnType<typeof permissionsRepository>;
