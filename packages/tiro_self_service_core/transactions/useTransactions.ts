/*
 * Pages an account's history by the id of the last transaction shown.
 */
import type { PagedList } from 'sarvo_bloc';
import { usePaged } from 'sarvo_ui_components';
import type { LoadTransactions, RelTransaction } from './RelTransaction.ts';

const pageSize = 20;

/** An account's history, which loads while the customer reads on. */
export const useTransactions = <T extends RelTransaction>(
  load: LoadTransactions<T>,
  accountNumber: string,
): PagedList<T> =>
  usePaged(async (_page, last) => {
    // The reply doesn't say where the history ends, so a short page does: 19 items end it, while
    // exactly 20 lead to one more load.
    const reply = await load(last?.id, pageSize);
    return reply.map((items) => ({ items, isLast: items.length < pageSize }));
  }, accountNumber);
