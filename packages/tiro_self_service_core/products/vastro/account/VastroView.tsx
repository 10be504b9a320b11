/*
 * Draws the page of one credit line from data that has already been read: alerts on top, then
 * header, action belt and bill overview, then the latest transactions. A finished contract gets an
 * ended heading in place of the middle part but keeps its transactions, and vastroAlerts returns
 * no alerts for it. Nothing here loads or navigates: taps leave through the callbacks in the on
 * prop, and onHistory serves both the belt and the button of the transaction list.
 */
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Alert, ExtendedInfoListItem, ListDivider, Section, SectionDivider, SectionHeading } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { AlertsPadding } from '../../../page/AlertsPadding.tsx';
import { beltItem } from '../../../page/beltItem.ts';
import { EndedHeading } from '../../../page/EndedHeading.tsx';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import { ProductBelt } from '../../../page/ProductBelt.tsx';
import { LatestTransactions } from '../../../transactions/LatestTransactions.tsx';
import type { AccountContent } from '../../readAccount.ts';
import { VastroTransactionRow } from '../transactions/VastroTransactionRow.tsx';
import type { VastroOverviewDetailData, VastroTransaction } from '../VastroAccount.ts';
import { VastroHeader } from './VastroHeader.tsx';
import { vastroAlerts } from './vastroRules.ts';

export type VastroContent = AccountContent<VastroOverviewDetailData, VastroTransaction>;

interface VastroViewProps {
  readonly accountNumber: string;
  readonly content: VastroContent;
  readonly on: VastroActions;
}

interface VastroActions {
  readonly onStatements: () => void;
  readonly onHistory: () => void;
  readonly onHelp: () => void;
  readonly onDocuments: () => void;
  readonly onRemind: () => void;
}

/**
 * The text key of an alert doubles as its React key, which works because vastroAlerts gives each
 * text at most once. An unblocked account that is overdue with an available limit below zero shows
 * vastroOverspendingBanner first and vastroInBlockPermanent second, as the order of that array is
 * kept.
 */
export function VastroView({ accountNumber, content: { account, latest }, on }: VastroViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  return (
    <>
      <AlertsPadding
        alerts={vastroAlerts(account).map(({ type, text }) => (
          <Alert key={text} type={type} text={l10n[text]} allCornersRounded />
        ))}
      />
      {account.contractStatus === 'finished' ? (
        <EndedHeading accountNumber={accountNumber} />
      ) : (
        <>
          <VastroHeader {...{ accountNumber, account }} />
          <VastroBelt on={on} />
          <SectionDivider />
          <BillOverview account={account} />
        </>
      )}
      <SectionDivider />
      <LatestTransactions
        transactions={latest}
        renderItem={(transaction, day) => <VastroTransactionRow {...{ accountNumber, transaction, day }} />}
        onAll={on.onHistory}
        testID="__vastroDetailTransactionsHistoryButton__"
      />
    </>
  );
}

function VastroBelt({ on }: Pick<VastroViewProps, 'on'>) {
  const l10n = useL10n(L10nTiroSelfService);
  // Rules over the whole belt: when it is off, the flags of the single items make no difference.
  const isShown = useFeatureFlag('us_41552_vastro_action_belt');
  // Each flag hook stands left of its &&, so all of them run on every render, whatever the others
  // say. A flag that is off leaves false in the array, which the filter drops; the remaining items
  // keep their order.
  const items = [
    useFeatureFlag('us_60368_vastro_montly_statements') &&
      beltItem('statement_outline', l10n.monthlyStatements, on.onStatements),
    useFeatureFlag('us_60368_vastro_transaction_history') &&
      beltItem('swap_vertical_outline', l10n.transactionHistory, on.onHistory),
    useFeatureFlag('us_60368_vastro_help_center') &&
      beltItem('information_circle_outline', l10n.helpCenter, on.onHelp),
    useFeatureFlag('us_41552_vastro_details_and_documents') &&
      beltItem('documents_outline', l10n.detailsAndDocuments, on.onDocuments),
    useFeatureFlag('us_60368_vastro_payment_reminder') &&
      beltItem('calendar_outline', l10n.paymentReminder, on.onRemind),
  ].filter((item) => item !== false);
  // Has to stay below the flag reads, since React needs the same hooks on each render. It also
  // keeps the divider from being drawn above an empty belt.
  if (!isShown || items.length === 0) return null;
  return (
    <>
      <ListDivider />
      <ProductBelt items={items} />
    </>
  );
}

/** What is due on the last bill, and when. */
function BillOverview({ account }: { readonly account: VastroOverviewDetailData }) {
  const l10n = useL10n(L10nTiroSelfService);
  // repaymentData can be absent, and then formatDay gets undefined for the due date. Both amounts
  // come from the account itself and share its currency.
  const { repaymentData, minimumAmountDue, totalAmountDue, currency } = account;
  return (
    <Section heading={<SectionHeading title={l10n.billOverview} />}>
      <ExtendedInfoListItem title={l10n.dueDate} value={formatDay(repaymentData?.dueDate)} />
      <ExtendedInfoListItem title={l10n.minimumAmountDue} value={formatMoney(minimumAmountDue, currency)} />
      <ExtendedInfoListItem
        title={l10n.totalAmountDue}
        value={formatMoney(totalAmountDue, currency)}
        boldTitle
        boldValue
      />
    </Section>
  );
}
