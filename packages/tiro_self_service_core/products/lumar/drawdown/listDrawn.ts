import { Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import type { LumarTransaction } from '../LumarAccount.ts';
import { lumarRepository } from '../lumarRepository.ts';

/** More than anybody draws between two looks. */
const newest = { pageSize: 100 };

/** What was last drawn from a credit line, booked or not. Nothing where that could not be had. */
export async function listDrawn(
  di: ServiceLocator,
  accountNumber: string,
): Promise<readonly LumarTransaction[] | undefined> {
  const repository = lumarRepository(di);
  const histories = await Promise.all([
    repository.getAuthorizations(accountNumber, newest),
    repository.getTransactions(accountNumber, newest),
  ]);
  return Result.combine(histories)
    .map((found) => found.flatMap(({ items }) => items))
    .unwrapOr(undefined);
}
