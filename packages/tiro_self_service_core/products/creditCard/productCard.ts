/*
 * Decides what the overview card of a credit-card contract shows: an alert or the limit, whether
 * something is due, and at most one button. `situationOf` sorts the contract into a situation, and
 * one switch maps that to a look. Being overdue matters only for cards in use and for 'other'; the
 * remaining situations have a look of their own.
 */
import { factsOf, freeShare } from '../../cards/accountFacts.ts';
import { alert, type CardContext, overdueAlert } from '../../cards/CardLook.ts';
import type { ProductCardLook } from '../../cards/second/ProductCardLook.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';
import { activationSwitches, situationOf } from './creditCardSituation.ts';

export function productCard(
  contract: RevolvingContractOverviewDetail,
  { isOn }: Pick<CardContext, 'isOn'>,
): ProductCardLook {
  const { isOverdue, isEligible } = factsOf(contract);
  const { available, dueAmount: value } = contract;
  const known = situationOf(contract);
  // The new card is not with its holder yet.
  const isAwaited = known === 'renewed' && !contract.creditCardData?.readyForActivation;
  // Missing card data counts as not ready too. A renewed card that is still on its way is then
  // treated like one in use, without the expiry alert or an activation button.
  const situation = isAwaited ? 'other' : known;
  const limit = { label: 'availableBalance', free: available, share: freeShare(contract) } as const;
  const blocked = { alert: alert('error', 'creditCardBlockedAccAlert'), button: 'contactUs' } as const;
  switch (situation) {
    case 'new':
      return { alert: alert('warning', 'creditCardActiovationAlert'), button: activation(situation) };
    case 'renewed':
      return { alert: alert('warning', 'creditCardExpiredAlert'), button: activation(situation) };
    case 'replaced':
      return { limit, hasDue: true, button: activation(situation) };
    case 'blockedForSecurity':
    case 'cancelled':
      return { alert: alert('error', 'creditCardBlockedSecurityAlert'), button: 'contactUs' };
    case 'blockedForDebt':
      // Repaying is offered only to an eligible contract; otherwise the card looks like any other
      // blocked one.
      if (!isEligible) return blocked;
      return { alert: alert('error', 'creditCardBlockedOverdueAlert'), button: 'repay' };
    case 'blockedByHolder':
      return { alert: alert('error', 'creditCardBlockedRequestAlert'), button: 'unblockCard' };
    case 'blockedByBank':
    case 'blockedAccount':
    case 'suspicious':
    case 'blocked':
      return blocked;
    case 'terminatedWithDebt':
      // Only an explicit `false` leads to 'contactUs' here, while 'settled' below needs a truthy
      // value to offer 'repay'.
      return {
        alert: alert('error', 'creditCardTerminatedPayAlert'),
        button: isEligible === false ? 'contactUs' : 'repay',
      };
    case 'terminated':
      return { alert: alert('error', 'creditCardTerminatedAlert'), button: 'contactUs' };
    case 'finished':
      return { alert: alert('success', 'creditCardFinishedAlert') };
    case 'settled':
      return {
        alert: { type: 'error', text: 'creditCardTotalAmountDueAlert', amount: { value } },
        button: isEligible ? 'repay' : 'contactUs',
      };
    case 'inUse':
    case 'other':
      if (!isOverdue) return { limit, hasDue: true };
      // When the contract is not eligible the spread adds nothing, so `button` is absent.
      return { alert: overdueAlert(value), hasDue: true, ...(isEligible && { button: 'repay' }) };
  }

  // Gives no button while the switch for the situation is on, and 'activateCard' while it is off.
  // The parameter type admits only situations that have a switch.
  function activation(situation: keyof typeof activationSwitches) {
    return isOn(activationSwitches[situation]) ? undefined : 'activateCard';
  }
}
