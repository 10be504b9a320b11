/*
 * Lays out a credit-card account from loaded content and the callbacks in `on`; it loads nothing
 * and opens no screen itself. Alerts come first, then the body, then the flexible and the latest
 * transactions. A finished account has only a heading for its body, without limits, belt, due
 * amounts or children, but it keeps its alerts and transactions.
 */
import type { ReactNode } from 'react';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Alert, ListDivider, PrimaryButton, SectionDivider } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { AlertsPadding } from '../../../page/AlertsPadding.tsx';
import { beltItem } from '../../../page/beltItem.ts';
import { EndedHeading } from '../../../page/EndedHeading.tsx';
import { ProductBelt } from '../../../page/ProductBelt.tsx';
import { LatestTransactions } from '../../../transactions/LatestTransactions.tsx';
import { CardTransactionRow, FlexibleTransactionRow } from '../transactions/CardTransactionRow.tsx';
import { CardDue } from './CardDue.tsx';
import { CardHeader } from './CardHeader.tsx';
import type { CardAccount } from './cardAccount.ts';
import { cardAlerts } from './cardAlerts.ts';

interface CreditCardViewProps {
  readonly accountNumber: string;
  readonly content: CardAccount;
  readonly on: {
    /**
     * Serves the settings item of the belt and the button of each alert that has a step.
     */
    readonly onSettings: () => void;
    readonly onDocuments: () => void;
    readonly onStatements: () => void;
    readonly onRemind: () => void;
    readonly onHistory: () => void;
    readonly onFlexible: () => void;
  };
  /** What the cards' package has to say of the account. */
  readonly children?: ReactNode;
}

export function CreditCardView({ accountNumber, content, on, children }: CreditCardViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const hasReminder = useFeatureFlag('us_50819_credit_card_reminder');
  // `flexible` has three cases. Undefined means it is still being read, so the section is shown
  // and LatestTransactions is given undefined. An empty list hides the section and its divider.
  // Anything else is listed. The test below is `flexible?.length !== 0`, which holds for
  // undefined; a plain check for a length would hide the section while it loads.
  const { account, latest, flexible } = content;
  // Only 'finished' swaps the body. A 'paidOff' account keeps it and loses just the settings item.
  const isFinished = account.contractStatus === 'finished';
  // Each condition has to end in an item or in false, since the filter drops nothing else; an
  // undefined would reach the belt. That is why the date is compared with undefined and not used
  // as a condition itself. A 'paidOff' account with the reminder flag off gets three items:
  // documents, statements and history.
  const actions = [
    account.contractStatus !== 'paidOff' && beltItem('setting_outline', l10n.cardSettings, on.onSettings),
    beltItem('documents_outline', l10n.detailsAndDocuments, on.onDocuments),
    beltItem('statement_outline', l10n.monthlyStatements, on.onStatements),
    hasReminder &&
      account.recommendedPaymentDate !== undefined &&
      beltItem('calendar_outline', l10n.paymentReminder, on.onRemind),
    beltItem('swap_vertical_outline', l10n.transactionHistory, on.onHistory),
  ].filter((item) => item !== false);
  // The text can be the key of an alert because cardAlerts gives at most two, the closing notice
  // and one for the situation, and their texts differ.
  return (
    <>
      <AlertsPadding
        alerts={cardAlerts(account).map(({ type, text, step }) => (
          <Alert
            key={text}
            type={type}
            text={l10n[text]}
            button={step && <PrimaryButton text={l10n[step]} onPressed={on.onSettings} />}
            allCornersRounded
          />
        ))}
      />
      {isFinished ? (
        <EndedHeading accountNumber={accountNumber} />
      ) : (
        <>
          <CardHeader {...{ accountNumber, account }} />
          <ListDivider />
          <ProductBelt items={actions} />
          <SectionDivider />
          <CardDue account={account} />
          {children}
        </>
      )}
      <SectionDivider />
      {flexible?.length !== 0 && (
        <>
          <LatestTransactions
            title={l10n.flexibleInstallments}
            subtitle={l10n.flexibleInstallmentsDescription}
            transactions={flexible}
            renderItem={(transaction) => <FlexibleTransactionRow {...{ accountNumber, transaction }} />}
            onAll={on.onFlexible}
            testID="__creditCardDetailTransactionsFlexibleHistoryButton__"
          />
          <SectionDivider />
        </>
      )}
      <LatestTransactions
        transactions={latest}
        renderItem={(transaction, day) => <CardTransactionRow {...{ accountNumber, transaction, day }} />}
        onAll={on.onHistory}
        testID="__creditCardDetailTransactionsHistoryButton__"
      />
    </>
  );
}
