/*
 * Lays out a transaction as a heading followed by rows of details, with the instalment plan around
 * them when there is one. The rows are built in two groups: without a plan both stand open one
 * after the other, and with a plan the second group folds away to leave room for the plan's
 * progress and its parts. It loads nothing and keeps no state of its own; the caller supplies the
 * plan and the schedule handler.
 */
import { useL10n } from 'sarvo_l10n';
import {
  Alert,
  ExpandCollapse,
  ListDetailAmount,
  ListDivider,
  SectionDivider,
  SectionHeading,
} from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import { none, TransactionHeading } from '../../../transactions/TransactionHeading.tsx';
import type {
  CreditCardInstallmentPlanOverviewDetail,
  CreditCardTransaction,
} from '../CreditCardTransaction.ts';
import { CardPlan, CardPlanProgress } from './CardPlan.tsx';

interface CardTransactionViewProps {
  readonly transaction: CreditCardTransaction;
  /** None for what is paid at once. */
  readonly plan: CreditCardInstallmentPlanOverviewDetail | undefined;
  readonly onSchedule: () => void;
}

export function CardTransactionView({ transaction, plan, onSchedule }: CardTransactionViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { amount, currency, date, postingDate, sourceTransactionType, merchant } = transaction;
  const { transactionAmount: paid } = transaction;
  // Holds the last value tested, not a strict boolean, and serves only as a condition. With a
  // booking in INR, a payment of 20 USD adds "20 USD" below the amount, while a payment in INR, or
  // one without value or currency, adds nothing.
  const isForeign = paid?.value && paid.currency && paid.currency !== currency;
  const first = (
    <>
      <ListDetailAmount
        label={l10n.transactionAmount}
        value={formatMoney(amount, currency)}
        subValue={isForeign ? `${paid.value} ${paid.currency}` : undefined}
      />
      <ListDivider />
      <ListDetailAmount label={l10n.transactionDate} value={formatDay(date)} />
    </>
  );
  // Starts with a divider because it follows the first group directly in both layouts.
  const others = (
    <>
      <ListDivider />
      <ListDetailAmount
        label={l10n.transactionPostingDate}
        value={postingDate ? formatDay(postingDate) : none}
      />
      <ListDivider />
      <ListDetailAmount label={l10n.transactionType} value={sourceTransactionType ?? none} />
      <ListDivider />
      <ListDetailAmount label={l10n.merchant} value={merchant ?? none} />
    </>
  );
  // Of the plan states only transferredBack and paid bring an alert above the heading.
  return (
    <>
      {plan?.status === 'transferredBack' && (
        <Alert type="info" text={l10n.convertedBackAlert} hasPadding allCornersRounded />
      )}
      {plan?.status === 'paid' && <Alert type="success" text={l10n.paidAlert} hasPadding allCornersRounded />}
      <TransactionHeading {...transaction} />
      {plan && <CardPlanProgress plan={plan} />}
      <SectionDivider />
      <SectionHeading title={l10n.transactionDetails} />
      <ListDivider />
      {plan ? (
        <ExpandCollapse visible={first} expandable={others} />
      ) : (
        <>
          {first}
          {others}
        </>
      )}
      {plan && <CardPlan {...{ plan, onSchedule }} />}
    </>
  );
}
