/*
 * Draws the overview of a credit line from content that is already loaded: alerts, limit, actions,
 * last bill and latest transactions. The contract status decides which header and which actions
 * appear, while the blocked and terminated flags change the alerts and the ring. It holds no state
 * and does no navigation itself; taps go back to the screen through the handlers in on.
 */
import { useL10n } from 'sarvo_l10n';
import {
  Alert,
  HeadingButton,
  ListDivider,
  ListItemRow,
  Section,
  SectionDivider,
  SectionHeading,
} from 'sarvo_ui';
import { shareOf } from '../../../cards/accountFacts.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { AlertsPadding } from '../../../page/AlertsPadding.tsx';
import { beltItem } from '../../../page/beltItem.ts';
import { EndedHeading } from '../../../page/EndedHeading.tsx';
import { FinProductHeader } from '../../../page/FinProductHeader.tsx';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import { ProductBelt } from '../../../page/ProductBelt.tsx';
import { ProductRing } from '../../../page/ProductRing.tsx';
import { statusLooks } from '../../../page/statusLooks.ts';
import { LatestTransactions } from '../../../transactions/LatestTransactions.tsx';
import { LumarTransactionRow } from '../transactions/LumarTransactionRow.tsx';
import { isStopped, type LumarAccount, type LumarContent, lumarAlerts } from './lumarAccount.ts';

interface LumarViewProps {
  /**
   * Needed for the heading of an ended contract, which is given the number and not the account.
   */
  readonly accountNumber: string;
  readonly content: LumarContent;
  readonly on: LumarActions;
}

/**
 * What a tap on this view can start. Repaying is missing because its button is in the footer,
 * which LumarScreen draws itself.
 */
interface LumarActions {
  readonly onWithdraw: () => void;
  readonly onStatements: () => void;
  readonly onDocuments: () => void;
  readonly onRemind: () => void;
  readonly onBills: () => void;
  readonly onHistory: () => void;
}

export function LumarView({ accountNumber, content: { account, latest }, on }: LumarViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { contractStatus } = account;
  const isFinished = contractStatus === 'finished';
  const isSigned = contractStatus === 'signed';
  // Any status other than signed and finished counts as in use, so a status added later would get
  // the full set of actions.
  const isInUse = !isSigned && !isFinished;
  // Conditions that fail leave false in the list, and the filter takes it out while keeping the
  // order. A signed contract ends up with the documents alone, a finished one with statements and
  // documents, and one in use with all four. Being blocked changes nothing here; the withdraw
  // handler deals with that.
  const actions = [
    isInUse && beltItem('cash_outline', l10n.withdraw, on.onWithdraw, '__lumarActionBeltWithdraw_'),
    !isSigned &&
      beltItem('statement_outline', l10n.monthlyStatements, on.onStatements, '__lumarMonthlyStatements_'),
    beltItem(
      'documents_outline',
      l10n.detailsAndDocuments,
      on.onDocuments,
      '__lumarActionBeltDetailsAndDocuments__',
    ),
    isInUse && beltItem('calendar_outline', l10n.paymentReminder, on.onRemind, '__lumarPaymentReminder_'),
  ].filter((item) => item !== false);
  // The alerts are keyed by their text, so one account must not yield the same text twice;
  // lumarAlerts adds each at most once. A finished contract gets EndedHeading in place of the
  // limit, but its bills and transactions stay within reach.
  return (
    <>
      <AlertsPadding
        alerts={lumarAlerts(account).map(({ type, text }) => (
          <Alert key={text} type={type} text={l10n[text]} allCornersRounded />
        ))}
      />
      {isFinished ? <EndedHeading accountNumber={accountNumber} /> : <LumarHeader account={account} />}
      <ListDivider />
      <ProductBelt items={actions} />
      <SectionDivider />
      <BillOverview account={account} onAll={on.onBills} />
      <SectionDivider />
      <LatestTransactions
        subtitle={l10n.lumarDetailYourLastTransactions}
        transactions={latest}
        renderItem={(transaction) => <LumarTransactionRow transaction={transaction} isDated />}
        onAll={on.onHistory}
        testID="__lumarDetailTransactionsHistoryButton__"
      />
    </>
  );
}

/** What is left of the limit. */
function LumarHeader({ account }: { readonly account: LumarAccount }) {
  const l10n = useL10n(L10nTiroSelfService);
  // The ring shows the available limit as a share of the total. A signed contract is set to 0
  // whatever its limits say, since nothing can be drawn yet, though the figure beside it is still
  // the account's own. A blocked or terminated line keeps its share and has its ring disabled.
  const { availableLimit, totalLimit, outstandingAmount, nextDueDate, currency, contractStatus } = account;
  return (
    <FinProductHeader
      picture={
        <ProductRing
          product="lumar"
          share={contractStatus === 'signed' ? 0 : shareOf(availableLimit, totalLimit)}
          isDisabled={isStopped(account)}
        />
      }
      figure={{
        label: l10n.availableLimit,
        value: formatMoney(availableLimit, currency),
        testID: '__lumarHeaderavailableLimit__',
      }}
      facts={[
        {
          label: l10n.outstandingAmount,
          value: formatMoney(outstandingAmount, currency),
          testID: '__lumarHeaderOutstandingAmount__',
        },
        {
          label: l10n.totalLimit,
          value: formatMoney(totalLimit, currency),
          testID: '__lumarHeaderTotalLimit__',
        },
        { label: l10n.nextDueDate, value: formatDay(nextDueDate), testID: '__lumarHeaderNextDueDate__' },
      ]}
    />
  );
}

interface BillOverviewProps {
  /**
   * Supplies the amount, the currency and the payment state of the last bill.
   */
  readonly account: LumarAccount;
  /**
   * Offered even when there is no last bill, as the button is part of the heading.
   */
  readonly onAll: () => void;
}

/** The last bill, and the way to all others. */
function BillOverview({ account, onAll }: BillOverviewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // One value decides between two forms: with a bill there is a row and no subtitle, without one
  // there is the subtitle saying so and no row.
  const { lastMonthBillValue: bill, lastMonthBillPaymentState: state, currency } = account;
  // Looked up regardless of the state but used for an overdue bill alone. In any other state the
  // spread below adds nothing, so the row has no chip, also when the bill is paid.
  const { text, theme } = statusLooks.overdue;
  return (
    <Section
      heading={
        <SectionHeading
          title={l10n.billOverview}
          subtitle={bill ? undefined : l10n.noBillGeneratedYet}
          button={<HeadingButton text={l10n.viewAll} onPressed={onAll} testID="__lumarDetailBillsButton__" />}
        />
      }
    >
      {bill && (
        <ListItemRow
          title={l10n.lastMonthBill}
          value={formatMoney(bill, currency)}
          showArrow={false}
          {...(state === 'overdue' && { chipText: l10n[text], chipTheme: theme })}
          testID="__lumarBillOverviewValue__"
        />
      )}
    </Section>
  );
}
