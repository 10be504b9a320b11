/*
 * Shows a Pellor card with its alerts, limit, shortcuts, next instalment and latest transactions,
 * and supplies parts that the earlier look uses too. PellorView arranges the sections by contract
 * status: a finished card swaps its header for an ended note and loses the instalment section.
 * RepayCard is separate because the screens place it below the page and not within it. Rules about
 * alerts and repaying come from pellorAccount, so the code here only turns their answers into
 * components.
 */
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Alert, ExtendedInfoListItem, ListDivider, Section, SectionDivider, SectionHeading } from 'sarvo_ui';
import { shareOf } from '../../../cards/accountFacts.ts';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import { hasGateway } from '../../../gateway/hasGateway.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { AlertsPadding } from '../../../page/AlertsPadding.tsx';
import { beltItem } from '../../../page/beltItem.ts';
import { EndedHeading } from '../../../page/EndedHeading.tsx';
import { FinProductHeader } from '../../../page/FinProductHeader.tsx';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import { ProductBelt } from '../../../page/ProductBelt.tsx';
import { ProductRing } from '../../../page/ProductRing.tsx';
import { RepayButton } from '../../../page/RepayButton.tsx';
import { LatestTransactions } from '../../../transactions/LatestTransactions.tsx';
import type { EmiCardOverviewDetail } from '../EmiAccount.ts';
import { PellorTransactionRow } from '../transactions/PellorTransactionRow.tsx';
import type { PellorActions } from '../usePellorActions.ts';
import { mayRepay, type PellorAccount, pellorAlerts } from './pellorAccount.ts';

export interface PellorViewProps {
  readonly content: PellorAccount;
  /**
   * The reminder is added by the screen because it needs the loaded account, which the other
   * actions do without.
   */
  readonly on: PellorActions & { readonly onRemind: () => void };
}

/**
 * Exported because the earlier look puts the same test id on its own statements button.
 */
export const statementsButton = '__pellorDetailScreenMonthlyStatementsButton__';

export function PellorView({ content: { account, latest, isUsed }, on }: PellorViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // With the flag off, the statements shortcut drops out of the belt.
  const hasStatements = useFeatureFlag('us_24967_monthly_statements');
  const isFinished = account.contractStatus === 'finished';
  // A shortcut that does not apply becomes false and is filtered out before the belt sees it. The
  // documents have no condition and are there in each state; with the flag off and no due date
  // they stand alone.
  const actions = [
    hasStatements && beltItem('statement_outline', l10n.monthlyStatements, on.onStatements, statementsButton),
    beltItem('documents_outline', l10n.detailsAndDocuments, on.onDocuments),
    account.nextDueDate !== undefined && beltItem('calendar_outline', l10n.paymentReminder, on.onRemind),
  ].filter((item) => item !== false);
  // The transactions are shown for each status. isUsed picks the text for an empty list and
  // decides whether there is a way to the full history, so an unused card offers none.
  return (
    <>
      <PellorAlerts account={account} />
      {isFinished ? <EndedHeading /> : <PellorHeader account={account} />}
      <ListDivider />
      <ProductBelt items={actions} />
      {!isFinished && (
        <>
          <SectionDivider />
          <NextInstalment account={account} />
        </>
      )}
      <SectionDivider />
      <LatestTransactions
        transactions={latest}
        renderItem={(transaction, day) => (
          <PellorTransactionRow {...{ transaction, day }} onTap={on.purchaseOpener(transaction)} />
        )}
        emptyText={isUsed ? l10n.last3Transactions : l10n.noTransactions}
        onAll={isUsed ? on.onHistory : undefined}
        testID="__pellorDetailViewTransactionsHistoryButton__"
      />
    </>
  );
}

/**
 * The text is optional: PellorScreen leaves it out, while the earlier screen passes its own
 * wording.
 */
