/*
 * Chooses the look of the product card from the same facts and situation as the financial card,
 * but returns a separate shape for each case. A finished contract is settled first; after that the
 * switch covers each situation. The free limit appears only while activating, or for an open line
 * that is not overdue.
 */
import { factsOf, shareOf } from '../../cards/accountFacts.ts';
import { alert, finished, overdueAlert } from '../../cards/CardLook.ts';
import type { ProductCardLook } from '../../cards/second/ProductCardLook.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';
import { vastroSituation } from './vastroSituation.ts';

export function productCard(contract: RevolvingContractOverviewDetail): ProductCardLook {
  const { isFinished, isOpen, isOverdue, isEligible } = factsOf(contract);
  if (isFinished) return finished;
  const { available, creditLimit, dueAmount } = contract;
  const share = shareOf(available, creditLimit);
  const limit = { label: 'availableShoppingLimit', free: available, share } as const;
  // Who may pay is offered to; who may not sees what is due.
  const nextStep = isEligible ? ({ button: 'repay' } as const) : { hasDue: true };
  // With strict null checks, a situation added to the union without a case here fails to compile,
  // because the function could then end without a look.
  switch (vastroSituation(contract)) {
    case 'activating':
      return { limit, alert: alert('warning', 'vastroWaitingActivation') };
    case 'suspicious':
      return { alert: alert('error', 'accountBlockedSecurity') };
    case 'blocked':
      return { alert: alert('error', 'accountHasBeenBlocked'), button: 'contactUs' };
    // The alert text and the next step both follow isEligible, so the text that speaks of paying
    // always comes with the repay button.
    case 'locked':
      return {
        alert: alert('error', isEligible ? 'accountHasBeenBlockedPay' : 'accountHasBeenBlocked'),
        ...nextStep,
      };
    case 'inUse':
    case 'other':
      if (isOverdue) return { alert: overdueAlert(dueAmount), ...nextStep };
      // One that was only just unblocked may still have the reason.
      return isOpen ? { limit, hasDue: true } : {};
  }
}
