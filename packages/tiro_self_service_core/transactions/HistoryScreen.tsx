/*
 * Puts a paged history into a scaffold with an app bar and, if given, something fixed above the
 * list. The hook makes the list from `load` and the account number, and the props not used here go
 * on to the list's view unchanged.
 */
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import type { LoadPage } from 'sarvo_bloc';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { RelTransaction } from './RelTransaction.ts';
import { RelTransactionsView } from './RelTransactionsView.tsx';
import { useHistory } from './useHistory.ts';

interface HistoryScreenProps<T extends RelTransaction> {
  readonly title: string;
  readonly accountNumber: string;
  readonly load: LoadPage<T>;
  readonly renderItem: (transaction: T) => ReactElement;
  /**
   * Left out, it counts as false, and pending transactions get a heading of their own.
   */
  readonly isByDayAlone?: boolean;
  /** Stays above the list. */
  readonly top?: ReactNode;
  /** Names the screen in analytics. */
  readonly screenName: string;
  readonly testID?: string;
  readonly appBarTestID?: string;
}

/** An account's history on a page of its own. */
export function HistoryScreen<T extends RelTransaction>({
  title,
  accountNumber,
  load,
  top,
  testID,
  appBarTestID,
  ...view
}: HistoryScreenProps<T>) {
  // Also refreshes the list when a product change is done, so the page needs no reload of its own.
  const list = useHistory(load, accountNumber);
  // The `flex: 1` gives the list the height that `top` leaves over.
  return (
    <SarvoScaffold
      testID={testID}
      appBar={<SarvoAppBar title={title} testID={appBarTestID} />}
      body={
        <>
          {top}
          <View style={{ flex: 1 }}>
            <RelTransactionsView list={list} {...view} />
          </View>
        </>
      }
    />
  );
}
