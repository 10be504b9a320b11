/*
 * Turns a revolving contract into the look of its card: chips, an amount, and either an alert or a
 * footer. The account's facts are first reduced to a few flags, and a shared look is built from
 * them. The returns then test finished, repayable and not ending, in that order, and each adds its
 * own alert or footer to the shared look.
 */
import { factsOf } from '../../cards/accountFacts.ts';
import { alert, type CardContext } from '../../cards/CardLook.ts';
import { chip, type FinancialCardLook } from '../../cards/first/FinancialCardLook.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';
import { isDueSoon } from './isDueSoon.ts';

export function financialCard(
  contract: RevolvingContractOverviewDetail,
  { now }: Pick<CardContext, 'now'>,
): FinancialCardLook {
  const facts = factsOf(contract);
  const { accountStatus, isBlocked, isTerminated, isOverdue, isEligible, isFinished } = facts;
  const { availableShoppingValue, dueAmount } = contract;
  // A settled account that is overdue counts as ending only if it is also closing and terminated.
  const isEnding = (facts.isSettled && !isOverdue) || (facts.isClosing && isTerminated);
  const hasDebt = dueAmount?.greaterThan(0) === true;
  const isDueShown = isOverdue || facts.isSettled || (isEnding && dueAmount?.isZero());
  // Hiding keeps the label and drops the value. The second half matters for a closing, terminated
  // contract that owes, say, 500 and is neither overdue nor settled.
  const isValueHidden = (accountStatus === 'active' && isBlocked && !isOverdue) || (isEnding && hasDebt);
  const look = {
    chips: chipsOf(),
    amount: isDueShown
      ? ({ label: 'dueAmount', value: dueAmount } as const)
      : ({
          label: 'availableShoppingValue',
          value: isValueHidden ? undefined : availableShoppingValue,
        } as const),
  };
  if (isFinished) return { ...look, alert: alert('success', 'loanSuccessfullyClosed') };
  // Must come before the isEnding test: a settled account that is not overdue is ending too, and
  // would get an alert instead of the repay footer.
  if (isRepayable()) return { ...look, footer: 'repay' };
  if (!isEnding) return { ...look, footer: 'due' };
  return { ...look, alert: alert('error', hasDebt ? 'payAmountHotline' : 'accountWillBeClosed') };

  function chipsOf() {
    const isActive = facts.status === 'active' && accountStatus === 'active' && !isBlocked && !isOverdue;
    if (isActive && isDueSoon(contract, now)) return [chip('warning', 'upcoming')];
    if (isEnding && !isOverdue) return [chip('negative', 'inTermination')];
    if (isOverdue) return [chip('negative', 'overdue')];
    return facts.isOpen && isBlocked ? [chip('negative', 'blocked')] : [];
  }

  function isRepayable(): boolean {
    if (!isOverdue) return facts.isSettled;
    const isPaidByPhone = facts.isClosing && isTerminated && isBlocked;
    // An unknown eligibility does not stop repayment; an explicit false does, and then just for a
    // settled account.
    return !isPaidByPhone && !(facts.isSettled && isEligible === false);
  }
}
