/*
 * Draws the earlier look of a Pellor card under a header that changes as the page scrolls. The
 * header shows a ring with figures when open and a compact band of figures when collapsed, both
 * fed by availableOf and by factsOf from PellorView. What follows depends on the contract status
 * and on whether the card was used: a waiting message, the alerts with the next instalment and
 * latest purchases, or a note that the card is ready. The account and the callbacks all come from
 * the caller, and no state is kept here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import {
  LabelValue,
  MainHeading,
  MenuItemRow,
  SarvoIcon,
  SarvoIconButton,
  SarvoText,
  Section,
  SectionDivider,
  SectionHeading,
  SimpleChip,
  spacing,
  TertiaryButton,
  useColorTheme,
} from 'sarvo_ui';
import { Mascot, SarvoFlexibleAppBar } from 'sarvo_ui_components';
import { shareOf } from '../../../cards/accountFacts.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { EndedHeading } from '../../../page/EndedHeading.tsx';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import { ProductRing } from '../../../page/ProductRing.tsx';
import { monthlyBillLooks } from '../../../statements/billTexts.ts';
import { LatestTransactions } from '../../../transactions/LatestTransactions.tsx';
import type { EmiCardOverviewDetail } from '../EmiAccount.ts';
import { PellorTransactionRow } from '../transactions/PellorTransactionRow.tsx';
import { factsOf, PellorAlerts, type PellorViewProps, statementsButton } from './PellorView.tsx';

/** How far the header has collapsed once it shows figures alone. */
const collapsed = 80;

/**
 * Takes the same props as PellorView, so either view can be fed from readPellorAccount. A tap on a
 * transaction goes through planOpener here, where PellorView uses purchaseOpener.
 */
export function EarlierPellorView({ content: { account, latest, isUsed }, on }: PellorViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { white, textSecondary } = useColorTheme();
  const hasStatements = useFeatureFlag('us_24967_monthly_statements');
  const hasDocuments = useFeatureFlag('us_12343_account_contractual_documents');
  const { contractStatus } = account;
  // A signed card without transactions gets the waiting message in place of everything below the
  // documents row, alerts and next instalment included. As soon as one transaction exists, the
  // usual content appears even though the status is still signed.
  const isSigned = contractStatus === 'signed';
  // A finished card keeps its list of transactions if it was used. If it was not, neither the list
  // nor the text about the card being ready is shown, only the heading, the alerts and any next
  // instalment.
  const isFinished = contractStatus === 'finished';
  // Needs its key because it is handed over inside an array.
  const statements = (
    <SarvoIconButton
      key="statements"
      icon="history_outline"
      color={white}
      label={l10n.monthlyStatements}
      onPressed={on.onStatements}
      testID={statementsButton}
    />
  );
  // The builder picks the header from the scroll offset: at 80 the ring is still there, and at 81
  // the band takes over. A signed or finished card keeps the ring at any offset, as it has no
  // figures to put on the band.
  return (
    <SarvoFlexibleAppBar
      title={l10n.pellorCard}
      testID="__pellorDetailScreenAppBar__"
      scrollableTestID="__pellorDetailScrollable__"
      actions={hasStatements ? [statements] : []}
      builder={(offset) =>
        offset > collapsed && isInUse(account) ? (
          <Figures facts={[availableOf(account), ...factsOf(account)]} isOnBand />
        ) : (
          <Limit account={account} />
        )
      }
    >
      {hasDocuments && (
        <>
          <MenuItemRow
            label={l10n.viewDetailsAndDocuments}
            onTap={on.onDocuments}
            testID="__emiDetailViewDetailsAndDocuments__"
          />
          <SectionDivider />
        </>
      )}
      {isSigned && latest.length === 0 ? (
        <MainHeading
          title={l10n.weAreWorkingHard}
          subtitle={l10n.pellorWorkingHardText}
          image={<Mascot pose="4star" size={136} />}
        />
      ) : (
        <>
          {isFinished && <EndedHeading />}
          <PellorAlerts account={account} />
          {account.nextInstallmentValue && <NextInstalment account={account} onRemind={on.onRemind} />}
          {isSigned || isUsed ? (
            <>
              <LatestTransactions
                title={l10n.transactions}
                emptyText={l10n.last3Transactions}
                transactions={latest}
                renderItem={(transaction, day) => (
                  <View testID="__PellorDetailTransactionListItem__">
                    <PellorTransactionRow
                      {...{ transaction, day }}
                      onTap={on.planOpener(transaction)}
                      hasLink
                      testID="__pellor_transaction_view_details__"
                    />
                  </View>
                )}
              />
              <View style={styles.all}>
                <TertiaryButton
                  text={l10n.viewTransactionHistory}
                  onPressed={on.onHistory}
                  testID="__pellorDetailViewTransactionsHistoryButton__"
                />
              </View>
            </>
          ) : (
            !isFinished && (
              <SarvoText.body2 color={textSecondary} textAlign="center" style={styles.ready}>
                {l10n.pellorCardReady}
              </SarvoText.body2>
            )
          )}
        </>
      )}
    </SarvoFlexibleAppBar>
  );
}

/**
 * Shared by the header and the instalment section, which both read the whole account and not
 * single fields.
 */
interface AccountProps {
  readonly account: EmiCardOverviewDetail;
}

/** Only then its figures mean something. */
const isInUse = ({ contractStatus }: EmiCardOverviewDetail) =>
  contractStatus !== 'signed' && contractStatus !== 'finished';

/**
 * Uses no hook, so it can be called inside the header's builder callback as well as while Limit
 * renders. Its result has the same shape as the entries of factsOf, which lets the band join both
 * in one list.
 */
