/** A document store's failure with one record. */
class StorageException extends Error {
  /**
   * Widened to string, because a readonly literal would get its own text as its type and
   * subclasses couldn't override it with another.
   */
  override readonly name: string = 'StorageException';
  readonly key: string;

  constructor(key: string, innerError?: unknown) {
    // Without an inner error the message for key k is "Key: k " with the space at its end.
    super(`Key: ${key} ${innerError === undefined ? '' : `\nInner error: ${innerError}`}`, {
      cause: innerError,
    });
    this.key = key;
  }
}

export class StorageRecordNotFoundException extends StorageException {
  override readonly name = 'StorageRecordNotFoundException';

  constructor(key: string) {
    super(key);
  }
}

export class StorageRecordNotSavedException extends StorageException {
  override readonly name = 'StorageRecordNotSavedException';
}

export class StorageRecordNotDeletedException extends StorageException {
  override readonly name = 'StorageRecordNotDeletedException';
}
