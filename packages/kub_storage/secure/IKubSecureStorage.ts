import { token } from 'sarvo_core';

/** Encrypts a box's values. */
export interface BoxCipher {
  /** `label` must be the same again at `decrypt`: it ties a value to its place. */
  encrypt(text: string, label: string): Promise<Uint8Array<ArrayBuffer>>;
  decrypt(sealed: Uint8Array<ArrayBuffer>, label: string): Promise<string>;
}

/** The few entries that protect the app's local data, in the platform's own safe place. */
export interface IKubSecureStorage {
  /** Made once from the device's key. */
  cipher(): Promise<BoxCipher>;
  /** Whether the older stores are still to be moved over. */
  isMigrationNeeded(): Promise<boolean>;
  migrationFinished(): Promise<void>;
}
export const IKubSecureStorage = token<IKubSecureStorage>('IKubSecureStorage');
