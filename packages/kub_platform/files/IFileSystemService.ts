import { token } from 'sarvo_core';

export interface IFileSystemService {
  /** Empties the scratch folder. Never fails. */
  init(): Promise<void>;
  /** For sign-out: everything temporary goes, but the log that employees may send. */
  clearTempFolder(): Promise<void>;
}
export const IFileSystemService = token<IFileSystemService>('IFileSystemService');
