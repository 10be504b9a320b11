import {
  type ApiClient,
  dateTime,
  decimal,
  defineApi,
  get,
  listOf,
  model,
  oneOf,
  post,
  raw,
  type TypeOf,
  text,
} from 'sarvo_api';
import { nextPage, PageInfo, pdf } from './common.ts';
import { billDetail, billList, documentList, documentMail, statementFile } from './documents.ts';
import { instalmentPlanFields, overviewFields, transactionFields } from './revolvingAccounts.ts';

export const VastroOverviewDetailResponse = model({
  ...overviewFields,
  minimumAmountDue: decimal,
  totalAmountDue: decimal,
  dueDate: dateTime,
  blockReasons: listOf(text),
  creditLimit: decimal,
});
export type VastroOverviewDetailResponse = TypeOf<typeof VastroOverviewDetailResponse>;

const VastroInstalmentPlanDetails = model(instalmentPlanFields);

const VastroTransactionType = oneOf('transaction', 'authorization');

export const VastroTransaction = model({
  ...transactionFields(VastroTransactionType),
  instalmentPlanDetails: VastroInstalmentPlanDetails,
});
export type VastroTransaction = TypeOf<typeof VastroTransaction>;

const VastroTransactionsResponse = model({
  transactions: listOf(VastroTransaction),
  pageInfo: PageInfo,
});

const VastroAuthorizationsResponse = model({
  authorizations: listOf(VastroTransaction),
  pageInfo: PageInfo,
});

export const VastroApi = defineApi('VastroApi', 'tiro_api_zud', {
  v2VastroAccountNumberCardOverviewDetailGet: get('/v2/vastro/{accountNumber}/card-overview/detail', {
    reply: raw(VastroOverviewDetailResponse),
  }),
  v2VastroAccountNumberHistoryTransactionsGet: get('/v2/vastro/{accountNumber}/history/transactions', {
    query: nextPage,
    reply: raw(VastroTransactionsResponse),
  }),
  v2VastroAccountNumberHistoryAuthorizationsGet: get('/v2/vastro/{accountNumber}/history/authorizations', {
    query: nextPage,
    reply: raw(VastroAuthorizationsResponse),
  }),

  v2VastroAccountNumberContractualDocumentsGet: get(
    '/v2/vastro/{accountNumber}/contractual-documents',
    documentList,
  ),
  v2VastroAccountNumberContractualDocumentsMailtoPost: post(
    '/v2/vastro/{accountNumber}/contractual-documents/mailto',
    documentMail,
  ),
  v2VastroAccountNumberContractualDocumentsDocumentIdDocumentRevisionGet: get(
    '/v2/vastro/{accountNumber}/contractual-documents/{documentId}/{documentRevision}',
    pdf,
  ),
  v2VastroAccountNumberBillsAndStatementsGet: get(
    '/v2/vastro/{accountNumber}/bills-and-statements',
    billList,
  ),
  v2VastroAccountNumberBillsAndStatementsBillDetailGet: get(
    '/v2/vastro/{accountNumber}/bills-and-statements/bill-detail',
    billDetail,
  ),
  v2VastroAccountNumberBillsAndStatementsDownloadGet: get(
    '/v2/vastro/{accountNumber}/bills-and-statements/download',
    statementFile,
  ),
});
export type VastroApi = ApiClient<typeof VastroApi>;
