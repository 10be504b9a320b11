/*
 * Turns the replies of the credit-card API into the app's own types. Each converter names to
 * `having` the fields that its result relies on, then replaces what the app holds differently:
 * money, statuses and days. Accounts and plans first go through the shared wholeAccount and
 * wholePlan.
 */
import { having, toLocal } from 'sarvo_shared_core';
import type {
  CreditCardIpOverviewDetailResponse,
  CreditCardOverviewDetailResponse,
  CreditCardTransferBackSimulationResponse,
  CreditCardIpConversionQuote as QuoteReply,
  CreditCardTransaction as TransactionReply,
} from 'selfcareapi/creditCard';
import { dueOf, wholeAccount } from '../accountReply.ts';
import { toMoneyAmount } from '../MoneyAmount.ts';
import { wholePlan } from '../planReply.ts';
import type { CreditCardOverviewDetailData } from './CreditCardAccount.ts';
import {
  type CreditCardInstallmentPlanOverviewDetail,
  type CreditCardIpConversionQuote,
  type CreditCardTransaction,
  type CreditCardTransferBackSimulation,
  creditCardInstallmentPlanStatuses,
} from './CreditCardTransaction.ts';

export function toAccount(
  reply: CreditCardOverviewDetailResponse,
  isPaymentSplit: boolean,
): CreditCardOverviewDetailData {
  const account = having(wholeAccount(reply), 'creditCardData');
  // dueOf works with a `dueDate`, so the recommended date goes in under that name and gets its own
  // name back below.
  const due = dueOf(reply, isPaymentSplit, { dueDate: reply.recommendedPaymentDate });
  // The two fields stand after the spread so that they win over the account's own.
  return {
    ...account,
    recommendedPaymentDate: due.dueDate,
    repaymentEligible: due.repaymentEligible,
  };
}

/** None for "pendingEarlyRepaid": the app has no word for it, and shows the rest of the plan. */
const toStatus = (status: string | undefined) =>
  creditCardInstallmentPlanStatuses.find((known) => known === status);

export function toTransaction(reply: TransactionReply): CreditCardTransaction {
  const transaction = having(reply, 'id', 'date', 'amount', 'currency', 'transactionType');
  const { transactionAmount, instalmentPlanDetails: plan } = transaction;
  // Here too the spread comes first, or the raw values would overwrite the converted ones. A plan
  // with 12 instalments and the status 'pendingEarlyRepaid' keeps its 12 and has its status set to
  // undefined.
  return {
    ...transaction,
    transactionAmount: transactionAmount && toMoneyAmount(transactionAmount),
    instalmentPlanDetails: plan && { ...plan, status: toStatus(plan.status) },
  };
}

export function toPlanDetail(
  reply: CreditCardIpOverviewDetailResponse,
): CreditCardInstallmentPlanOverviewDetail {
  const plan = having(wholePlan(reply), 'conversionDate');
  // Keeps a known status such as 'cooledOff' and clears an unknown one; the other fields stay as
  // they are.
  return { ...plan, status: toStatus(plan.status) };
}

export const toTransferBack = (
  reply: CreditCardTransferBackSimulationResponse,
): CreditCardTransferBackSimulation => ({
  transferBackAmount: toMoneyAmount(reply.transferBackAmount),
  transferBackFee: toMoneyAmount(reply.transferBackFee),
  // It is sent back as the customer's day.
  transferBackDate: toLocal(having(reply, 'transferBackDate').transferBackDate),
});

export const toQuote = (reply: QuoteReply): CreditCardIpConversionQuote => having(reply, 'code', 'term');
