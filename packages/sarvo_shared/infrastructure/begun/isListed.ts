import { Decimal } from 'decimal.js';
import { type Begun, longestAnswer } from './Begun.ts';

/** Something that the back-end lists as done. */
export interface Done {
  readonly id: string;
  readonly amount?: Decimal.Value | undefined;
}

/** Whether the entries of two orders look alike: nobody can say which of them is whose, but only how many were done. */
export const isAlike = (one: Begun, other: Begun): boolean =>
  one.kind === other.kind && one.subject === other.subject && one.amount === other.amount;

/** Whether there are more new entries than those of the other orders that are alike. */
export function isListed(begun: Begun, alike: readonly Begun[], entries: readonly Done[]): boolean {
  // Without the list of before, nobody can tell what is new.
  const hasMore = (it: Begun, others: number) =>
    it.listed !== undefined && countNew(it, entries) > it.listed.late + others;
  const later = alike.slice(alike.findIndex(({ mark }) => mark === begun.mark) + 1);
  const isRefused = begun.end === 'notDone';
  // Of what is on its way, its own answer will tell. What was refused comes last, and the latest of it first.
  const isOther = (it: Begun, others: number) => {
    if (!it.end) return isRefused || (!it.isLost && Date.now() - it.at < longestAnswer);
    return it.end === 'done' || (isRefused && it.end === 'notDone' && hasMore(it, others));
  };
  return hasMore(
    begun,
    later.reduceRight((others, it) => (isOther(it, others) ? others + 1 : others), 0),
  );
}

/**
 * How many entries may still come of earlier orders that are alike: the back-end may take a while to list what it has
 * done, and nobody knows yet how some have ended.
 */
export function countLate(earlier: readonly Begun[], entries: readonly Done[]): number {
  const awaited = earlier.filter(({ end, isSent }) => isSent && end !== 'notDone');
  const index = awaited.findLastIndex(({ listed }) => listed);
  const latest = awaited[index];
  if (!latest?.listed) return awaited.length;
  return Math.max(0, latest.listed.late + awaited.length - index - countNew(latest, entries));
}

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
