import type { LoadPage } from 'sarvo_bloc';
import type { ReadHistory } from './HistoryPart.ts';
import type { RelTransaction } from './RelTransaction.ts';

/** One history of what is pending and, where that ends, of what is booked. */
export const pendingFirst =
  <T extends RelTransaction>(readPending: ReadHistory<T>, readBooked: ReadHistory<T>): LoadPage<T> =>
  async (_page, last) => {
    if (last?.transactionType === 'transaction') return readBooked({ last });
    // Few customers have more than a page that is pending, so what is booked comes along.
    const [pending, booked] = await Promise.all([readPending({ last }), readBooked({})]);
    if (pending.isErr() || !pending.value.isLast) return pending;
    return booked.map((page) => ({ ...page, items: [...pending.value.items, ...page.items] }));
  };
