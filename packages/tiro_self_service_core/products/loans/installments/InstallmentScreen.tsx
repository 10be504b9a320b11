/*
 * Shows a single instalment: its title and picture, its amount, a gift note if there is one, and
 * rows for the due date, the paid amount and the parts. It loads nothing itself: the instalment,
 * the currency and the repay callback arrive as route arguments, so it shows the state at the time
 * it was opened.
 */
import { StyleSheet } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import {
  Alert,
  ListDetailAmount,
  SarvoText,
  Section,
  SectionDivider,
  SectionHeading,
  SimpleChip,
  spacing,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { CelInstallmentsDetailRouteArgs } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import { RepayButton } from '../../../page/RepayButton.tsx';
import { statusLooks } from '../../../page/statusLooks.ts';
import { giftNoteOfInstallment, giftPaymentFlag } from '../giftNotes.ts';
import { InstallmentPicture } from './InstallmentPicture.tsx';
import { installmentCaption, installmentTitle, partLabel } from './installmentTexts.ts';

/** One instalment of a loan, and what it is made of. */
export function InstallmentScreen({ installment, currency, onRepay }: CelInstallmentsDetailRouteArgs) {
  const l10n = useL10n(L10nTiroSelfService);
  const isGiftOn = useFeatureFlag(giftPaymentFlag);
  // False with the flag off; with it on, still undefined unless the status is 'freeInstallment' or
  // 'waived'.
  const note = isGiftOn && giftNoteOfInstallment(installment);
  // Does not depend on the gift flag, so a waived instalment is struck through even when its note
  // is not shown. The due date is not struck.
  const isWaived = installment.status === 'waived';
  const { status, value, date, paidAmount, installmentItems } = installment;
  // Amounts are Decimal objects, and an object is truthy even at zero: a part of 0 is formatted as
  // money, and only a missing one gives the dash. The constant none stands further down the
  // module, which works because this runs at render, after the module has loaded.
  const partOf = (amount: typeof value) => (amount ? formatMoney(amount, currency) : none);
  // Without onRepay there is no footer button. The parts are keyed by index because two fees may
  // share a label, and a key made from it would then clash. The large amount goes straight to
  // formatMoney instead of partOf, so it does not get the short dash.
  return (
    <SarvoScaffold
      testID="__celInstallmentsDetailScreen__"
      appBar={<SarvoAppBar title={l10n.installmentDetails} />}
      body={
        <StickyFooterShadow
          footer={onRepay && <RepayButton onPressed={onRepay} testID="__celInstallmentPayNow__" />}
          content={
            <>
              <SectionHeading
                title={installmentTitle(installment)}
                subtitle={installmentCaption(installment)}
                avatar={<InstallmentPicture status={status} />}
                chip={
                  status === 'overdue' ? (
                    <SimpleChip label={l10n.overdue} theme={statusLooks.overdue.theme} />
                  ) : undefined
                }
              />
              <SarvoText.header5 style={[styles.amount, isWaived && styles.waived]}>
                {formatMoney(value, currency)}
              </SarvoText.header5>
              {note && <Alert {...note} hasPadding allCornersRounded />}
              <SectionDivider />
              <Section heading={<SectionHeading title={l10n.details} />}>
                <ListDetailAmount label={l10n.dueDate} value={date ? formatDay(date) : none} />
                <ListDetailAmount
                  label={l10n.paidAmount}
                  value={partOf(paidAmount)}
                  strikeThrough={isWaived}
                />
                {installmentItems.map((part, index) => (
                  <ListDetailAmount
                    key={String(index)}
                    label={partLabel(part)}
                    value={partOf(part.amount)}
                    strikeThrough={isWaived}
                  />
                ))}
              </Section>
            </>
          }
        />
      }
    />
  );
}

/** Stands for a part that the back-end did not give. The whole has a longer dash. */
const none = '-';

/**
 * The waived style is laid over amount in an array and sets just the line, so the padding stays.
 */
const styles = StyleSheet.create({
  amount: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  waived: { textDecorationLine: 'line-through' },
});
