/*
 * Models what an EMI account shows, from limits and the payment speedometer to authorizations,
 * transactions and the installments of one plan, and ties each reply to a GET endpoint under the
 * account number. The two histories share one paging query, while the overview and the speedometer
 * come as raw replies that the caller reads. The result is a plain record of endpoints, not yet an
 * API with a name and a client.
 */
import {
  boolean,
  dateTime,
  decimal,
  fixed,
  get,
  id,
  integer,
  listOf,
  model,
  oneOf,
  raw,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { MoneyAmount } from './common.ts';
import { ContractStatus, RepaymentData } from './contracts.ts';
import { InstallmentPlanStatus, MonthlyBillPaymentState } from './revolvingAccounts.ts';

/**
 * No field is marked required, so a missing limit has to be told apart from a limit of zero. The
 * decimals carry no currency of their own and go with `currency`.
 */
export const EmiCardOverviewDetailResponse = model({
  availableLimit: decimal,
  limitUsed: decimal,
  totalLimit: decimal,
  nextDueDate: dateTime,
  nextInstallmentValue: decimal,
  nextInstallmentStatus: MonthlyBillPaymentState,
  isBlocked: boolean,
  isTerminated: boolean,
  contractStatus: ContractStatus,
  currency: word,
  overduePaymentAlert: boolean,
  repaymentData: RepaymentData,
});
export type EmiCardOverviewDetailResponse = TypeOf<typeof EmiCardOverviewDetailResponse>;

/**
 * These strings are the values exchanged with the back-end, so renaming one here breaks the match
 * with its replies.
 */
export const SpeedometerPointType = oneOf(
  'basic',
  'minPayment',
  'lastMonthPayment',
  'fullPayment',
  'maxPayment',
);
export type SpeedometerPointType = TypeOf<typeof SpeedometerPointType>;

const SpeedometerPoint = model({
  value: decimal,
  interest: decimal,
  type: SpeedometerPointType,
});

/**
 * The checkpoints have no currency either; the one here goes with their values and with
 * actualBalance.
 */
export const SpeedometerDataResponse = model({
  contractIdList: listOf(id),
  actualBalance: decimal,
  chargedDate: dateTime,
  checkpoints: listOf(SpeedometerPoint),
  currency: word,
});
export type SpeedometerDataResponse = TypeOf<typeof SpeedometerDataResponse>;

const AuthorizationStatus = oneOf('cancelled', 'approved', 'confirmed');

const AuthorizationDirection = oneOf('debit', 'credit');

/**
 * Both amounts are MoneyAmount, unlike the bare decimal with a separate currency in
 * EmiTransaction, so code that formats one does not fit the other.
 */
export const EmiAuthorization = model({
  authorizationStatus: AuthorizationStatus,
  cardAcceptorCity: text,
  cardAcceptorName: text,
  cardAcceptorState: text,
  direction: AuthorizationDirection,
  transactionDate: dateTime,
  holdAmount: MoneyAmount,
  transactionAmount: MoneyAmount,
});
export type EmiAuthorization = TypeOf<typeof EmiAuthorization>;

/**
 * Holds the entries and no total, so a caller that pages can tell the end only from how many
 * entries come back.
 */
const EmiAuthorizationListResponse = model({
  authorizations: listOf(EmiAuthorization),
});

const TransactionType = oneOf('repayment', 'payment', 'insurance', 'fee', 'dalvor');

const TransactionState = oneOf('booked', 'unpaid', 'paid', 'late');

/**
 * `state` and `installmentState` draw on different sets of values and must not be compared with
 * each other.
 */
export const EmiTransaction = model({
  id: id,
  billingDate: dateTime,
  processingTime: dateTime,
  amount: decimal,
  currency: word,
  transactionTitle: text,
  enumerationsCategory: text,
  productImageUrl: text,
  loanCode: text,
  installmentPlanId: text,
  type: TransactionType,
  state: TransactionState,
  installmentState: InstallmentPlanStatus,
});
export type EmiTransaction = TypeOf<typeof EmiTransaction>;

export const EmiTransactionHistoryList = model({
  transactions: listOf(EmiTransaction),
  recommendedDueDate: dateTime,
  nextInstallmentAmount: MoneyAmount,
});
export type EmiTransactionHistoryList = TypeOf<typeof EmiTransactionHistoryList>;

/**
 * Shares 'unpaid', 'paid' and 'late' with TransactionState, but has no 'booked' and adds two
 * values that a transaction cannot have.
 */
const InstallmentState = oneOf('unpaid', 'paid', 'late', 'partiallyPaid', 'paymentHoliday');

const EmiInstallmentOverviewDto = model({
  amount: decimal,
  dueDate: dateTime,
  installmentNumber: integer,
  installmentState: InstallmentState,
  paidAmount: decimal,
  principleBalance: decimal, // Spelt like this by the back-end.
  principleRepayment: decimal, // Spelt like this by the back-end.
  interest: decimal,
  processingFee: decimal,
});

/**
 * The outer fields are spelt with one l and those of the entries with two, as in
 * instalmentOverviews and installmentNumber. The names are the keys of the reply, so making them
 * uniform would lose the values. The two counts come from the back-end and are not worked out from
 * the list.
 */
export const EmiInstalmentOverviewDetailResponse = model({
  instalmentOverviews: listOf(EmiInstallmentOverviewDto),
  productName: text,
  productImageUrl: text,
  repaymentAmount: decimal,
  outstandingRepaymentAmount: decimal,
  nextInstalment: decimal,
  nextPaymentDueDate: dateTime,
  paidInstalmentsCount: integer,
  totalInstalmentsCount: integer,
  currency: word,
});
export type EmiInstalmentOverviewDetailResponse = TypeOf<typeof EmiInstalmentOverviewDetailResponse>;

/**
 * The caller chooses the page alone; the size is held at 20 for both histories, so they advance in
 * equal steps.
 */
const page = { page: required(integer), pageSize: fixed(20) };

/**
 * Placeholders need no `path` entry in the table: the value passed under the same name, such as
 * accountNumber, fills them.
 */
export const emiEndpoints = {
  getEmiCardOverviewDetail: get('/v2/emi/{accountNumber}/card-overview/detail', {
    reply: raw(EmiCardOverviewDetailResponse),
  }),
  v2EmiAccountNumberSpeedometerDataGet: get('/v2/emi/{accountNumber}/speedometer-data', {
    reply: raw(SpeedometerDataResponse),
  }),
  v2EmiAccountNumberTransactionsHistoryAuthorizationsGet: get(
    '/v2/emi/{accountNumber}/transactions-history/authorizations',
    { query: page, reply: EmiAuthorizationListResponse },
  ),
  v2EmiAccountNumberTransactionsHistoryTransactionsGet: get(
    '/v2/emi/{accountNumber}/transactions-history/transactions',
    { query: page, reply: EmiTransactionHistoryList },
  ),
  v2EmiAccountNumberInstallmentsInstallmentPlansInstallmentPlanIdDetailGet: get(
    '/v2/emi/{accountNumber}/installments/installment-plans/{installmentPlanId}/detail',
    { reply: EmiInstalmentOverviewDetailResponse },
  ),
};
