/*
 * Reads what the account page shows with two reads side by side: readAccount for the account and
 * its transactions, and the repository for the flexible ones. Early content goes out through
 * `show`; the returned result holds everything, or an error.
 */
import { ok, Result } from 'neverthrow';
import { latestCount } from '../../../transactions/newestOf.ts';
import { type AccountContent, readAccount } from '../../readAccount.ts';
import type { CreditCardOverviewDetailData } from '../CreditCardAccount.ts';
import type { CreditCardTransaction } from '../CreditCardTransaction.ts';
import type { CreditCardRepository } from '../creditCardRepository.ts';

/** What the page of a credit-card account shows. */
export interface CardAccount extends AccountContent<CreditCardOverviewDetailData, CreditCardTransaction> {
  /** What is paid in instalments. It comes after the account too. */
  readonly flexible: readonly CreditCardTransaction[] | undefined;
}

/** Asks for all of it at once. */
export async function readCardAccount(
  repository: CreditCardRepository,
  accountNumber: string,
  hasFlexible: boolean,
  show: (content: CardAccount) => void,
): Promise<Result<CardAccount, unknown>> {
  // Without hasFlexible no request is made: an empty list takes its place, and `show` gets []
  // instead of undefined, so the section does not appear and vanish again.
  const [content, flexible] = await Promise.all([
    readAccount(
      repository,
      accountNumber,
      (content) => show({ ...content, flexible: hasFlexible ? undefined : [] }),
      [repository.getAuthorizations, repository.getTransactions],
    ),
    hasFlexible
      ? repository.getFlexibleTransactions(accountNumber, { pageSize: latestCount })
      : ok({ items: [] }),
  ]);
  // If either read fails, the whole result is an error.
  return Result.combine([content, flexible]).map(([found, { items }]) => ({ ...found, flexible: items }));
}
