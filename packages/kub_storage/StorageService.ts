import { platformStorage } from './platform/platformStorage';

export const StorageService = {
  /** Before any store is opened. Fails with a `StorageError` where the app is given none. */
  initialize: (): Promise<void> => platformStorage.initialize(),
};
