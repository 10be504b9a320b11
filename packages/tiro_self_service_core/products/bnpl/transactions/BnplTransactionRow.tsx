import { useNavigator } from 'sarvo_core';
import { mediumDate } from 'sarvo_shared_core';
import { chipThemes } from 'sarvo_ui';
import type { BnplTransaction, BnplTransactionStatus } from 'tiro_domain';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import type { StatusLook } from '../../../page/statusLooks.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { TransactionRow } from '../../../transactions/TransactionRow.tsx';

interface BnplTransactionRowProps {
  readonly accountNumber: string;
  readonly transaction: BnplTransaction;
}

const looks: Readonly<Record<BnplTransactionStatus, StatusLook>> = {
  adjusted: { text: 'adjusted', theme: chipThemes.blue },
  cancelled: { text: 'cancelled', theme: chipThemes.red },
};

/** Opens the page of the purchase. */
export function BnplTransactionRow({ accountNumber, transaction }: BnplTransactionRowProps) {
  const navigator = useNavigator();
  const { track } = useProductTracking('bnpl', accountNumber);
  const { status, installmentPlanId, date } = transaction;
  const open = () => {
    track('bnplTransactionHistoryClick');
    void navigator.pushTyped(SelfServiceScreens.BnplTransactionsDetailScreen, {
      arguments: { accountNumber, installmentPlanId, transaction },
    });
  };
  return (
    <TransactionRow
      transaction={transaction}
      subtitle={mediumDate(date)}
      look={status && looks[status]}
      onTap={open}
    />
  );
}
