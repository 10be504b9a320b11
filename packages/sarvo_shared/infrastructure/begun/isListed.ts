import { Decimal } from 'decimal.js';
import { asListOf, asText } from 'kub_storage';
import type { Begun } from './BegunStore.ts';

/** Something that the back-end lists as done. */
export interface Done {
  readonly id: string;
  readonly amount?: Decimal.Value | undefined;
}

/** Whether an entry that was not there before the request left is of the same amount. */
export async function isListed(
  { details: { known, amount } }: Begun,
  list: () => Promise<readonly Done[] | undefined>,
): Promise<boolean> {
  // Without the list of before, nobody can tell what is new.
  if (known === undefined) return false;
  const before = asListOf(asText)(known);
  const isSame = (it: Done) =>
    amount === undefined || new Decimal(it.amount ?? Number.NaN).equals(asText(amount));
  const now = (await list()) ?? [];
  // Nor where none of it is there any more, as after an update of the app that numbers the entries anew.
  if (before.length > 0 && !now.some(({ id }) => before.includes(id))) return false;
  return now.some((it) => !before.includes(it.id) && isSame(it));
}
