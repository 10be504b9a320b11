import { factsOf } from '../../../cards/accountFacts.ts';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import { contractStatusTexts } from '../../../page/contractStatusText.ts';
import type { BnplOverviewDetailData } from '../BnplAccount.ts';
import { isDueSoon } from '../isDueSoon.ts';

interface BnplSituation {
  /** What the customer has to know, and what to do about it. */
  readonly alert: SelfServiceText | undefined;
  readonly status: SelfServiceText;
  /** Whether something can be bought now. */
  readonly canBuy: boolean;
  readonly hasDebt: boolean;
  /** Only customer service knows how much has to be paid to close the account. */
  readonly isTotalAsked: boolean;
  /** Whether the app takes a payment now. */
  readonly mayRepay: boolean;
}

/** What the page of a buy-now-pay-later account says of it. */
export function bnplSituation(account: BnplOverviewDetailData, now = Date.now()): BnplSituation {
  const { dueAmount, dueDate, ...repayment } = account.repaymentData ?? {};
  const facts = factsOf({ contractInfo: account, ...repayment });
  const { isOpen, isClosing, isSettled, isFinished, isBlocked, isTerminated, isOverdue } = facts;
  const hasDebt = dueAmount?.greaterThan(0) === true;
  const isEnding = (isSettled && isOverdue === false) || (isClosing && isTerminated);
  const isOver =
    isSettled || isFinished || (isTerminated && hasDebt) || (isEnding && dueAmount?.isZero() === true);
  const isLocked = facts.accountStatus === 'active' && isBlocked && !isOverdue;

  function alert(): SelfServiceText | undefined {
    if (isClosing) return hasDebt ? 'bnplInPendingToCloseWithDueAmount' : 'bnplInPendingToClose';
    if (!isOpen) return undefined;
    if (isOverdue) return 'bnplInOverdue';
    return isBlocked ? 'bnplInBlocked' : undefined;
  }

  function status(): SelfServiceText {
    if (isOverdue) return 'overdue';
    if (isEnding) return 'inTermination';
    if (isOpen && isBlocked) return 'blocked';
    if (isOpen && facts.status === 'active' && isDueSoon({ dueAmount, dueDate }, now)) return 'upcoming';
    return facts.isRunning ? 'accountStatusActive' : contractStatusTexts[facts.status];
  }

  return {
    alert: alert(),
    status: status(),
    canBuy: !isOver && !isLocked,
    hasDebt,
    isTotalAsked: isClosing && hasDebt,
    mayRepay: isSettled || (!isFinished && facts.isEligible === true),
  };
}
