/*
 * Lays out the detail page of one account from content that is already loaded: an alert if there
 * is one, a header, a belt of actions, the amounts due and the latest transactions. The component
 * requests no data of its own; whether there is debt, what may be bought and which alert applies
 * is decided by bnplSituation, and here only turned into texts and visible parts. Taps on the belt
 * or on the history go to the callbacks in `on`, so the parent decides where they lead.
 */
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import {
  Alert,
  AssetSvgImage,
  ExtendedInfoListItem,
  ListDivider,
  Section,
  SectionDivider,
  SectionHeading,
} from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { AlertsPadding } from '../../../page/AlertsPadding.tsx';
import { beltItem } from '../../../page/beltItem.ts';
import { FinProductHeader } from '../../../page/FinProductHeader.tsx';
import { formatDay, formatMoney, noValue } from '../../../page/formatFact.ts';
import { ProductBelt } from '../../../page/ProductBelt.tsx';
import { LatestTransactions } from '../../../transactions/LatestTransactions.tsx';
import { packageName, productPicture } from '../../pictures.ts';
import type { AccountContent } from '../../readAccount.ts';
import type { BnplOverviewDetailData, BnplTransaction } from '../BnplAccount.ts';
import { BnplTransactionRow } from '../transactions/BnplTransactionRow.tsx';
import { bnplSituation } from './bnplSituation.ts';

export type BnplContent = AccountContent<BnplOverviewDetailData, BnplTransaction>;

interface BnplViewProps {
  readonly accountNumber: string;
  readonly content: BnplContent;
  readonly on: {
    readonly onStatements: () => void;
    readonly onPlans: () => void;
    readonly onEarlyRepayment: () => void;
    readonly onDocuments: () => void;
    readonly onHistory: () => void;
  };
}

export function BnplView({ accountNumber, content: { account, latest }, on }: BnplViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const hasStatements = useFeatureFlag('us_67899_bnpl_statements');
  const hasEarlyRepayment = useFeatureFlag('us_53651_bnpl_early_repayment');
  // An account that is blocked but not overdue has canBuy false, so the header shows noValue even
  // if availableShoppingValue holds an amount. An overdue account still shows its amount, because
  // being overdue does not lock buying in bnplSituation.
  const { alert, status, canBuy } = bnplSituation(account);
  const { availableShoppingValue, currency } = account;
  // A flag that is off leaves `false` in its place, and the filter drops it without disturbing the
  // order of the rest. With both flags off, two actions remain: instalment plans, then documents.
  const actions = [
    hasStatements && beltItem('statement_outline', l10n.monthlyStatements, on.onStatements),
    beltItem('receipt_outline', l10n.bnplInstallmentPlans, on.onPlans),
    hasEarlyRepayment && beltItem('calendar_outline', l10n.earlyRepayment, on.onEarlyRepayment),
    beltItem('documents_outline', l10n.detailsAndDocuments, on.onDocuments),
  ].filter((item) => item !== false);
  return (
    <>
      <AlertsPadding
        alerts={alert ? [<Alert key={alert} type="error" text={l10n[alert]} allCornersRounded />] : []}
      />
      <FinProductHeader
        picture={<AssetSvgImage package={packageName} name={productPicture('bnpl')} width={72} height={72} />}
        figure={{
          label: l10n.availableShoppingValue,
          value: canBuy ? formatMoney(availableShoppingValue, currency) : noValue,
        }}
        facts={[
          { label: l10n.accountNumber, value: accountNumber },
          { label: l10n.accountStatus, value: l10n[status] },
        ]}
      />
      <ListDivider />
      <ProductBelt items={actions} />
      <SectionDivider />
      <AmountsDue account={account} />
      <SectionDivider />
      <LatestTransactions
        transactions={latest}
        renderItem={(transaction, day) => <BnplTransactionRow {...{ accountNumber, transaction, day }} />}
        onAll={on.onHistory}
        testID="__bnplDetailTransactionsHistoryButton__"
      />
    </>
  );
}

/**
 * Works out the situation a second time, from the same account. The two calls may see slightly
 * different times, but hasDebt and isTotalAsked do not depend on the clock, so they agree with the
 * alert above.
 */
function AmountsDue({ account }: { readonly account: BnplOverviewDetailData }) {
  const l10n = useL10n(L10nTiroSelfService);
  const { hasDebt, isTotalAsked } = bnplSituation(account);
  const { repaymentData, totalAmountDue, currency } = account;
  // An account may come without repaymentData, hence the empty object; the default for dpd keeps
  // the comparison below valid when the number of days is missing.
  const { dueDate, dpd = 0 } = repaymentData ?? {};
  // A due amount that is missing or zero counts as no debt, and then neither a due date nor days
  // overdue are shown, even if the reply has them.
  if (!hasDebt) {
    return <SectionHeading title={l10n.paymentDueAmount} subtitle={l10n.youDoNotHaveDueAmountToPay} />;
  }
  // The total is left out while a closing account has debt (isTotalAsked), since the amount for
  // closing has to be asked for; the due date and the days overdue stay visible.
  return (
    <Section heading={<SectionHeading title={l10n.paymentDueAmount} />}>
      {dueDate && <ExtendedInfoListItem title={l10n.dueDate} value={formatDay(dueDate)} />}
      {dpd > 0 && <ExtendedInfoListItem title={l10n.numbersOfDaysOverdue} value={String(dpd)} />}
      {totalAmountDue && !isTotalAsked && (
        <ExtendedInfoListItem
          title={l10n.totalAmountDue}
          value={formatMoney(totalAmountDue, currency)}
          boldTitle
          boldValue
        />
      )}
    </Section>
  );
}
