/*
 * Shows one instalment of a plan as a row and leads to its own page. The product's `PlanRules`
 * decide the name, caption, chip, analytics event and target screen, so products share this row
 * and differ only in their rules.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ListItemRow } from 'sarvo_ui';
import type { PlanScheduleRouteArgs } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../page/formatFact.ts';
import type { PlanInstallment } from '../products/InstallmentPlan.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import type { PlanRules } from './PlanRules.ts';

interface PlanInstallmentRowProps extends PlanScheduleRouteArgs {
  readonly installment: PlanInstallment;
  readonly rules: PlanRules;
}

/** Opens the page of the instalment. */
export function PlanInstallmentRow({ accountNumber, installment, plan, rules }: PlanInstallmentRowProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const navigator = useNavigator();
  const { track } = useProductTracking(rules.product, accountNumber);
  // The plan has the currency, not the instalment, so it is handed on with the arguments: the next
  // page is not given the plan.
  const { currency } = plan;
  const open = () => {
    track(rules.events.tap);
    void navigator.pushTyped(rules.detail, { arguments: { accountNumber, installment, currency } });
  };
  // The product's own choice of chip, which may be none.
  const look = rules.look(installment);
  return (
    <ListItemRow
      title={rules.name(installment)}
      subtitle={rules.caption(installment, plan.totalInstalmentsCount)}
      value={formatMoney(installment.amount, currency)}
      chipText={look && l10n[look.text]}
      chipTheme={look?.theme}
      subtitleMaxLines={2}
      showArrow={false}
      onTap={open}
    />
  );
}
