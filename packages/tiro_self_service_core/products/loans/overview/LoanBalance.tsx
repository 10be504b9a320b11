/*
 * Shows the title of a loan with its outstanding balance and a bar of the instalments paid so far.
 * The title is there from the start; a skeleton takes the place of the rest until the loan
 * arrives.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, StatusGraph, spacing, useColorTheme, withOpacity } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import type { LoanDetail } from '../LoanDetail.ts';
import { BalanceSkeleton } from './skeletons.tsx';

interface LoanBalanceProps {
  readonly title: string;
  /** Nothing while it loads. */
  readonly loan: LoanDetail | undefined;
}

/** How much of a loan is still to be paid. */
export function LoanBalance({ title, loan }: LoanBalanceProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { white } = useColorTheme();
  // Both counts fall back to 0, while loading as well as when the loan lacks them.
  const { totalInstallmentsCount: total = 0, fullyPaidInstallmentsCount: paid = 0 } = loan ?? {};
  const progress = `${l10n.installmentOf(paid, total)} ${l10n.installmentsPaid.toLowerCase()}`;
  // The bar needs a total above 0: otherwise 0 / 0 would make its share NaN. With 3 of 12 paid the
  // share is 0.25, a fraction despite the name `percent`. The comparison also matters for
  // rendering, since a bare `total &&` would leave a 0 outside a text element, which React Native
  // rejects.
  return (
    <View>
      <SarvoText.header6 role="heading" aria-level={1} color={white}>
        {title}
      </SarvoText.header6>
      {loan ? (
        <View style={styles.balance}>
          <SarvoText.body1 color={white}>{l10n.outstandingBalance}</SarvoText.body1>
          <SarvoText.header4 color={white}>
            {formatMoney(loan.outstandingRepaymentAmount, loan.currency)}
          </SarvoText.header4>
          {total > 0 && (
            <View style={styles.progress}>
              <StatusGraph
                color={white}
                percent={paid / total}
                lineHeight={8}
                flat
                trackColor={withOpacity(white, 0.35)}
                bottomLeft={<SarvoText.body2 color={white}>{progress}</SarvoText.body2>}
              />
            </View>
          )}
        </View>
      ) : (
        <BalanceSkeleton />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  balance: { paddingTop: spacing.m },
  progress: { paddingTop: spacing.xs },
});
