import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { type DateTime, useFeatureFlag } from 'sarvo_shared_core';
import {
  Alert,
  DayDivider,
  GrowingList,
  ListItemRowExpandable,
  SarvoText,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import type { LoanDetail, LoanInstallmentDetail } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import { statusLooks } from '../../../page/statusLooks.ts';
import { giftNoteOfInstallment, giftPaymentFlag } from '../giftNotes.ts';
import { installmentKind, partLabel } from '../installments/installmentTexts.ts';

interface InstallmentScheduleProps {
  readonly loan: LoanDetail;
  readonly onToggle: (isExpanded: boolean) => void;
}

/** All instalments, by the days on which they are due; each opens to show what it is made of. */
export function InstallmentSchedule({ loan, onToggle }: InstallmentScheduleProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { currency, term = loan.totalInstallmentsCount ?? 0 } = loan;
  const installments = loan.installments?.filter(isDated) ?? [];
  if (installments.length === 0) {
    return (
      <SarvoText.body2 textAlign="center" style={styles.empty}>
        {l10n.noTransactions}
      </SarvoText.body2>
    );
  }
  return (
    <GrowingList
      items={installments}
      keyOf={(_, index) => String(index)}
      renderItem={(installment, _index, previous) => {
        const { date, status, value, installmentNumber } = installment;
        const look = status && status !== 'unpaid' ? statusLooks[status] : undefined;
        return (
          <>
            <DayDivider date={date} previous={previous?.date} />
            <ListItemRowExpandable
              title={installmentKind(installment)}
              subtitle={
                installmentNumber === undefined ? undefined : l10n.installmentOf(installmentNumber, term)
              }
              value={formatMoney(value, currency)}
              chipText={look && l10n[look.text]}
              chipTheme={look?.theme}
              expandedContent={<InstallmentParts {...{ installment, currency }} />}
              onToggle={onToggle}
            />
          </>
        );
      }}
    />
  );
}

const isDated = (
  installment: LoanInstallmentDetail,
): installment is LoanInstallmentDetail & { date: DateTime } => installment.date !== undefined;

interface InstallmentPartsProps {
  readonly installment: LoanInstallmentDetail;
  readonly currency: string | undefined;
}

function InstallmentParts({ installment, currency }: InstallmentPartsProps) {
  const { posloanPaidAmount } = useL10n(L10nTiroSelfService);
  const { grey6, textPrimary } = useColorTheme();
  const isGiftOn = useFeatureFlag(giftPaymentFlag);
  const { status, paidAmount, installmentItems } = installment;
  const note = isGiftOn && giftNoteOfInstallment(installment);
  const Amount = status === 'waived' ? SarvoText.body3LineThrough : SarvoText.body2;
  const parts = installmentItems.filter(({ amount }) => amount !== undefined);
  return (
    <View style={styles.parts}>
      {paidAmount && (
        <View style={[styles.part, styles.paid, { borderColor: grey6 }]}>
          <SarvoText.subtitle2 style={styles.label}>{posloanPaidAmount}</SarvoText.subtitle2>
          <SarvoText.subtitle2>{formatMoney(paidAmount, currency)}</SarvoText.subtitle2>
        </View>
      )}
      {parts.map((part, index) => (
        <View key={String(index)} style={styles.part}>
          <SarvoText.body2 style={styles.label}>{partLabel(part)}</SarvoText.body2>
          <Amount color={textPrimary}>{formatMoney(part.amount, currency)}</Amount>
        </View>
      ))}
      {note && <Alert {...note} allCornersRounded />}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { padding: spacing.l },
  parts: { gap: spacing.s },
  part: { flexDirection: 'row', gap: spacing.m },
  paid: { paddingBottom: spacing.s, borderBottomWidth: StyleSheet.hairlineWidth },
  label: { flex: 1 },
});
