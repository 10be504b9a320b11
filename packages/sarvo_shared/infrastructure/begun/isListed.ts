import { Decimal } from 'decimal.js';
import { asListOf, asNumber, asText } from 'kub_storage';
import type { Begun } from './BegunStore.ts';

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
  if (begun.details.known === undefined) return false;
  return countNew(begun, (await list()) ?? []) > lateOf(begun);
}

/**
 * How many entries of the same amount will still come that are of `earlier` orders. The back-end may take a while to
 * list what it has done. `earlier` is the latest of them that was done.
 */
export function countLate(earlier: Begun | undefined, entries: readonly Done[]): number {
  return earlier ? Math.max(0, lateOf(earlier) + 1 - countNew(earlier, entries)) : 0;
}

const lateOf = ({ details: { late } }: Begun) => (late === undefined ? 0 : asNumber(late));

function countNew({ details: { known, amount } }: Begun, entries: readonly Done[]): number {
  if (known === undefined) return 0;
  const before = asListOf(asText)(known);
  // Nor where none of it is there any more, as after an update of the app that numbers the entries anew.
  if (before.length > 0 && !entries.some(({ id }) => before.includes(id))) return 0;
  const isSame = (it: Done) =>
    amount === undefined || new Decimal(it.amount ?? Number.NaN).equals(asText(amount));
  return entries.filter((it) => !before.includes(it.id) && isSame(it)).length;
}
