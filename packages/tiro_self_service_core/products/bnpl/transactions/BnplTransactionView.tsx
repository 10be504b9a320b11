/*
 * Draws the page of one purchase: heading, progress, link to the subcontract, details and
 * instalments. Without a plan just the heading and the details remain, since each of the other
 * parts depends on it. The view loads nothing and keeps no state; taps go to the two callbacks.
 * The instalment rows take the same bnplPlanRules as the schedule screens, so that they read
 * alike.
 */
import { useL10n } from 'sarvo_l10n';
import {
  ListDetailAmount,
  ListDivider,
  MenuItemRow,
  Section,
  SectionDivider,
  SectionHeading,
} from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay } from '../../../page/formatFact.ts';
import { PlanHeading } from '../../../plans/PlanHeading.tsx';
import { PlanInstallmentRow } from '../../../plans/PlanInstallmentRow.tsx';
import { PlanProgress } from '../../../plans/PlanProgress.tsx';
import { none, TransactionHeading } from '../../../transactions/TransactionHeading.tsx';
import type { BnplInstallmentPlanOverviewDetail, BnplIpOverviewTransactionDetail } from '../BnplPlan.ts';
import { bnplPlanRules } from '../plans/bnplPlanRules.ts';

interface BnplTransactionViewProps {
  readonly accountNumber: string;
  /**
   * Undefined when neither the plan nor the route brought a transaction; the page is then drawn
   * with an empty title and placeholders.
   */
  readonly purchase: BnplIpOverviewTransactionDetail | undefined;
  /** None for what is paid at once. */
  readonly plan: BnplInstallmentPlanOverviewDetail | undefined;
  readonly onSubContract: (loanCode: string) => void;
  readonly onSchedule: (plan: BnplInstallmentPlanOverviewDetail) => void;
}

export function BnplTransactionView({
  accountNumber,
  purchase = {},
  plan,
  onSubContract,
  onSchedule,
}: BnplTransactionViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // The same placeholder stands for a missing type here and for a missing date below, so both
  // detail rows stay in place whatever the purchase lacks.
  const { amount, currency, title = '', merchant, date, sourceTransactionType = none } = purchase;
  // Held in a constant so that the check in the markup also counts inside the tap handler, which
  // needs a string.
  const loanCode = plan?.loanCode;
  // With a merchant the title becomes "Rice (Shop)". If the title is empty, trim removes the
  // leading space and leaves "(Shop)".
  return (
    <>
      <TransactionHeading
        {...{ amount, currency, sourceTransactionType }}
        title={merchant ? `${title} (${merchant})`.trim() : title}
      />
      {plan && <PlanProgress plan={plan} />}
      {loanCode && (
        <>
          <ListDivider />
          <MenuItemRow label={l10n.subContract} onTap={() => onSubContract(loanCode)} />
        </>
      )}
      <SectionDivider />
      <SectionHeading title={l10n.transactionDetails} />
      <ListDetailAmount label={l10n.transactionDate} value={date ? formatDay(date) : none} />
      <ListDivider />
      <ListDetailAmount label={l10n.transactionType} value={sourceTransactionType} />
      {plan && (
        <>
          <SectionDivider />
          <Section heading={<PlanHeading onSchedule={() => onSchedule(plan)} />}>
            {plan.installmentsToDisplay.map((installment) => (
              <PlanInstallmentRow
                key={installment.installmentNumber}
                {...{ accountNumber, plan, installment }}
                rules={bnplPlanRules}
              />
            ))}
          </Section>
        </>
      )}
    </>
  );
}
