/*
 * Turns a revolving contract into the look of its financial card: chips, a ring with the free
 * share of the limit, one amount, and an alert or a footer. The situation from vastroSituation and
 * the facts from factsOf decide everything, and the first matching return wins.
 */
import { factsOf, shareOf } from '../../cards/accountFacts.ts';
import { alert } from '../../cards/CardLook.ts';
import { chip, type FinancialCardLook } from '../../cards/first/FinancialCardLook.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';
import { vastroSituation } from './vastroSituation.ts';

export function financialCard(contract: RevolvingContractOverviewDetail): FinancialCardLook {
  const { isOverdue, isEligible, isFinished } = factsOf(contract);
  const { available, creditLimit, dueAmount } = contract;
  const situation = vastroSituation(contract);
  const isDisabled = situation !== 'inUse' && !isFinished;
  // Being overdue is enough to show the debt instead of the free limit, even while the line is
  // still in use.
  const isIndebted = isOverdue || situation === 'locked';
  const look = {
    chips: chipsOf(),
    ring: { share: isDisabled ? 0 : shareOf(available, creditLimit), isDisabled },
    amount: isIndebted
      ? ({ label: 'minimumAmountDue', value: dueAmount } as const)
      : ({ label: 'availableShoppingLimit', value: available } as const),
  };
  // Must come before the last return, or a closed contract would get a repay or due footer.
  if (isFinished) return { ...look, alert: alert('success', 'loanSuccessfullyClosed') };
  if (situation === 'activating') return { ...look, alert: alert('info', 'vastroCardActivating') };
  if (situation === 'suspicious') return { ...look, alert: alert('error', 'vastroInBlockFraudCard') };
  if (situation === 'blocked') return { ...look, footer: 'contactUs' };
  // Only inUse, locked and other get this far. An eligible contract that is locked gets repay; one
  // in use and not overdue gets due, as does an overdue one that is not eligible.
  return { ...look, footer: isEligible && (isOverdue || situation !== 'inUse') ? 'repay' : 'due' };

  function chipsOf() {
    // Activation goes before overdue, so a card shows one chip at most.
    if (situation === 'activating') return [chip('information', 'activating')];
    if (isOverdue) return [chip('negative', 'overdue')];
    const isBlocked = ['blocked', 'suspicious', 'locked'].includes(situation);
    return isBlocked ? [chip('negative', 'blocked')] : [];
  }
}
