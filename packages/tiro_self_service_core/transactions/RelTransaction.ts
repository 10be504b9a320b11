import type { Result } from 'neverthrow';
import type { DateTime } from 'sarvo_shared_core';

/** What the histories of all accounts list: a payment, or an amount that a shop has asked for. */
export interface RelTransaction {
  readonly id: string;
  readonly date: DateTime;
}

/** The newest transactions, or those that follow `lastId`. */
export type LoadTransactions<T extends RelTransaction> = (
  lastId: string | undefined,
  pageSize: number,
) => Promise<Result<readonly T[], unknown>>;
