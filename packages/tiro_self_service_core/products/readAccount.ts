import { Result } from 'neverthrow';
import type { HistoryPage, HistoryPart } from '../transactions/HistoryPart.ts';
import { latestCount, newestOf } from '../transactions/newestOf.ts';
import type { RelTransaction } from '../transactions/RelTransaction.ts';

/** What the page of an account shows. */
export interface AccountContent<A, T extends RelTransaction> {
  readonly account: A;
  /** What happened last. It comes after the account. */
  readonly latest: readonly T[] | undefined;
}

type ReadHistory<T extends RelTransaction> = (
  accountNumber: string,
  part: HistoryPart<T>,
) => Promise<Result<HistoryPage<T>, unknown>>;

interface AccountRepository<A, T extends RelTransaction> {
  getAccount(accountNumber: string): Promise<Result<A, unknown>>;
  readonly getTransactions: ReadHistory<T>;
}

/**
 * Asks for the account, and at the same time for what happened last, in one history or in several. Nobody waits for
 * that to read what is due, and to pay: `show` gets the account as soon as it is there.
 */
export async function readAccount<A, T extends RelTransaction>(
  repository: AccountRepository<A, T>,
  accountNumber: string,
  show: (content: AccountContent<A, T>) => void,
  histories: readonly ReadHistory<T>[] = [repository.getTransactions],
): Promise<Result<AccountContent<A, T>, unknown>> {
  const readFirst = async () => {
    const account = await repository.getAccount(accountNumber);
    if (account.isOk()) show({ account: account.value, latest: undefined });
    return account;
  };
  const [account, ...found] = await Promise.all([
    readFirst(),
    ...histories.map((read) => read(accountNumber, { pageSize: latestCount })),
  ]);
  return Result.combine([account, newestOf(...found)]).map(([account, latest]) => ({ account, latest }));
}
