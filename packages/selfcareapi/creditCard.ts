import {
  type ApiClient,
  boolean,
  dateTime,
  decimal,
  defineApi,
  get,
  integer,
  json,
  listOf,
  model,
  oneOf,
  post,
  raw,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { MoneyAmount, nextPage } from './common.ts';
import { CreditCardData } from './contracts.ts';
import {
  billDetail,
  billList,
  documentFile,
  documentList,
  documentMail,
  statementFile,
  statementList,
} from './documents.ts';
import {
  AuthorizationStatusFilter,
  authorizationsPage,
  InstallmentOverviewDto,
  InstallmentPlanStatus,
  InstalmentPlanDetails,
  overviewFields,
  transactionFields,
  transactionsPage,
} from './revolvingAccounts.ts';

export const CreditCardOverviewDetailResponse = model({
  ...overviewFields,
  minimumAmountDue: decimal,
  totalAmountDue: decimal,
  outstandingBalance: decimal,
  recommendedPaymentDate: dateTime,
  contractSignedDate: dateTime,
  approvedLimit: decimal,
  expiryDate: dateTime,
  billingDate: dateTime,
  creditCardData: CreditCardData,
});
export type CreditCardOverviewDetailResponse = TypeOf<typeof CreditCardOverviewDetailResponse>;

const CreditCardTransactionType = oneOf('transaction', 'authorization');

export const CreditCardTransaction = model({
  ...transactionFields(CreditCardTransactionType),
  instalmentPlanDetails: InstalmentPlanDetails,
});
export type CreditCardTransaction = TypeOf<typeof CreditCardTransaction>;

export const CreditCardIpOverviewDetailResponse = model({
  convertedAmount: decimal,
  conversionDate: dateTime,
  currency: word,
  finalDate: dateTime,
  transferBackEligibility: boolean,
  paidInstallments: listOf(InstallmentOverviewDto),
  paidInstalmentsCount: integer,
  status: InstallmentPlanStatus,
  totalInstalmentsCount: integer,
  transferBackDate: dateTime,
  unpaidInstallments: listOf(InstallmentOverviewDto),
});
export type CreditCardIpOverviewDetailResponse = TypeOf<typeof CreditCardIpOverviewDetailResponse>;

export const CreditCardTransferBackSimulationResponse = model({
  transferBackAmount: MoneyAmount,
  transferBackFee: MoneyAmount,
  transferBackDate: dateTime,
});
export type CreditCardTransferBackSimulationResponse = TypeOf<
  typeof CreditCardTransferBackSimulationResponse
>;

const CreditCardTransferBackRequest = model({
  otpCode: text,
  calculatedTransferBackDate: required(dateTime),
});

const CreditCardIpConversionQuoteFee = model({
  amount: decimal,
  label: text,
});

export const CreditCardIpConversionQuote = model({
  code: text,
  convertibleAmount: decimal,
  fees: listOf(CreditCardIpConversionQuoteFee),
  monthlyInstallment: decimal,
  monthlyInterestRate: decimal,
  term: integer,
  transactionAmount: decimal,
  oneTimeInstallmentConversionFee: decimal,
  totalInstallmentAmount: decimal,
  monthlyFee: listOf(CreditCardIpConversionQuoteFee),
});
export type CreditCardIpConversionQuote = TypeOf<typeof CreditCardIpConversionQuote>;

export const CreditCardIpConversionQuotesResponse = model({
  quotes: listOf(CreditCardIpConversionQuote),
});
export type CreditCardIpConversionQuotesResponse = TypeOf<typeof CreditCardIpConversionQuotesResponse>;

const CreditCardIpConversionRequest = model({
  otpToken: text,
  quoteCode: text,
});

const CreditCardIpConversionResponse = model({
  installmentPlanId: text,
});

export const CreditCardApi = defineApi('CreditCardApi', 'tiro_api_zud', {
  v2CreditCardAccountNumberCardOverviewDetailGet: get(
    '/v2/credit-card/{accountNumber}/card-overview/detail',
    { reply: raw(CreditCardOverviewDetailResponse) },
  ),
  v2CreditCardAccountNumberHistoryTransactionsGet: get(
    '/v2/credit-card/{accountNumber}/history/transactions',
    {
      query: { ...nextPage, flexibleOnly: required(boolean) },
      reply: raw(transactionsPage(CreditCardTransaction)),
    },
  ),
  v2CreditCardAccountNumberHistoryAuthorizationsGet: get(
    '/v2/credit-card/{accountNumber}/history/authorizations',
    {
      query: { ...nextPage, authorizationStatusFilter: required(AuthorizationStatusFilter) },
      reply: raw(authorizationsPage(CreditCardTransaction)),
    },
  ),
  v2CreditCardAccountNumberTransactionsHistoryTransactionsGet: get(
    '/v2/credit-card/{accountNumber}/transactions-history/transactions',
    {
      query: { page: required(integer), pageSize: required(integer), flexibleOnly: required(boolean) },
      reply: transactionsPage(CreditCardTransaction),
    },
  ),
  v2CreditCardAccountNumberTransactionsHistoryInstallmentPlansGet: get(
    '/v2/credit-card/{accountNumber}/transactions-history/installment-plans',
    {
      query: { page: required(integer), pageSize: required(integer) },
      reply: transactionsPage(CreditCardTransaction),
    },
  ),

  v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdDetailGet: get(
    '/v2/credit-card/{accountNumber}/installment-plans/{installmentPlanId}/detail',
    { reply: raw(CreditCardIpOverviewDetailResponse) },
  ),
  v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackSimulationGet: get(
    '/v2/credit-card/{accountNumber}/installment-plans/{installmentPlanId}/transfer-back-simulation',
    { reply: raw(CreditCardTransferBackSimulationResponse) },
  ),
  v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackPost: post(
    '/v2/credit-card/{accountNumber}/installment-plans/{installmentPlanId}/transfer-back',
    { body: CreditCardTransferBackRequest, reply: raw(json) },
  ),
  v2CreditCardAccountNumberIpConversionTransactionIdQuotesGet: get(
    '/v2/credit-card/{accountNumber}/ip-conversion/{transactionId}/quotes',
    { reply: raw(CreditCardIpConversionQuotesResponse) },
  ),
  v2CreditCardAccountNumberIpConversionTransactionIdConvertPost: post(
    '/v2/credit-card/{accountNumber}/ip-conversion/{transactionId}/convert',
    { body: CreditCardIpConversionRequest, reply: CreditCardIpConversionResponse },
  ),

  v2CreditCardContractNumberContractualDocumentsGet: get(
    '/v2/credit-card/{contractNumber}/contractual-documents',
    documentList,
  ),
  v2CreditCardContractNumberContractualDocumentsMailtoPost: post(
    '/v2/credit-card/{contractNumber}/contractual-documents/mailto',
    documentMail,
  ),
  v2CreditCardContractNumberContractualDocumentsDocumentIdDocumentRevisionGet: get(
    '/v2/credit-card/{contractNumber}/contractual-documents/{documentId}/{documentRevision}',
    documentFile,
  ),
  v2CreditCardAccountNumberStatementListGet: get(
    '/v2/credit-card/{accountNumber}/statement/list',
    statementList,
  ),
  v2CreditCardAccountNumberStatementDownloadGet: get(
    '/v2/credit-card/{accountNumber}/statement/download',
    statementFile,
  ),
  v2CreditCardAccountNumberBillsAndStatementsGet: get(
    '/v2/credit-card/{accountNumber}/bills-and-statements',
    billList,
  ),
  v2CreditCardAccountNumberBillsAndStatementsBillDetailGet: get(
    '/v2/credit-card/{accountNumber}/bills-and-statements/bill-detail',
    billDetail,
  ),
  v2CreditCardAccountNumberBillsAndStatementsDownloadGet: get(
    '/v2/credit-card/{accountNumber}/bills-and-statements/download',
    statementFile,
  ),
});
export type CreditCardApi = ApiClient<typeof CreditCardApi>;
