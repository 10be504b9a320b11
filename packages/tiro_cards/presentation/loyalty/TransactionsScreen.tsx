/*
 * Holds the chosen period, loads the transactions that fall in it and hands both to
 * `TransactionsView`. A tap on a chip or a range from the dialog ends in `setPeriod`, and the
 * period written as text is the key that `usePaged` gets.
 */
import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { now } from 'sarvo_shared_core';
import { usePaged } from 'sarvo_ui_components';
import type { TransactionsArguments } from '../../domain/screens.ts';
import { filterOf, type TransactionsPeriod } from '../../domain/TransactionsPeriod.ts';
import { loyaltyRepository } from '../../infrastructure/loyaltyRepository.ts';
import { chooseDateRange } from './chooseDateRange.tsx';
import { TransactionsView } from './TransactionsView.tsx';

/** All that has earned points, or that has spent them, in a period of the customer's choice. */
export function TransactionsScreen({ contractNumber, transactionType }: TransactionsArguments) {
  const { di, navigator } = useSarvoCore();
  const [period, setPeriod] = useState<TransactionsPeriod>();
  // Rows are told apart by `place`, not by the transaction's number, which several rows may share.
  const list = usePaged(
    async () => {
      // Today is read at each load, so a reload after midnight counts from the new day.
      const filter = filterOf(period, now().toPlainDate());
      const found = await loyaltyRepository(di).getTransactions(contractNumber, transactionType, filter);
      // The whole answer makes up a single page, marked as the last.
      return found.map((items) => ({ items, isLast: true }));
    },
    JSON.stringify(period),
    ({ place }) => String(place),
  );
  const chooseRange = async () => {
    // The dialog starts from the range in force, or empty when a fixed period or none is chosen.
    // Leaving it without a range keeps the former period.
    const range = await chooseDateRange(navigator, typeof period === 'object' ? period : {});
    if (range) setPeriod(range);
  };
  return (
    <TransactionsView
      kind={transactionType}
      period={period}
      list={list}
      onPeriod={setPeriod}
      onChooseRange={chooseRange}
    />
  );
}
