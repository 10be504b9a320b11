/*
 * Turns a revolving contract into the look of its card through a chain of early returns. The first
 * rule that matches wins, so their order decides what a contract in several troubles at once
 * shows, and the free limit appears only when no earlier rule has returned. The text for a signed
 * contract is passed in first, which lets one chain serve more than one product.
 */
import { repayStep } from '../../gateway/hasGateway.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';
import { factsOf, freeShare } from '../accountFacts.ts';
import { alert, finished, overdueAlert, type SelfServiceText } from '../CardLook.ts';
import type { ProductCardLook } from './ProductCardLook.ts';

/** The Pellor card and the Lumar credit line. `activating` says that a signed contract will begin soon. */
export const describeIndianAccount =
  (activating: SelfServiceText) =>
  (contract: RevolvingContractOverviewDetail): ProductCardLook => {
    const { status, accountStatus, isBlocked, isTerminated, isOpen, isOverdue } = factsOf(contract);
    if (status === 'finished') return finished;
    const isEnding = status === 'active' && isTerminated;
    // Stands before the termination rule, so a terminated account that is still open, unblocked
    // and overdue shows the amount due, not `accountInTerminationPay`.
    if (isOpen && !isBlocked && isOverdue) {
      return { alert: overdueAlert(contract.dueAmount), button: repayStep };
    }
    if (isEnding) {
      return isOverdue
        ? { alert: alert('error', 'accountInTerminationPay'), button: repayStep }
        : {
            alert: alert('error', 'accountInTermination'),
            // What is left of the limit would read like money that can still be drawn.
            hasDue: isOpen && !isBlocked,
            button: 'contactUs',
          };
    }
    if (isOpen && isBlocked) {
      return isOverdue
        ? { alert: alert('error', 'accountHasBeenBlockedPay'), button: repayStep }
        : { alert: alert('error', 'accountHasBeenBlocked'), button: 'contactUs' };
    }
    // A signed contract whose account isn't active stops here too, with an empty look.
    if (accountStatus !== 'active') return {};
    if (status === 'signed') {
      return { alert: alert('warning', activating), hasDue: true };
    }
    if (status !== 'active') return {};
    return {
      limit: { label: 'availableBalance', free: contract.available, share: freeShare(contract) },
      hasDue: true,
    };
  };
