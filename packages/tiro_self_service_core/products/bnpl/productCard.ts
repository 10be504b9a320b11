/*
 * Chooses what the product card says about a revolving contract: an alert, a repay button, the
 * free limit or nothing. The first matching state wins, from finished through ending, overdue,
 * settled and blocked down to normal use.
 */
import { factsOf, freeShare } from '../../cards/accountFacts.ts';
import { alert, finished, overdueAlert } from '../../cards/CardLook.ts';
import type { ProductCardLook } from '../../cards/second/ProductCardLook.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';

export function productCard(contract: RevolvingContractOverviewDetail): ProductCardLook {
  const { isFinished, isBlocked, isTerminated, isOpen, isClosing, isSettled, isOverdue, isEligible } =
    factsOf(contract);
  if (isFinished) return finished;
  // A closing, terminated account that is overdue but not blocked matches neither line here and
  // falls through to the overdue case, where it can still be repaid.
  if (isClosing && isTerminated) {
    if (isBlocked && isOverdue) return { alert: alert('error', 'payAmountHotline') };
    if (!isOverdue) return { alert: alert('error', 'accountWillBeClosed') };
  }
  if (isOverdue) {
    // Unknown eligibility still gets the button here, whereas the settled case below needs an
    // explicit true.
    const nextStep = isEligible === false ? { hasDue: true } : ({ button: 'repay' } as const);
    return { alert: overdueAlert(contract.dueAmount), ...nextStep };
  }
  if (isSettled) {
    return { alert: alert('error', 'bnplInTermination'), ...(isEligible && { button: 'repay' }) };
  }
  if (!isOpen) return {};
  if (isBlocked) return { alert: alert('error', 'bnplInBlocked'), hasDue: true };
  return {
    limit: {
      label: 'availableLimit',
      free: contract.availableShoppingValue,
      share: freeShare(contract),
    },
    hasDue: true,
  };
}
