/*
 * Turns a loan contract into the look of its card, in two calls: the first fixes the subject, the
 * second maps a contract. The checks run from ended loans to running ones and the first match
 * returns, so their order is part of the result.
 */
import { factsOf } from '../../cards/accountFacts.ts';
import { alert, overdueAlert, type SelfServiceText } from '../../cards/CardLook.ts';
import type { ProductCardLook } from '../../cards/second/ProductCardLook.ts';
import type { LoanContractOverviewItem } from '../../overview/ContractOverview.ts';

/** `subject` is what the app calls such a loan in a sentence. */
export const productCard =
  (subject: SelfServiceText) =>
  (contract: LoanContractOverviewItem): ProductCardLook => {
    const { status, isRunning, isSettled, isFinished, isOverdue, isEligible } = factsOf(contract);
    // Missing counts become 0, so the instalments always carry two numbers.
    const { paidInstalmentsCount: paid = 0, totalInstalmentsCount: total = 0, dueAmount } = contract;
    if (isFinished) {
      return { instalments: { paid, total, isOver: true }, alert: alert('success', 'celFinishedAlert') };
    }
    if (status === 'sold') return { alert: alert('warning', 'loanSold') };
    if (isSettled) {
      // Not knowing whether the loan is overdue is kept apart from knowing that it is not: the
      // first gives an empty look, the second a button.
      if (isOverdue === undefined) return {};
      if (!isOverdue) return { button: 'contactUs' };
      return { alert: overdueAlert(dueAmount.value), button: isEligible ? 'repay' : 'contactUs' };
    }
    if (!isRunning || isOverdue === undefined) return {};
    if (isOverdue) {
      // Only an explicit `false` withholds the repay button here. In the settled branch above, an
      // undefined `isEligible` would lead to `contactUs` instead.
      const nextStep = isEligible === false ? { hasDue: true } : ({ button: 'repay' } as const);
      return { alert: overdueAlert(dueAmount.value), ...nextStep };
    }
    // Reached only by a running loan known not to be overdue, so an overdue alert takes precedence
    // over the one for activation.
    if (status === 'signed') {
      return { alert: { type: 'warning', text: 'celActivateAlert', subject }, hasDue: true };
    }
    return { instalments: { paid, total, isOver: false }, hasDue: true };
  };
