/*
 * Shows the amount and day of a loan's next instalment, together with the note or alert that suits
 * its situation. The checks of `loanSituation.ts` and the contract status are first turned into
 * flags, and the flags then choose what is drawn. Both repay buttons end in the same `onRepay`, so
 * the caller has one way to pay to look after.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Alert, PrimaryButton, SarvoText, SectionHeading, SmallButton, spacing } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import { giftPaymentFlag, loanNoteOf } from '../giftNotes.ts';
import type { LoanDetail } from '../LoanDetail.ts';
import { isOverdue, isRepayCTA, isRepayCTAOverview, isRunning } from '../loanSituation.ts';

interface NextPaymentProps {
  readonly loan: LoanDetail;
  readonly onRepay: () => void;
}

/** What the customer has to pay next, and by when. */
export function NextPayment({ loan, onRepay }: NextPaymentProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // The flag is read as an argument and so on every render, which the rules of hooks require; it
  // must not move behind a condition.
  const note = loanNoteOf(loan, useFeatureFlag(giftPaymentFlag));
  // Being overdue is not enough: the loan must also be running or call for repayment. A late loan
  // hides the note, so that it does not compete with the error alert.
  const isLate = isOverdue(loan) && (isRunning(loan) || isRepayCTA(loan));
  // An ended loan has no next payment, so of everything below only the note can remain.
  const isEnded = loan.contractStatus === 'finished' || loan.contractStatus === 'sold';
  // Changes only the wording of the overdue alert, not whether it appears.
  const hasLostGift = loan.giftPaymentBanner === 'conditionsBroken';
  return (
    <View>
      {note && !isLate && <Alert {...note} hasPadding allCornersRounded />}
      {!isEnded && (
        <>
          <SectionHeading title={l10n.nextPayment} />
          <View style={styles.facts}>
            <Fact label={l10n.dueAmount} value={formatMoney(loan.nextInstallment, loan.currency)} />
            <Fact label={l10n.dueDate} value={formatDay(loan.recommendedDueDate)} />
          </View>
          {isRepayCTAOverview(loan) && (
            <View style={[styles.row, styles.repay]}>
              <SarvoText.body1 style={styles.label}>{l10n.repayDueAmount}</SarvoText.body1>
              <SmallButton text={l10n.repayNow} onPressed={onRepay} />
            </View>
          )}
          {isLate && (
            <Alert
              type="error"
              text={hasLostGift ? l10n.celAlertGiftPaymentBrokenOverdue : l10n.celAlertOverdue}
              button={<PrimaryButton text={l10n.repayNow} onPressed={onRepay} />}
              hasPadding
              allCornersRounded
            />
          )}
        </>
      )}
    </View>
  );
}

/**
 * The label takes all the free width, which pushes the value to the far edge and lines the values
 * up across rows.
 */
function Fact({ label, value }: { readonly label: string; readonly value: string }) {
  return (
    <View style={styles.row}>
      <SarvoText.body1 style={styles.label}>{label}</SarvoText.body1>
      <SarvoText.subtitle1>{value}</SarvoText.subtitle1>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  label: { flex: 1 },
  repay: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
