/*
 * Shows a loan's instalments by day, at first just those that installmentsAroundNext picks, and
 * the full list after a tap on the button. InstallmentsByDay does the layout and asks describe for
 * the look of each instalment; what an opened one holds comes from InstallmentParts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Alert, spacing, TertiaryButton } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import { OpenedFacts } from '../../../page/OpenedFacts.tsx';
import { statusLooks } from '../../../page/statusLooks.ts';
import { InstallmentsByDay } from '../../../plans/InstallmentsByDay.tsx';
import { giftNoteOfInstallment, giftPaymentFlag } from '../giftNotes.ts';
import { installmentKind, partLabel } from '../installments/installmentTexts.ts';
import type { LoanDetail, LoanInstallmentDetail } from '../LoanDetail.ts';
import { installmentsAroundNext } from '../loanSituation.ts';

interface InstallmentScheduleProps {
  readonly loan: LoanDetail;
  readonly onToggle: (isExpanded: boolean) => void;
}

/** The instalments of a loan: those around the next one, and all of them for whoever asks. */
export function InstallmentSchedule({ loan, onToggle }: InstallmentScheduleProps) {
  const { installmentOf, viewAll } = useL10n(L10nTiroSelfService);
  // Set to true and never back, so the list stays whole until the component is mounted anew.
  const [isWhole, setWhole] = useState(false);
  // The defaults step in for undefined: term falls back to the total count, and a missing list
  // becomes empty so that its length can be compared below.
  const { currency, term = loan.totalInstallmentsCount, installments = [] } = loan;
  const near = installmentsAroundNext(loan);
  const list = (
    <InstallmentsByDay
      installments={isWhole ? installments : near}
      describe={(installment) => {
        // The subtitle needs both numbers, so a missing or zero one drops it. An unpaid instalment
        // gets no look, as that is the ordinary state.
        const { status, value, installmentNumber: number } = installment;
        return {
          title: installmentKind(installment),
          subtitle: number && term ? installmentOf(number, term) : undefined,
          value: formatMoney(value, currency),
          strikeThrough: status === 'waived',
          look: status && status !== 'unpaid' ? statusLooks[status] : undefined,
          content: <InstallmentParts {...{ installment, currency }} />,
        };
      }}
      onToggle={onToggle}
    />
  );
  // The button shows while something is held back: with 5 of 10 instalments near, 5 < 10 and it is
  // there; when near already holds them all it is left out.
  return (
    <>
      {list}
      {!isWhole && near.length < installments.length && (
        <View style={styles.more}>
          <TertiaryButton text={viewAll} onPressed={() => setWhole(true)} testID="__allInstallments__" />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ more: { alignItems: 'center', paddingVertical: spacing.s } });

interface InstallmentPartsProps {
  readonly installment: LoanInstallmentDetail;
  readonly currency: string | undefined;
}

/**
 * A component of its own because it calls hooks, which the describe callback must not do.
 */
function InstallmentParts({ installment, currency }: InstallmentPartsProps) {
  const { posloanPaidAmount } = useL10n(L10nTiroSelfService);
  const isGiftOn = useFeatureFlag(giftPaymentFlag);
  const { status, paidAmount, installmentItems } = installment;
  const note = isGiftOn && giftNoteOfInstallment(installment);
  // Parts without an amount are dropped here, whereas InstallmentScreen shows them with a dash.
  // The test is for undefined, so a part of zero stays.
  return (
    <OpenedFacts
      headline={paidAmount && { label: posloanPaidAmount, value: formatMoney(paidAmount, currency) }}
      facts={installmentItems
        .filter(({ amount }) => amount !== undefined)
        .map((part) => ({ label: partLabel(part), value: formatMoney(part.amount, currency) }))}
      isStruck={status === 'waived'}
    >
      {note && <Alert {...note} allCornersRounded />}
    </OpenedFacts>
  );
}
