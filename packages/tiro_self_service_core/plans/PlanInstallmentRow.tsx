import { useL10n } from 'sarvo_l10n';
import { ListItemRow } from 'sarvo_ui';
import type { InstallmentPlan, PlanInstallment } from 'tiro_domain';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../page/formatFact.ts';
import type { PlanRules } from './PlanRules.ts';

interface PlanInstallmentRowProps {
  readonly installment: PlanInstallment;
  readonly plan: InstallmentPlan;
  readonly rules: PlanRules;
  readonly onTap: () => void;
}

export function PlanInstallmentRow({ installment, plan, rules, onTap }: PlanInstallmentRowProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const look = rules.look(installment);
  return (
    <ListItemRow
      title={rules.name(installment)}
      subtitle={rules.caption(installment, plan.totalInstalmentsCount)}
      value={formatMoney(installment.amount, plan.currency)}
      chipText={look && l10n[look.text]}
      chipTheme={look?.theme}
      showArrow={false}
      onTap={onTap}
    />
  );
}
