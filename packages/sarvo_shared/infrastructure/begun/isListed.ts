import { Decimal } from 'decimal.js';
import type { Begun } from './Begun.ts';

/** Something that the back-end lists as done. */
export interface Done {
  readonly id: string;
  readonly amount?: Decimal.Value | undefined;
}

/** Whether an entry that was not there before the request left is of the same amount. */
export async function isListed(
  begun: Begun,
  list: () => Promise<readonly Done[] | undefined>,
): Promise<boolean> {
  // Without the list of before, nobody can tell what is new.
  if (!begun.listed) return false;
  return countNew(begun, (await list()) ?? []) > begun.listed.late;
}

/**
 * How many entries are still to come of earlier orders, as the back-end may take a while to list what it has done.
 * `earlier` is the latest order of the same amount that was done.
 */
export const countLate = (earlier: Begun | undefined, entries: readonly Done[]): number =>
  earlier ? Math.max(0, (earlier.listed?.late ?? 0) + 1 - countNew(earlier, entries)) : 0;

function countNew({ listed, amount }: Begun, entries: readonly Done[]): number {
  const before = listed?.ids;
  // Nor where none of it is there any more, as after an update of the app that numbers the entries anew.
  if (!before || (before.length > 0 && !entries.some(({ id }) => before.includes(id)))) return 0;
  const isSame = (it: Done) =>
    amount === undefined || it.amount === undefined
      ? amount === it.amount
      : new Decimal(it.amount).equals(amount);
  return entries.filter((it) => !before.includes(it.id) && isSame(it)).length;
}
