/*
 * Describes three reads of a pay-later account: its overview, its transactions and its
 * authorizations. The models start from the field sets shared by revolving accounts and add their
 * own. Both histories list the same `PayLaterTransaction` and take the same paging fields, but
 * authorizations also demand a status filter.
 */
import {
  type ApiClient,
  decimal,
  defineApi,
  get,
  model,
  oneOf,
  raw,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';
import { nextPage } from './common.ts';
import {
  AuthorizationStatusFilter,
  authorizationsPage,
  InstalmentPlanDetails,
  overviewFields,
  transactionFields,
  transactionsPage,
} from './revolvingAccounts.ts';

/**
 * The additions follow the spread, so one named like a shared field would replace it.
 */
export const PayLaterOverviewDetailResponse = model({
  ...overviewFields,
  totalAmountDue: decimal,
  accountNumber: text,
  cashBack: decimal,
});
export type PayLaterOverviewDetailResponse = TypeOf<typeof PayLaterOverviewDetailResponse>;

const PayLaterTransactionType = oneOf('transaction', 'authorization');

const PayLaterTransactionStatus = oneOf('cancelled', 'adjusted');

/**
 * The codec passed in becomes the `transactionType` field, which lets this product use its own two
 * words.
 */
export const PayLaterTransaction = model({
  ...transactionFields(PayLaterTransactionType),
  payLaterTransactionStatus: PayLaterTransactionStatus,
  instalmentPlanDetails: InstalmentPlanDetails,
});
export type PayLaterTransaction = TypeOf<typeof PayLaterTransaction>;

export const PayLaterApi = defineApi('PayLaterApi', 'tiro_api_zud', {
  v2PayLaterAccountNumberCardOverviewDetailGet: get('/v2/pay-later/{accountNumber}/card-overview/detail', {
    reply: raw(PayLaterOverviewDetailResponse),
  }),
  getPayLaterTransactions: get('/v2/pay-later/{accountNumber}/history/transactions', {
    query: nextPage,
    reply: raw(transactionsPage(PayLaterTransaction)),
  }),
  getPayLaterAuthorizations: get('/v2/pay-later/{accountNumber}/history/authorizations', {
    query: { ...nextPage, authorizationStatusFilter: required(AuthorizationStatusFilter) },
    reply: raw(authorizationsPage(PayLaterTransaction)),
  }),
});
export type PayLaterApi = ApiClient<typeof PayLaterApi>;
