/*
 * Turns a card transaction into a shared `TransactionRow`, in one form for the history and another
 * for purchases in instalments. They differ in subtitle, look and tracking, but both open the same
 * detail page through `useDetail`.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { TransactionRow } from '../../../transactions/TransactionRow.tsx';
import type { CreditCardTransaction } from '../CreditCardTransaction.ts';
import { useFlexibleFlags } from '../useFlexibleFlags.ts';
import { planLooks, transactionLook } from './cardLooks.ts';

interface CardTransactionRowProps {
  readonly accountNumber: string;
  readonly transaction: CreditCardTransaction;
}

/** A purchase, and whether it is booked. */
export function CardTransactionRow({
  accountNumber,
  transaction,
  day,
}: CardTransactionRowProps & { readonly day?: string }) {
  const open = useDetail({ accountNumber, transaction });
  // The look depends on the feature flags as well as on the transaction, so the hook has to run on
  // every render.
  const look = transactionLook(transaction, useFlexibleFlags());
  return <TransactionRow transaction={transaction} subtitle={day} look={look} onTap={open} />;
}

/** A purchase that is paid in instalments, and how many are paid. */
export function FlexibleTransactionRow({ accountNumber, transaction }: CardTransactionRowProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('creditCard', accountNumber);
  const open = useDetail({ accountNumber, transaction });
  // A transaction without plan details gives an empty object here: no status, no total and 0 paid,
  // so the row has neither subtitle nor look.
  const {
    status,
    paidInstallmentsCount: paid = 0,
    totalInstallmentsCount: total,
  } = transaction.instalmentPlanDetails ?? {};
  // The count makes no sense for a plan that was given up. Otherwise 3 paid out of 12 reads as
  // `ofPaid(3, 12)`, and a missing total hides the subtitle too.
  const isGivenUp = status === 'cancelled' || status === 'transferredBack';
  return (
    <TransactionRow
      transaction={transaction}
      subtitle={isGivenUp || total === undefined ? undefined : l10n.ofPaid(paid, total)}
      look={status && planLooks[status]}
      onTap={() => {
        // Tracked before the detail page is pushed; the plain row above sends no event of its own.
        track('creditCardViewFlexibleTransactionAllClick');
        open();
      }}
    />
  );
}

/**
 * Calls the navigator hook during render and returns a function for the tap. The whole transaction
 * travels as a route argument along with the account number, so the detail page receives it
 * directly.
 */
function useDetail(shown: CardTransactionRowProps) {
  const navigator = useNavigator();
  return () =>
    void navigator.pushTyped(SelfServiceScreens.CreditCardTransactionDetailScreen, {
      arguments: { ...shown },
    });
}
