import { Result } from 'neverthrow';
import type { HistoryPage, HistoryPart } from '../transactions/HistoryPart.ts';
import { latestCount, newestOf } from '../transactions/newestOf.ts';
import type { RelTransaction } from '../transactions/RelTransaction.ts';

/** What the page of an account shows. */
export interface AccountContent<A, T extends RelTransaction> {
  readonly account: A;
  readonly latest: readonly T[];
}

interface AccountRepository<A, T extends RelTransaction> {
  getAccount(accountNumber: string): Promise<Result<A, unknown>>;
  getTransactions(accountNumber: string, part: HistoryPart<T>): Promise<Result<HistoryPage<T>, unknown>>;
}

/** Asks for the account, and at the same time for what was bought last. */
export async function readAccount<A, T extends RelTransaction>(
  repository: AccountRepository<A, T>,
  accountNumber: string,
): Promise<Result<AccountContent<A, T>, unknown>> {
  const [account, booked] = await Promise.all([
    repository.getAccount(accountNumber),
    repository.getTransactions(accountNumber, { pageSize: latestCount }),
  ]);
  return Result.combine([account, newestOf(booked)]).map(([account, latest]) => ({ account, latest }));
}