interface RepayCardProps {
  readonly content: PellorAccount;
  /**
   * Reaches the button only when mayRepay agrees. Otherwise the button is still drawn but gets no
   * handler, whereas a finished card or a missing gateway removes it altogether.
   */
  readonly onRepay: () => void;
  readonly text?: string;
}

/** Stands below the page, until the card is closed. */
export const RepayCard = ({ content, onRepay, text }: RepayCardProps) =>
  hasGateway &&
  content.account.contractStatus !== 'finished' && (
    <RepayButton
      text={text}
      onPressed={mayRepay(content) ? onRepay : undefined}
      testID="__pellorDetailScreenPayNow__"
    />
  );

interface AccountProps {
  readonly account: EmiCardOverviewDetail;
}

/**
 * Partial because only this alert has a test id; looking up any other text gives undefined, and
 * that alert goes without one.
 */
const alertKeys: Partial<Record<SelfServiceText, string>> = {
  pellorCardActivationPending: '__pellorDetailHeader__ActivationPendigAlert__',
};

/** What the customer has to know of their card. */
export function PellorAlerts({ account }: AccountProps) {
  // Each alert names its text by key, which is looked up here and also serves as the React key.
  // pellorAlerts must therefore not return the same text twice for one account.
  const l10n = useL10n(L10nTiroSelfService);
  return (
    <AlertsPadding
      alerts={pellorAlerts(account).map(({ type, text }) => (
        <Alert key={text} type={type} text={l10n[text]} allCornersRounded testID={alertKeys[text]} />
      ))}
    />
  );
}

/** How much of the limit is used, and when the next payment is due. */
export function factsOf({ limitUsed, totalLimit, nextDueDate, currency }: EmiCardOverviewDetail) {
  // Read directly and not with useL10n, because the earlier look calls this function inside its
  // header's builder callback, where a hook would not be allowed.
  const l10n = L10nTiroSelfService;
  // The order here is the order on screen. The earlier look puts the available limit in front of
  // these three when its header is collapsed.
  return [
    { label: l10n.limitUsed, value: formatMoney(limitUsed, currency) },
    { label: l10n.totalLimit, value: formatMoney(totalLimit, currency) },
    { label: l10n.nextDueDate, value: formatDay(nextDueDate) },
  ];
}

/** What is left of a card's limit. */
function PellorHeader({ account }: AccountProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // The available limit is used twice, as a share of the total in the ring and as the amount
  // beside it. Blocking or termination greys the ring but leaves the figures in place.
  const { availableLimit, totalLimit, currency } = account;
  return (
    <FinProductHeader
      picture={
        <ProductRing
          product="emi"
          share={shareOf(availableLimit, totalLimit)}
          isDisabled={account.isBlocked || account.isTerminated}
        />
      }
      figure={{ label: l10n.availableLimit, value: formatMoney(availableLimit, currency) }}
      facts={factsOf(account)}
    />
  );
}

function NextInstalment({ account }: AccountProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // A Decimal is an object and so truthy even at zero, which means that only a missing instalment
  // value hides its row.
  const { contractStatus, nextDueDate, nextInstallmentValue, currency } = account;
  // A signed card shows neither the date nor the amount, even when the account holds them. With no
  // date and a value of 4990, for instance, only the subtitle remains.
  const isSigned = contractStatus === 'signed';
  // Serves as the subtitle only while there is no due date; with one, the rows below speak for
  // themselves.
  const nothingDue = isSigned ? l10n.recommendedDateNull : l10n.youHaveNoBillThisMonth;
  return (
    <Section
      heading={
        <SectionHeading title={l10n.instalmentOverview} subtitle={nextDueDate ? undefined : nothingDue} />
      }
    >
      {nextDueDate && !isSigned && (
        <ExtendedInfoListItem title={l10n.recommnendedDueDate} value={formatDay(nextDueDate)} />
      )}
      {nextInstallmentValue && !isSigned && (
        <ExtendedInfoListItem
          title={l10n.nextInstalment}
          value={formatMoney(nextInstallmentValue, currency)}
          boldValue
        />
      )}
    </Section>
  );
}
