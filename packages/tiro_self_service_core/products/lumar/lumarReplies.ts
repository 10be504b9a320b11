import { having, midnight } from 'sarvo_shared_core';
import type {
  LumarMonthlyBill as BillReply,
  LumarAuthorization,
  LumarCardOverviewDetailResponse,
  LumarDrawdownDetailResponse,
  LumarSpeedometerDataResponse,
  LumarTransaction as TransactionReply,
} from 'selfcareapi/lumar';
import type { LumarCardOverviewDetailData, LumarMonthlyBill, LumarTransaction } from './LumarAccount.ts';
import type { LumarDrawdownDetail, LumarSpeedometerDataModel } from './LumarDrawdown.ts';

export const toAccount = (reply: LumarCardOverviewDetailResponse): LumarCardOverviewDetailData => ({
  ...reply,
  // Without its day, a state says nothing.
  lastMonthBillPaymentState: reply.lastMonthBillDueDate && reply.lastMonthBillPaymentState,
  overduePaymentAlert: reply.overduePaymentAlert ?? false,
  contractStatus: reply.contractStatus ?? 'unknown',
});

export function toTransaction(reply: TransactionReply): LumarTransaction {
  const booked = having(reply, 'transactionId', 'transactionDateTime', 'amount', 'currency');
  return {
    id: booked.transactionId,
    date: booked.transactionDateTime,
    title: booked.transactionTitle,
    amount: booked.amount,
    currency: booked.currency,
    transactionType: 'transaction',
  };
}

export function toAuthorization(reply: LumarAuthorization): LumarTransaction {
  const promised = having(reply, 'authorizationId', 'authorizationDateTime', 'amount', 'currency');
  return {
    id: promised.authorizationId,
    // It has a day and no time, and counts as the latest of that day.
    date: midnight(promised.authorizationDateTime),
    title: promised.authorizationTitle,
    amount: promised.amount,
    currency: promised.currency,
    transactionType: 'authorization',
  };
}

export const toBill = ({ instalments, ...bill }: BillReply): LumarMonthlyBill => ({
  ...bill,
  instalments: instalments?.map(({ installmentTitle, installmentType, ...instalment }) => ({
    ...instalment,
    title: installmentTitle,
    type: installmentType,
  })),
});

export const toDrawdownTerms = (reply: LumarDrawdownDetailResponse): LumarDrawdownDetail =>
  having(reply, 'availableLimit', 'currency');

export function toPayments(reply: LumarSpeedometerDataResponse): LumarSpeedometerDataModel {
  const { contractIdList, checkpoints = [], ...payments } = having(reply, 'contractIdList', 'currency');
  return { ...payments, contractIds: contractIdList, checkpoints };
}
