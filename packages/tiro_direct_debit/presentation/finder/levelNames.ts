/*
 * Gives each level of the directory its text; the `Record` type makes a level without one an
 * error.
 */
import type { TextKey } from 'sarvo_l10n';
import type { DirectoryLevel } from '../../domain/finder/directory.ts';
import type { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

export const levelNames: Readonly<Record<DirectoryLevel, TextKey<typeof L10nTiroDirectDebit>>> = {
  bank: 'bankTitle',
  state: 'state',
  city: 'city',
  branch: 'branch',
};
