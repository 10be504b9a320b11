import type { Decimal } from 'decimal.js';
import type { ContractInfo, RepaymentData } from 'tiro_domain';
import type { RevolvingContractOverviewDetail } from '../overview/ContractOverview.ts';

interface Contract extends Pick<RepaymentData, 'isOverdue' | 'repaymentEligible'> {
  readonly contractInfo: Omit<ContractInfo, 'contractType' | 'contractNumber'>;
}

/** The words that the rules of all products are written in. */
export function factsOf({ contractInfo, isOverdue, repaymentEligible }: Contract) {
  const { contractStatus: status, accountStatus, isBlocked, isTerminated } = contractInfo;
  const isRunning = status === 'signed' || status === 'active';
  return {
    status,
    accountStatus,
    isBlocked,
    isTerminated,
    isRunning,
    /** The account can be used, unless it is blocked. */
    isOpen: isRunning && accountStatus === 'active',
    isClosing: status === 'active' && accountStatus === 'pendingClose',
    isFinished: status === 'finished',
    /** The lender has given it up, or the debt was paid early. */
    isSettled: status === 'paidOff' || status === 'writtenOff',
    isOverdue,
    /** Whether the app takes payments for it. The back-end does not always say. */
    isEligible: repaymentEligible,
  };
}

/** A part of the whole, from 0 to 1; 0 where there is no whole. */
export function shareOf(part: Decimal | undefined, whole: Decimal | undefined): number {
  if (part === undefined || whole === undefined || whole.lessThanOrEqualTo(0)) return 0;
  return Math.min(1, Math.max(0, part.dividedBy(whole).toNumber()));
}

/** How much of an account's limit is left. */
export function freeShare({ available, actualSpend }: RevolvingContractOverviewDetail): number {
  return shareOf(available, available?.plus(actualSpend ?? 0));
}
