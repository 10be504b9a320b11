/*
 * Sums up a plan as paid instalments out of the total and passes both counts with their texts to
 * `InstallmentsProgress`.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { spacing } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { InstallmentsProgress } from '../page/InstallmentsProgress.tsx';
import type { InstallmentPlan } from '../products/InstallmentPlan.ts';

/** How many instalments of a plan are paid. */
export function PlanProgress({ plan }: { readonly plan: InstallmentPlan }) {
  const l10n = useL10n(L10nTiroSelfService);
  const { paidInstalmentsCount: paid, totalInstalmentsCount: total } = plan;
  // A plan with a total of 0 says that nothing is scheduled, rather than that 0 of 0 are paid.
  return (
    <View style={{ padding: spacing.m }}>
      <InstallmentsProgress
        {...{ paid, total }}
        progressText={total > 0 ? l10n.ofInstalmentsPaid(paid, total) : l10n.noInstalmentsScheduled}
        completedText={l10n.youAreAllSet}
      />
    </View>
  );
}
