/*
 * Draws the instalment plan of a purchase in two independent pieces: the progress, and a section
 * of facts with a way to the schedule. Both take the same plan, and its status decides what
 * appears. `planLooks` gives the status its text, and `monthlyInstallment` takes the monthly
 * amount from the instalments themselves.
 */
import { useL10n } from 'sarvo_l10n';
import { ExtendedInfoListItem, Section, SectionDivider } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay } from '../../../page/formatFact.ts';
import { PlanHeading } from '../../../plans/PlanHeading.tsx';
import { PlanProgress } from '../../../plans/PlanProgress.tsx';
import { none } from '../../../transactions/TransactionHeading.tsx';
import type { CreditCardInstallmentPlanOverviewDetail } from '../CreditCardTransaction.ts';
import { monthlyInstallment } from '../plan/monthlyInstallment.ts';
import { planMoney } from '../plan/planFacts.tsx';
import { isRunning, planLooks } from './cardLooks.ts';

interface PlanProps {
  readonly plan: CreditCardInstallmentPlanOverviewDetail;
}

/** How many instalments are paid, unless the plan was given up. */
export function CardPlanProgress({ plan }: PlanProps) {
  // A paid plan is no longer running but still shows its progress; any other plan that isn't
  // running renders nothing.
  return isRunning(plan.status) || plan.status === 'paid' ? <PlanProgress plan={plan} /> : null;
}

/** How a purchase is paid in instalments. */
export function CardPlan({ plan, onSchedule }: PlanProps & { readonly onSchedule: () => void }) {
  const l10n = useL10n(L10nTiroSelfService);
  // Rows depend on these values. Without a status its row is left out. The cancellation date shows
  // only for 'transferredBack', with a placeholder if it is not known. The monthly amount shows
  // only while the plan runs: that of the first unpaid instalment, else of the first paid one,
  // else '-'.
  const { convertedAmount, status, conversionDate, transferBackDate, currency } = plan;
  return (
    <>
      <SectionDivider />
      <Section heading={<PlanHeading onSchedule={onSchedule} />}>
        <ExtendedInfoListItem title={l10n.convertedAmount} value={planMoney(convertedAmount, currency)} />
        {status && <ExtendedInfoListItem title={l10n.status} value={l10n[planLooks[status].text]} />}
        <ExtendedInfoListItem title={l10n.conversionDate} value={formatDay(conversionDate)} />
        {status === 'transferredBack' && (
          <ExtendedInfoListItem
            title={l10n.transferredBackDate}
            value={transferBackDate ? formatDay(transferBackDate) : none}
          />
        )}
        {isRunning(plan.status) && (
          <ExtendedInfoListItem
            title={l10n.monthlyInstallment}
            value={planMoney(monthlyInstallment(plan), currency)}
            boldValue
          />
        )}
      </Section>
    </>
  );
}
