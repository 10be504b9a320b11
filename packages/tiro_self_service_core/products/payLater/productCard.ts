/*
 * Chooses what a pay-later card shows from the facts of its contract. The checks run in order and
 * the first that holds decides, so the limit is reached only by an open account that is neither
 * blocked nor overdue.
 */
import { factsOf, freeShare } from '../../cards/accountFacts.ts';
import { alert, finished, overdueAlert } from '../../cards/CardLook.ts';
import type { ProductCardLook } from '../../cards/second/ProductCardLook.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';

export function productCard(contract: RevolvingContractOverviewDetail): ProductCardLook {
  const { isFinished, isOpen, isBlocked, isOverdue, isEligible } = factsOf(contract);
  if (isFinished) return finished;
  if (!isOpen) return {};
  // Comes before the overdue check: an account that is both shows the block, without a repay
  // button.
  if (isBlocked) return { alert: alert('error', 'bnplInBlocked') };
  if (isOverdue) {
    // Spreading `false` adds nothing, so an account that is not eligible keeps the alert and has
    // no button.
    return { alert: overdueAlert(contract.dueAmount), ...(isEligible && { button: 'repay' }) };
  }
  return {
    limit: { label: 'availableLimit', free: contract.available, share: freeShare(contract) },
    hasDue: true,
  };
}
