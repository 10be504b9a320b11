import { token } from 'sarvo_core';
import type { KubOs } from '../platform/KubOs.ts';

/** A file or folder that stays when the app's folders are wiped. */
export interface PreservedFile {
  readonly name: string;
  readonly isFolder: boolean;
  /** Left out: on every system. */
  readonly os?: KubOs;
}

export interface IFileSystemService {
  /** Empties the scratch folder. Never fails. */
  init(): Promise<void>;
  readonly tempFilesToPreserve: readonly PreservedFile[];
  readonly supportFilesToPreserve: readonly PreservedFile[];
}
export const IFileSystemService = token<IFileSystemService>('IFileSystemService');