const availableOf = ({ availableLimit, currency }: EmiCardOverviewDetail) => ({
  label: L10nTiroSelfService.availableLimit,
  value: formatMoney(availableLimit, currency),
});

/** What is left of the limit, in a ring. */
function Limit({ account }: AccountProps) {
  // The available part comes first and the total second in the call to shareOf below; swapping
  // them would turn the ratio round.
  const { availableLimit, totalLimit } = account;
  // Decides three things together: the share in the ring, which is 0 without figures, the
  // prominent amount beside it, and the row of facts beneath.
  const hasFigures = isInUse(account);
  // The ring is also greyed for a signed card, which PellorHeader does not do. A finished card is
  // not disabled by its status alone, but its ring stays empty.
  return (
    <View style={styles.limit} testID="__pellorDetailExpandedRow__">
      <View style={styles.row}>
        <ProductRing
          product="emi"
          share={hasFigures ? shareOf(availableLimit, totalLimit) : 0}
          isDisabled={account.isBlocked || account.isTerminated || account.contractStatus === 'signed'}
          isLarge
          testID="__pellorDetailGraph__"
        />
        {hasFigures && (
          <View style={styles.figure}>
            <LabelValue {...availableOf(account)} isProminent />
          </View>
        )}
      </View>
      {hasFigures && <Figures facts={factsOf(account)} />}
    </View>
  );
}

interface FiguresProps {
  /**
   * Tied to what factsOf returns, so a change to its entries shows up here, and in availableOf,
   * when types are checked.
   */
  readonly facts: ReturnType<typeof factsOf>;
  /** On the band that the collapsed header is. */
  readonly isOnBand?: boolean;
}

/**
 * Draws the same facts in two settings. On the band they take half the width each, in inverse
 * colour and with long labels cut short; elsewhere they take a third each and labels may wrap. The
 * label doubles as the key, so no two facts in one list may share it.
 */
function Figures({ facts, isOnBand = false }: FiguresProps) {
  const { textInverse, textPrimary, textSecondary } = useColorTheme();
  return (
    <View style={styles.figures}>
      {facts.map(({ label, value }) => (
        <View key={label} style={isOnBand ? styles.half : styles.third}>
          <SarvoText.caption2
            color={isOnBand ? textInverse : textSecondary}
            overflow={isOnBand ? 'ellipsis' : undefined}
          >
            {label}
          </SarvoText.caption2>
          <SarvoText.subtitle2 color={isOnBand ? textInverse : textPrimary}>{value}</SarvoText.subtitle2>
        </View>
      ))}
    </View>
  );
}

/** What is due next, and a reminder of it. */
function NextInstalment({ account, onRemind }: AccountProps & { readonly onRemind: () => void }) {
  // Rendered only when the account has a next instalment value, so the amount is shown without a
  // further check. The due date may still be missing, and then the reminder button goes too.
  const l10n = useL10n(L10nTiroSelfService);
  const { primary, textSecondary, highlight } = useColorTheme();
  const { nextDueDate, nextInstallmentValue, nextInstallmentStatus: state, currency } = account;
  // Without a status there is no look, and the chip is left out.
  const look = state && monthlyBillLooks[state];
  // Shown only when there is no due date: a signed card gets a text of its own, and any other
  // status says that there is no bill this month.
  const nothingDue =
    account.contractStatus === 'signed' ? l10n.recommendedDateNull : l10n.youHaveNoBillThisMonth;
  return (
    <>
      <Section heading={<SectionHeading title={l10n.instalmentOverview} />}>
        <View style={styles.next}>
          <View style={styles.nextFigures}>
            <SarvoText.subtitle2 style={styles.figure} testID="__addToCalendarLeading__">
              {l10n.nextInstalment}
            </SarvoText.subtitle2>
            {look && <SimpleChip label={l10n[look.text]} theme={look.theme} />}
            <SarvoText.subtitle2 testID="__addToCalendarTrailing__">
              {formatMoney(nextInstallmentValue, currency)}
            </SarvoText.subtitle2>
          </View>
          <SarvoText.body3 color={textSecondary} testID="__addToCalendarRecommendedDueDate__">
            {nextDueDate ? `${l10n.recommnendedDueDate} ${formatDay(nextDueDate)}` : nothingDue}
          </SarvoText.body3>
        </View>
        {nextDueDate && (
          <Pressable
            role="button"
            onPress={onRemind}
            style={({ pressed }) => [styles.remind, pressed && { backgroundColor: highlight }]}
            testID="__addToCalendarButton__"
          >
            <SarvoIcon name="calendar_outline" color={primary} />
            <SarvoText.body2 color={primary} testID="__addToCalendarButtonText__">
              {l10n.addReminderToCalendar}
            </SarvoText.body2>
          </Pressable>
        )}
      </Section>
      <SectionDivider />
    </>
  );
}

/**
 * The widths follow the number of facts. On the band there are four, so halves give two rows of
 * two; in the open header there are three, and 33% each comes to 99%, which keeps them in one row.
 */
const styles = StyleSheet.create({
  limit: { alignSelf: 'stretch', gap: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.m },
  figure: { flex: 1 },
  figures: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    // Long names take a second line.
    alignItems: 'flex-end',
    paddingHorizontal: spacing.m,
  },
  half: { width: '50%', paddingVertical: spacing.xs },
  third: { width: '33%', paddingRight: spacing.s },
  ready: { padding: spacing.xl },
  all: { alignItems: 'center', paddingVertical: spacing.s },
  next: { gap: spacing.xs, padding: spacing.m },
  nextFigures: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  remind: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
});
