/** The app's boxes. */
export const StorageBox = {
  session: 'kub_temporary_storage',
  persistant: 'kub_persistant_storage',
  secure: 'kub_secure_storage',
} as const;
/**
 * The union of the three store names, not of the property names.
 */
export type StorageBox = (typeof StorageBox)[keyof typeof StorageBox];
