import { err, ok, type Result } from 'neverthrow';
import { epochMilliseconds, Failure } from 'sarvo_shared_core';
import type { HistoryPage } from './HistoryPart.ts';
import type { RelTransaction } from './RelTransaction.ts';

/** How many the page of an account shows. */
export const latestCount = 3;

/** The newest of several histories. One that can't be had is not missed while another is there. */
export function newestOf<T extends RelTransaction>(
  ...histories: readonly Result<HistoryPage<T>, unknown>[]
): Result<readonly T[], Failure<'unexpected'>> {
  const found = histories.flatMap((history) => (history.isOk() ? [history.value.items] : []));
  if (found.length === 0) return err(Failure('unexpected'));
  const timeOf = ({ date, sortedAt = date }: T) => epochMilliseconds(sortedAt);
  const newestFirst = found.flat().sort((a, b) => timeOf(b) - timeOf(a));
  return ok(newestFirst.slice(0, latestCount));
}
