import type { BankDetailsModel } from './BankDetailsModel.ts';

/** Each part of the directory of banks lies in one of the part before it. */
export const directoryLevels = ['bank', 'state', 'city', 'branch'] as const;
export type DirectoryLevel = (typeof directoryLevels)[number];

export interface DirectoryEntry {
  readonly code: string;
  readonly name: string;
  /** Where the entry is one. */
  readonly branch?: BankDetailsModel;
}
