/*
 * Describes the reads of a Lumar account and its one POST, the drawdown confirmation. The
 * endpoints stay a plain object here and are not passed to `defineApi`, so the API they belong to
 * is settled by whoever takes them in. Overview fields, page shapes and bill states come from
 * revolvingAccounts.ts, which payLater.ts draws on too. For a drawdown, the detail reply supplies
 * limit, rate, fee rule and bank account, and the confirmation request has fields for the same
 * matters beside the amount and an OTP token.
 */
import {
  boolean,
  dateTime,
  decimal,
  get,
  id,
  listOf,
  model,
  number,
  oneOf,
  post,
  raw,
  required,
  secret,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { MoneyAmount, nextPage } from './common.ts';
import {
  AuthorizationStatusFilter,
  authorizationsPage,
  MonthlyBillPaymentState,
  overviewFields,
  transactionsPage,
} from './revolvingAccounts.ts';

/**
 * Takes the shared fields with no additions, so a field added to `overviewFields` for another
 * product turns up here as well.
 */
export const LumarCardOverviewDetailResponse = model(overviewFields);
export type LumarCardOverviewDetailResponse = TypeOf<typeof LumarCardOverviewDetailResponse>;

const LumarSpeedometerPointType = oneOf('overDuePayment', 'minPayment', 'fullRepayment');

const LumarSpeedometerPoint = model({
  value: decimal,
  type: LumarSpeedometerPointType,
});

export const LumarSpeedometerDataResponse = model({
  contractIdList: listOf(id),
  outstandingAmount: decimal,
  checkpoints: listOf(LumarSpeedometerPoint),
  currency: word,
});
export type LumarSpeedometerDataResponse = TypeOf<typeof LumarSpeedometerDataResponse>;

export const LumarAuthorization = model({
  authorizationId: text,
  authorizationTitle: text,
  amount: decimal,
  currency: word,
  authorizationDateTime: dateTime,
});
export type LumarAuthorization = TypeOf<typeof LumarAuthorization>;

export const LumarTransaction = model({
  amount: decimal,
  currency: word,
  transactionDateTime: dateTime,
  transactionId: text,
  transactionTitle: text,
});
export type LumarTransaction = TypeOf<typeof LumarTransaction>;

/**
 * Both lists arrive in one reply without `pageInfo`. The two history endpoints below give them
 * separately and in pages.
 */
const LumarTransactionsResponse = model({
  transactions: listOf(LumarTransaction),
  authorizations: listOf(LumarAuthorization),
});

/**
 * Filters transactions only. Authorizations have their own filter with other words, and there it
 * is `required`, while this one may be left out.
 */
const CancelledStatus = oneOf('all', 'cancelled', 'active');

const MonthlyBillInstallmentType = oneOf('unknown', 'regular', 'extraOrdinary');

const LumarMonthlyBillInstallment = model({
  amount: decimal,
  currency: word,
  installmentTitle: text,
  installmentType: MonthlyBillInstallmentType,
});

/**
 * The list is spelt `instalments`, unlike `installmentTitle` inside it. Property names are the
 * names in the JSON, so the spelling has to stay.
 */
export const LumarMonthlyBill = model({
  amount: decimal,
  paidAmount: decimal,
  currency: word,
  state: MonthlyBillPaymentState,
  date: dateTime,
  instalments: listOf(LumarMonthlyBillInstallment),
});
export type LumarMonthlyBill = TypeOf<typeof LumarMonthlyBill>;

const LumarMonthlyBillsResponse = model({
  lastMonthBillValue: decimal,
  lastMonthBillDueDate: dateTime,
  lastMonthBillPaymentState: MonthlyBillPaymentState,
  monthlyBills: listOf(LumarMonthlyBill),
});

const LumarTransactionFeeCalculationMethod = oneOf('percentage', 'fixed');

const RoundingType = oneOf('up', 'down', 'truncate', 'math');

/**
 * The fee comes as a rule, not as a finished sum: the calculation method says whether
 * `transactionFee` is a percentage or a fixed amount, and the rounding, minimum and maximum fields
 * complete it. Nothing here works the fee out.
 */
export const LumarDrawdownDetailResponse = model({
  availableLimit: decimal,
  totalLimit: decimal,
  annualisedRateOfInterest: decimal,
  transactionFee: decimal,
  transactionFeeCalculationMethod: LumarTransactionFeeCalculationMethod,
  transactionFeeRoundingType: RoundingType,
  transactionFeeRoundingScale: decimal,
  transactionFeeMaxAmount: decimal,
  transactionFeeMinAmount: decimal,
  transactionFeeMinAmountToZero: boolean,
  accountHolder: text,
  bankName: text,
  accountNumber: text,
  currency: word,
});
export type LumarDrawdownDetailResponse = TypeOf<typeof LumarDrawdownDetailResponse>;

/**
 * Only `drawdownAmount` and `availableLimitAfter` are marked `required`. The rate differs from the
 * detail reply's `annualisedRateOfInterest` by one small letter, so copying that reply over by
 * name would leave it unset.
 */
const LumarDrawdownConfirmationRequestV3 = model({
  otpToken: text,
  drawdownAmount: required(MoneyAmount),
  availableLimitBefore: decimal,
  availableLimitAfter: required(decimal),
  annualisedRateofInterest: decimal, // Spelt like this by the back-end.
  transactionFee: decimal,
  firstName: text,
  lastName: text,
  middleName: text,
  accountNumber: text,
  bankName: text,
  latitude: secret(number),
  longitude: secret(number),
  deviceIDIMEI: text,
});

/**
 * A refusal is a value in the reply, so a call that was answered is not yet a drawdown: callers
 * have to look for `success`.
 */
const LumarDrawdownStatus = oneOf(
  'unknownError',
  'success',
  'insufficientBalance',
  'otpError',
  'otpMaxAttemptsReached',
);

const LumarDrawdownConfirmationResponse = model({
  drawdownStatus: LumarDrawdownStatus,
  transactionId: text,
});

/**
 * `raw` is chosen endpoint by endpoint: the two paged histories and the drawdown confirmation go
 * without it.
 */
export const lumarEndpoints = {
  v2LumarAccountNumberCardOverviewDetailGet: get('/v2/lumar/{accountNumber}/card-overview/detail', {
    reply: raw(LumarCardOverviewDetailResponse),
  }),
  v2LumarAccountNumberSpeedometerDataGet: get('/v2/lumar/{accountNumber}/speedometer-data', {
    reply: raw(LumarSpeedometerDataResponse),
  }),
  v2LumarAccountNumberHistoryAuthorizationsGet: get('/v2/lumar/{accountNumber}/history/authorizations', {
    query: { ...nextPage, authorizationStatusFilter: required(AuthorizationStatusFilter) },
    reply: authorizationsPage(LumarAuthorization),
  }),
  v2LumarAccountNumberHistoryTransactionsGet: get('/v2/lumar/{accountNumber}/history/transactions', {
    query: { ...nextPage, cancelledFilter: CancelledStatus },
    reply: transactionsPage(LumarTransaction),
  }),
  v2LumarAccountNumberTransactionsHistoryTransactionsGet: get(
    '/v2/lumar/{accountNumber}/transactions-history/transactions',
    { reply: raw(LumarTransactionsResponse) },
  ),
  v2LumarAccountNumberTransactionsHistoryMonthlyBillsGet: get(
    '/v2/lumar/{accountNumber}/transactions-history/monthly-bills',
    { reply: raw(LumarMonthlyBillsResponse) },
  ),
  v2LumarAccountNumberDrawdownDetailGet: get('/v2/lumar/{accountNumber}/drawdown/detail', {
    reply: raw(LumarDrawdownDetailResponse),
  }),
  v3LumarAccountNumberDrawdownConfirmPost: post('/v3/lumar/{accountNumber}/drawdown/confirm', {
    body: LumarDrawdownConfirmationRequestV3,
    reply: LumarDrawdownConfirmationResponse,
  }),
};
