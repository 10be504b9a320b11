import { having, toLocal } from 'sarvo_shared_core';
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

/**
 * Not every transaction has a number. One without is known by the last number before it and its place after that: "7+1".
 * `before` is what the page before ended with.
 */
export function identify(transactions: readonly TransactionReply[] = [], before = '') {
  let last = before;
  return transactions.map((reply) => {
    const place = Number(last.split('+')[1] ?? 0) + 1;
    last = reply.transactionId ?? `${numberIn(last) ?? ''}+${place}`;
    return { ...reply, id: last };
  });
}

/** The number that the lender knows, in what `identify` has given. */
export const numberIn = (id = ''): string | undefined => id.split('+')[0] || undefined;

export function toTransaction(reply: TransactionReply & { readonly id: string }): LumarTransaction {
  const booked = having(reply, 'transactionDateTime', 'amount', 'currency');
  return {
    id: booked.id,
    number: booked.transactionId,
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
    date: promised.authorizationDateTime,
    // What is booked within a day doesn't push it out of the latest.
    sortedAt: toLocal(promised.authorizationDateTime).add({ milliseconds: 86_399_999 }),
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
