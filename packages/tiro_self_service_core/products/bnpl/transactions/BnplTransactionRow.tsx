/*
 * Draws one purchase as a row of the shared kind and opens its page on a tap. The transaction's
 * status picks the chip, and the tap is tracked before the navigation starts.
 */
import { useNavigator } from 'sarvo_core';
import { chipThemes } from 'sarvo_ui';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import type { StatusLook } from '../../../page/statusLooks.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { TransactionRow } from '../../../transactions/TransactionRow.tsx';
import type { BnplTransaction, BnplTransactionStatus } from '../BnplAccount.ts';

interface BnplTransactionRowProps {
  readonly accountNumber: string;
  readonly transaction: BnplTransaction;
  readonly day?: string;
}

/**
 * The type demands an entry for each status, so adding one to BnplTransactionStatus fails to
 * compile until it has a look here.
 */
const looks: Readonly<Record<BnplTransactionStatus, StatusLook>> = {
  adjusted: { text: 'adjusted', theme: chipThemes.blue },
  cancelled: { text: 'cancelled', theme: chipThemes.red },
};

/** Opens the page of the purchase. */
export function BnplTransactionRow({ accountNumber, transaction, day }: BnplTransactionRowProps) {
  const navigator = useNavigator();
  const { track } = useProductTracking('bnpl', accountNumber);
  const { title, amount, currency, status, installmentPlanId } = transaction;
  const open = () => {
    track('bnplTransactionHistoryClick');
    // The transaction goes along with the plan's id because a purchase that is paid at once has no
    // plan; the page then has nothing else to show it from.
    void navigator.pushTyped(SelfServiceScreens.BnplTransactionsDetailScreen, {
      arguments: { accountNumber, installmentPlanId, transaction },
    });
  };
  return (
    <TransactionRow
      // Whatever the back-end calls it, its status says all: a cancelled one is not pending.
      transaction={{ title, amount, currency }}
      subtitle={day}
      look={status && looks[status]}
      onTap={open}
    />
  );
}
