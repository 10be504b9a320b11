/*
 * Chooses what a loan's card shows by a chain of early returns, so the order of the tests is part
 * of the rule. A finished loan is answered first, a sold one next, then a settled one, and only
 * what is left is split into overdue, signed and plainly running.
 */
import type { LoanCardState } from '../../../domain/FinancialCardState.ts';
import { factsOf } from '../../cards/accountFacts.ts';
import { alert, overdueAlert } from '../../cards/CardLook.ts';
import type { ProductCardLook } from '../ProductCardLook.ts';

export function describeLoan({ product, contract }: LoanCardState): ProductCardLook {
  const { status, isRunning, isSettled, isFinished, isOverdue, isEligible } = factsOf(contract);
  const { paidInstalmentsCount: paid = 0, totalInstalmentsCount: total = 0, dueAmount } = contract;
  if (isFinished) {
    return { instalments: { paid, total, isOver: true }, alert: alert('success', 'celFinishedAlert') };
  }
  if (status === 'sold') return { alert: alert('warning', 'loanSold') };
  if (isSettled) {
    // Undefined means that it is not known, which gives an empty look rather than 'contactUs'.
    if (isOverdue === undefined) return {};
    if (!isOverdue) return { button: 'contactUs' };
    return { alert: overdueAlert(dueAmount.value), button: isEligible ? 'repay' : 'contactUs' };
  }
  if (!isRunning || isOverdue === undefined) return {};
  if (isOverdue) {
    // Only an explicit false removes the button: undefined still gives 'repay' here, but
    // 'contactUs' on a settled loan.
    const nextStep = isEligible === false ? { hasDue: true } : ({ button: 'repay' } as const);
    return { alert: overdueAlert(dueAmount.value), ...nextStep };
  }
  if (status === 'signed') {
    const subject = product === 'cash' ? 'personalLoan' : 'productLoan';
    return { alert: { type: 'warning', text: 'celActivateAlert', subject }, hasDue: true };
  }
  return { instalments: { paid, total, isOver: false }, hasDue: true };
}
