import { ok, Result } from 'neverthrow';
import type { CreditCardOverviewDetailData, CreditCardTransaction } from 'tiro_domain';
import { latestCount, newestOf } from '../../../transactions/newestOf.ts';
import type { CreditCardRepository } from '../creditCardRepository.ts';

/** What the page of a credit-card account shows. */
export interface CardAccount {
  readonly account: CreditCardOverviewDetailData;
  readonly latest: readonly CreditCardTransaction[];
  /** What is paid in instalments. */
  readonly flexible: readonly CreditCardTransaction[];
}

/** Asks for all of it at once. */
export async function readCardAccount(
  repository: CreditCardRepository,
  accountNumber: string,
  hasFlexible: boolean,
): Promise<Result<CardAccount, unknown>> {
  const part = { pageSize: latestCount };
  const [account, pending, booked, flexible] = await Promise.all([
    repository.getAccount(accountNumber),
    repository.getAuthorizations(accountNumber, part),
    repository.getTransactions(accountNumber, part),
    hasFlexible ? repository.getFlexibleTransactions(accountNumber, part) : ok({ items: [] }),
  ]);
  return Result.combine([account, newestOf(pending, booked), flexible]).map(
    ([account, latest, { items }]) => ({ account, latest, flexible: items }),
  );
}
