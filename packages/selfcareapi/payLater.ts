import {
  type ApiClient,
  decimal,
  defineApi,
  get,
  listOf,
  model,
  oneOf,
  raw,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';
import { nextPage, PageInfo } from './common.ts';
import {
  AuthorizationStatusFilter,
  instalmentPlanFields,
  overviewFields,
  transactionFields,
} from './revolvingAccounts.ts';

export const PayLaterOverviewDetailResponse = model({
  ...overviewFields,
  totalAmountDue: decimal,
  accountNumber: text,
  cashBack: decimal,
});
export type PayLaterOverviewDetailResponse = TypeOf<typeof PayLaterOverviewDetailResponse>;

const PayLaterInstalmentPlanDetails = model(instalmentPlanFields);

const PayLaterTransactionType = oneOf('transaction', 'authorization');

const PayLaterTransactionStatus = oneOf('cancelled', 'adjusted');

export const PayLaterTransaction = model({
  ...transactionFields(PayLaterTransactionType),
  payLaterTransactionStatus: PayLaterTransactionStatus,
  instalmentPlanDetails: PayLaterInstalmentPlanDetails,
});
export type PayLaterTransaction = TypeOf<typeof PayLaterTransaction>;

const PayLaterTransactionsResponse = model({
  transactions: listOf(PayLaterTransaction),
  pageInfo: PageInfo,
});

const PayLaterAuthorizationsResponse = model({
  authorizations: listOf(PayLaterTransaction),
  pageInfo: PageInfo,
});

export const PayLaterApi = defineApi('PayLaterApi', 'tiro_api_zud', {
  v2PayLaterAccountNumberCardOverviewDetailGet: get('/v2/pay-later/{accountNumber}/card-overview/detail', {
    reply: raw(PayLaterOverviewDetailResponse),
  }),
  getPayLaterTransactions: get('/v2/pay-later/{accountNumber}/history/transactions', {
    query: nextPage,
    reply: raw(PayLaterTransactionsResponse),
  }),
  getPayLaterAuthorizations: get('/v2/pay-later/{accountNumber}/history/authorizations', {
    query: { ...nextPage, authorizationStatusFilter: required(AuthorizationStatusFilter) },
    reply: raw(PayLaterAuthorizationsResponse),
  }),
});
export type PayLaterApi = ApiClient<typeof PayLaterApi>;
