import { having, inLocalTime, toLocal } from 'sarvo_shared_core';
import type { VastroTransaction as TransactionReply, VastroOverviewDetailResponse } from 'selfcareapi/vastro';
import { wholeAccount } from '../accountReply.ts';
import type { VastroOverviewDetailData, VastroTransaction } from './VastroAccount.ts';

export function toAccount(reply: VastroOverviewDetailResponse): VastroOverviewDetailData {
  const account = wholeAccount(reply);
  return {
    ...account,
    startDate: inLocalTime(account.startDate),
    isOverdue: account.repaymentData?.isOverdue ?? false,
  };
}

export function toTransaction(reply: TransactionReply): VastroTransaction {
  const transaction = having(reply, 'id', 'date', 'amount', 'currency', 'transactionType');
  return {
    ...transaction,
    date: toLocal(transaction.date),
    postingDate: inLocalTime(transaction.postingDate),
  };
}
