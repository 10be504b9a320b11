import type { Decimal } from 'decimal.js';
import { Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { lumarRepository } from '../lumarRepository.ts';

/** More than anybody draws between two looks. */
const newest = { pageSize: 100 };

interface Drawn {
  readonly id: string;
  readonly amount: Decimal;
}

/**
 * What was last drawn from a credit line, booked or not. Nothing where that could not be had. As it is booked, it gets
 * another number, and is not new: so the entries of an amount are numbered from the oldest on.
 */
export async function listDrawn(
  di: ServiceLocator,
  accountNumber: string,
): Promise<readonly Drawn[] | undefined> {
  const repository = lumarRepository(di);
  const histories = await Promise.all([
    repository.getAuthorizations(accountNumber, newest),
    repository.getTransactions(accountNumber, newest),
  ]);
  return Result.combine(histories)
    .map((found) => found.flatMap(({ items }) => items.map(({ amount }) => amount)))
    .map((amounts) =>
      amounts.map((amount, index) => {
        const number = amounts.slice(index).filter((it) => it.eq(amount)).length;
        return { id: `${amount} ${number}`, amount };
      }),
    )
    .unwrapOr(undefined);
}
