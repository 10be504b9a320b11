/*
 * Holds the rules for reading a credit line and judging its state, apart from any drawing.
 * readLumar delivers the account along with its latest movements, and the other functions derive
 * from that account what the screens need: route arguments, whether it is stopped, and its alerts.
 */
import type { Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { ContractInfo } from 'tiro_domain';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import { type AccountContent, readAccount } from '../../readAccount.ts';
import type { LumarCardOverviewDetailData, LumarTransaction } from '../LumarAccount.ts';
import { lumarRepository } from '../lumarRepository.ts';

export type LumarAccount = LumarCardOverviewDetailData;
export type LumarContent = AccountContent<LumarAccount, LumarTransaction>;

export function readLumar(
  di: ServiceLocator,
  accountNumber: string,
  show: (content: LumarContent) => void,
): Promise<Result<LumarContent, unknown>> {
  // The two readers are handed over uncalled, so running them and merging what they return is left
  // to readAccount.
  const repository = lumarRepository(di);
  return readAccount(repository, accountNumber, show, [
    repository.getTransactions,
    repository.getAuthorizations,
  ]);
}

/** What the other screens of the credit line are opened with. */
export const contractInfoOf = (contractNumber: string, account: LumarAccount): ContractInfo =>
  ContractInfo({
    contractType: 'lumar',
    contractNumber,
    contractStatus: account.contractStatus,
    accountStatus: 'unknown',
    currency: account.currency ?? '',
    isBlocked: account.isBlocked === true,
    isTerminated: account.isTerminated === true,
  });

/**
 * Comparing with true makes a missing flag count as not stopped.
 */
export const isStopped = ({ isBlocked, isTerminated }: LumarAccount): boolean =>
  isBlocked === true || isTerminated === true;

interface LumarAlert {
  readonly type: 'info' | 'error';
  readonly text: SelfServiceText;
}

/** What the customer has to know of their credit line. */
export function lumarAlerts(account: LumarAccount): readonly LumarAlert[] {
  const { contractStatus, isTerminated, isBlocked, lastMonthBillPaymentState } = account;
  // The order matters: a signed contract may be flagged as blocked, and the customer should then
  // read that it is pending, not that it is blocked.
  if (contractStatus === 'signed') return [{ type: 'info', text: 'lumarDetailPendingNotification' }];
  if (contractStatus !== 'active') return [];
  // Being late is independent of the rest, so it can stand beside one other error. Terminated
  // outranks blocked, which keeps the list at two at most.
  const errors: readonly (SelfServiceText | false | undefined)[] = [
    lastMonthBillPaymentState === 'overdue' && 'lumarDetailOverdueNotification',
    isTerminated ? 'lumarDetailTerminatedNotification' : isBlocked && 'lumarDetailBlockedNotification',
  ];
  return errors.flatMap((text) => (text ? [{ type: 'error', text }] : []));
}
