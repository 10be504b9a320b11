/**
 * - refused: the device or browser gives the app no store (private window, blocked site data)
 * - full: there is no room left
 * - keyUnreadable: the key of the encrypted boxes could not be read; nothing is lost, a later start may read it
 */
type StorageErrorReason = 'refused' | 'full' | 'keyUnreadable';

/** The app's data cannot be read or kept. */
export class StorageError extends Error {
  override readonly name = 'StorageError';
  readonly reason: StorageErrorReason;

  constructor(reason: StorageErrorReason, cause?: unknown) {
    super(`Storage ${reason}`, { cause });
    this.reason = reason;
  }
}
