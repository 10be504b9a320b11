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
import { nextPage } from './common.ts';
import {
  billDetail,
  billList,
  documentFile,
  documentList,
  documentMail,
  statementFile,
} from './documents.ts';
import {
  authorizationsPage,
  InstalmentPlanDetails,
  overviewFields,
  transactionFields,
  transactionsPage,
} from './revolvingAccounts.ts';

export const VastroOverviewDetailResponse = model({
  ...overviewFields,
  minimumAmountDue: decimal,
  totalAmountDue: decimal,
  dueDate: dateTime,
  blockReasons: listOf(text),
  creditLimit: decimal,
});
export type VastroOverviewDetailResponse = TypeOf<typeof VastroOverviewDetailResponse>;

const VastroTransactionType = oneOf('transaction', 'authorization');

export const VastroTransaction = model({
  ...transactionFields(VastroTransactionType),
  instalmentPlanDetails: InstalmentPlanDetails,
});
export type VastroTransaction = TypeOf<typeof VastroTransaction>;

export const VastroApi = defineApi('VastroApi', 'tiro_api_zud', {
  v2VastroAccountNumberCardOverviewDetailGet: get('/v2/vastro/{accountNumber}/card-overview/detail', {
    reply: raw(VastroOverviewDetailResponse),
  }),
  v2VastroAccountNumberHistoryTransactionsGet: get('/v2/vastro/{accountNumber}/history/transactions', {
    query: nextPage,
    reply: raw(transactionsPage(VastroTransaction)),
  }),
  v2VastroAccountNumberHistoryAuthorizationsGet: get('/v2/vastro/{accountNumber}/history/authorizations', {
    query: nextPage,
    reply: raw(authorizationsPage(VastroTransaction)),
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
    documentFile,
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
