/*
 * Decides the alert, button and limit of an `emi` or `lumar` card. The checks run from the most
 * pressing down, and the first match wins.
 */
import type { RevolvingContractOverviewDetail } from 'tiro_domain';
import type { RevolvingProduct } from '../../../domain/FinancialCardState.ts';
import { factsOf, freeShare } from '../../cards/accountFacts.ts';
import { alert, overdueAlert } from '../../cards/CardLook.ts';
import type { ProductCardLook } from '../ProductCardLook.ts';

/** The Pellor card and the Lumar credit line. */
export function describeIndianAccount(
  contract: RevolvingContractOverviewDetail,
  product: RevolvingProduct,
): ProductCardLook {
  const { status, accountStatus, isBlocked, isTerminated, isOpen, isOverdue } = factsOf(contract);
  const isEnding = status === 'active' && isTerminated;
  // Comes before the termination check, so an open, unblocked account that is overdue gets this
  // alert even if it is ending.
  if (isOpen && !isBlocked && isOverdue) {
    return { alert: overdueAlert(contract.dueAmount), button: 'repay' };
  }
  if (isEnding) {
    return isOverdue
      ? { alert: alert('error', 'accountInTerminationPay'), button: 'repay' }
      : { alert: alert('error', 'accountInTermination'), button: 'contactUs' };
  }
  // Reached only when the account isn't ending. Blocked and overdue gives
  // `accountHasBeenBlockedPay` with `repay`; blocked without debt offers `contactUs`.
  if (isOpen && isBlocked) {
    return isOverdue
      ? { alert: alert('error', 'accountHasBeenBlockedPay'), button: 'repay' }
      : { alert: alert('error', 'accountHasBeenBlocked'), button: 'contactUs' };
  }
  // An empty look means no alert, button, limit or due amount.
  if (accountStatus !== 'active') return {};
  if (status === 'signed') {
    const text = product === 'emi' ? 'activatingYourPellorCard' : 'activatingYourFlexibleCard';
    return { alert: alert('warning', text), hasDue: true };
  }
  if (status !== 'active') return {};
  return {
    limit: { label: 'availableBalance', free: contract.available, share: freeShare(contract) },
    hasDue: true,
  };
}
