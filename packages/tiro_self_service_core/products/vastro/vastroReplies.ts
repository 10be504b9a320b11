/*
 * Turns replies of the back-end into the types the screens use.
 */
import { having } from 'sarvo_shared_core';
import type { VastroTransaction as TransactionReply, VastroOverviewDetailResponse } from 'selfcareapi/vastro';
import { wholeAccount } from '../accountReply.ts';
import type { VastroOverviewDetailData, VastroTransaction } from './VastroAccount.ts';

/**
 * Lifts isOverdue out of repaymentData, so that rules such as vastroAlerts can read it directly;
 * without repayment data the account counts as not overdue.
 */
export function toAccount(reply: VastroOverviewDetailResponse): VastroOverviewDetailData {
  const account = wholeAccount(reply);
  return { ...account, isOverdue: account.repaymentData?.isOverdue ?? false };
}

export const toTransaction = (reply: TransactionReply): VastroTransaction =>
  having(reply, 'id', 'date', 'amount', 'currency', 'transactionType');
