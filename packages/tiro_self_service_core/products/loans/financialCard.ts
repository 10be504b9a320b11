/*
 * Decides what a loan's card shows. Finished and sold loans return early with an alert alone; the
 * others get chips, a footer, and either the amount due or the progress.
 */
import { factsOf } from '../../cards/accountFacts.ts';
import { alert } from '../../cards/CardLook.ts';
import { chip, type FinancialCardLook } from '../../cards/first/FinancialCardLook.ts';
import type { LoanContractOverviewItem } from '../../overview/ContractOverview.ts';

export function financialCard(contract: LoanContractOverviewItem): FinancialCardLook {
  const { status, isRunning, isSettled, isFinished, isOverdue, isEligible } = factsOf(contract);
  const { paidInstalmentsCount: paid = 0, totalInstalmentsCount: total = 0, dueAmount } = contract;
  if (isFinished) return { chips: [], alert: alert('success', 'loanSuccessfullyClosed') };
  if (status === 'sold') return { chips: [], alert: alert('warning', 'loanSold') };
  const isActivating = status === 'signed' && !isOverdue;
  return {
    chips: [
      ...(isActivating ? [chip('information', 'activating')] : []),
      ...(isRunning && isOverdue ? [chip('negative', 'overdue')] : []),
    ],
    ...(isOverdue || isSettled
      ? { amount: { label: 'totalDueAmount', value: dueAmount.value } }
      : { instalments: { paid, total } }),
    footer: footerOf(),
  };

  function footerOf(): FinancialCardLook['footer'] {
    // The strict comparison matters: an undefined isOverdue matches neither half, so such a
    // settled loan falls through to the last line.
    if (isSettled && (isOverdue === false || (isOverdue && !isEligible))) return 'contactUs';
    if (isOverdue) return 'repay';
    // Without total > 0, missing counts would compare as 0 === 0 and claim that all is paid.
    return total > 0 && paid === total ? 'allSet' : 'due';
  }
}
