/*
 * Lists the terms of repayment in two groups, with a notice on payment between them when the
 * element asks for it. Values that may be missing go through written with a formatter for money,
 * rates, months or dates, and infoRows draws the pairs. The fees are placed among the first group
 * by chargeRows.
 */
import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { Alert, Section, SectionHeading } from 'sarvo_ui';
import type { LoanSignatureProductSummaryInstalmentPlanSection } from '../../domain/summary/summarySections.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { dayOf, formatInterest, moneyIn, written } from '../shared/figures.ts';
import { chargeRows } from './charges.tsx';
import { infoRows } from './infoRows.tsx';

/** What the customer pays back, and when. */
export function InstalmentPlanSection({
  element,
}: ElementProps<LoanSignatureProductSummaryInstalmentPlanSection>) {
  const l10n = useL10n(L10nTiroLoanSignature);
  // The fee rows are built here, so this section has to follow changes in the fees as well as in
  // its own element.
  useElementChanges(element.fees);
  const money = moneyIn(element.currency);
  // Wraps the money text in the wording for a month, for the three amounts of the second group
  // that use it. They come as plain numbers, which the money formatter takes as well as a Decimal.
  const monthly = (amount: number) => l10n.perMonth(money(amount));
  // Separate infoRows calls leave room for the notice, whose texts are fixed and depend on
  // showPaymentInfo alone. Among the dates, dueDate gives just its day of the month: one that
  // falls on the 15th of some month is written as the 15th of every month, while the effective,
  // first and last due dates are written by dayOf.
  return (
    <Section heading={<SectionHeading title={l10n.details} />}>
      {infoRows([
        [l10n.loanTerm, written(element.loanTerm, l10n.loanTermMonths)],
        ...chargeRows(element.fees, money),
        [l10n.financialAssurancePlan, written(element.financialAssurancePlan, money)],
        [l10n.monthlyInstallment, written(element.monthlyInstallment, money)],
        [
          l10n.interestRate,
          written(element.interestRate, (rate) => l10n.interestRatePercent(formatInterest(rate))),
        ],
      ])}
      {element.showPaymentInfo && (
        <View>
          {infoRows([[l10n.paymentInformation, l10n.paymentInformationText]])}
          <Alert type="info" text={l10n.paymentInformationBox} hasPadding allCornersRounded />
        </View>
      )}
      {infoRows([
        [l10n.baseMonthly, written(element.baseMonthly, monthly)],
        [l10n.borrowerProtectionPlan, written(element.borrowerProtectionPlan, monthly)],
        [l10n.lumarPay, written(element.lumarPay, monthly)],
        [l10n.efectiveDate, written(element.effectiveDate, dayOf)],
        [l10n.dueDate, written(element.dueDate, (date) => l10n.ofEveryMonth(date.day))],
        [l10n.firstDueDate, written(element.firstDueDate, dayOf)],
        [l10n.lastDueDate, written(element.lastDueDate, dayOf)],
        [l10n.productRegistration, element.productRegistration],
        [l10n.vaze, written(element.vaze, l10n.loanTermMonths)],
        [
          l10n.specialPromo,
          written(element.specialPromo, (rate) => l10n.specialPromoInterestRate(formatInterest(rate))),
        ],
        [l10n.totalInstallmentPerMonth, written(element.totalInstallmentPerMonth, money)],
      ])}
    </Section>
  );
}
