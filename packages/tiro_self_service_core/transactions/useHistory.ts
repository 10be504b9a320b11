import type { LoadPage, PagedList } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { usePaged } from 'sarvo_ui_components';
import { ProductChangesToken } from 'tiro_domain';
import { type RelTransaction, transactionKey } from './RelTransaction.ts';

/** An account's history. It loads on while the customer reads, and anew once they have changed something. */
export function useHistory<T extends RelTransaction>(load: LoadPage<T>, accountNumber: string): PagedList<T> {
  const list = usePaged(load, accountNumber, transactionKey);
  useSubscription(useDependency(ProductChangesToken).done, () => void list.refresh());
  return list;
}
