/*
 * Describes a BNPL account: its card overview, transactions, instalment plans, early repayment,
 * documents and statements. Each path begins with the account number, and a plan's or document's
 * id narrows it further. Field sets, pages and file replies are taken from revolvingAccounts.ts,
 * documents.ts and common.ts, so a change there also changes these endpoints. Money is decimal,
 * while counts are integers.
 */
import {
  type ApiClient,
  boolean,
  dateTime,
  decimal,
  defineApi,
  get,
  integer,
  listOf,
  model,
  oneOf,
  post,
  raw,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { nextPage, pdf } from './common.ts';
import {
  ContractualDocumentListResponse,
  documentFile,
  documentMail,
  statementFile,
  statementList,
} from './documents.ts';
import {
  InstallmentOverviewDto,
  InstallmentPlanStatus,
  InstalmentPlanDetails,
  overviewFields,
  transactionFields,
  transactionsPage,
} from './revolvingAccounts.ts';

/**
 * Adds two amounts to the fields that come from revolvingAccounts.ts. They stand after the spread,
 * so they would win over shared fields of the same name.
 */
export const BNPLCardOverviewDetailResponse = model({
  ...overviewFields,
  availableShoppingValue: decimal,
  totalAmountDue: decimal,
});
export type BNPLCardOverviewDetailResponse = TypeOf<typeof BNPLCardOverviewDetailResponse>;

const BNPLTransactionType = oneOf('transaction', 'authorization', 'purchase');

/**
 * Names only what departs from the usual course. There is no value for an ordinary transaction, so
 * code must not expect one of these two on each of them.
 */
const BNPLTransactionStatus = oneOf('cancelled', 'adjusted');

/**
 * The shared fields come from a function, which is handed this account's own transaction types.
 */
export const BNPLTransaction = model({
  ...transactionFields(BNPLTransactionType),
  bnplTransactionStatus: BNPLTransactionStatus,
  instalmentPlanDetails: InstalmentPlanDetails,
});
export type BNPLTransaction = TypeOf<typeof BNPLTransaction>;

/**
 * Its counts are spelt with "Installments", but those of BNPLIpOverviewDetailResponse with
 * "Instalments". Code for one can't read the other's.
 */
export const BNPLInstallmentPlan = model({
  id: text,
  name: text,
  amount: decimal,
  signedAt: dateTime,
  cancelledAt: dateTime,
  totalInstallmentsCount: integer,
  paidInstallmentsCount: integer,
  chip: InstallmentPlanStatus,
});
export type BNPLInstallmentPlan = TypeOf<typeof BNPLInstallmentPlan>;

/**
 * The plans come already sorted into three lists, so a plan's place tells its state besides its
 * chip.
 */
export const BNPLInstallmentPlansResponse = model({
  activeInstalmentPlans: listOf(BNPLInstallmentPlan),
  finishedInstalmentPlans: listOf(BNPLInstallmentPlan),
  cancelledInstalmentPlans: listOf(BNPLInstallmentPlan),
});
export type BNPLInstallmentPlansResponse = TypeOf<typeof BNPLInstallmentPlansResponse>;

const BNPLIpOverviewTransactionDetail = model({
  amount: decimal,
  currency: word,
  date: dateTime,
  title: text,
  merchant: text,
  sourceTransactionType: word,
});

/**
 * Both spellings occur within this one model: the list is paidInstallments, its count
 * paidInstalmentsCount. With 5 paid out of a total of 12, 7 are still to come. The instalments to
 * display are a list of their own beside the paid and unpaid ones, so showing all three would
 * repeat entries that they share.
 */
export const BNPLIpOverviewDetailResponse = model({
  transaction: BNPLIpOverviewTransactionDetail,
  loanCode: text,
  status: InstallmentPlanStatus,
  currency: word,
  finalDate: dateTime,
  paidInstallments: listOf(InstallmentOverviewDto),
  paidInstalmentsCount: integer,
  totalInstalmentsCount: integer,
  unpaidInstallments: listOf(InstallmentOverviewDto),
  installmentsToDisplay: listOf(InstallmentOverviewDto),
});
export type BNPLIpOverviewDetailResponse = TypeOf<typeof BNPLIpOverviewDetailResponse>;

/**
 * The id is what the early repayment's body asks for, and ferEnabled is a flag of each plan, so a
 * list may mix plans with and without it.
 */
const BNPLFerInstallmentPlan = model({
  id: text,
  name: text,
  expirationDate: dateTime,
  repaymentAmount: decimal,
  ferEnabled: boolean,
});

const BNPLFerInstallmentPlanResponse = model({
  ferInstallmentPlans: listOf(BNPLFerInstallmentPlan),
});

/**
 * Early repayment uses one path twice: the get lists the plans, and the post sends the chosen ids
 * as a bare array, such as ["A1", "B2"], not wrapped in an object. The contractual documents'
 * reply is declared without raw, unlike the overview, transactions and plans. A document is
 * fetched by its id and revision together, and a subcontract by a loanCode in the query, which is
 * added after the shared pdf settings are spread.
 */
export const BNPLApi = defineApi('BNPLApi', 'tiro_api_zud', {
  v2BnplAccountNumberCardOverviewDetailGet: get('/v2/bnpl/{accountNumber}/card-overview/detail', {
    reply: raw(BNPLCardOverviewDetailResponse),
  }),
  v2BnplAccountNumberHistoryTransactionsGet: get('/v2/bnpl/{accountNumber}/history/transactions', {
    query: nextPage,
    reply: raw(transactionsPage(BNPLTransaction)),
  }),

  v2BnplAccountNumberInstallmentPlansListGet: get('/v2/bnpl/{accountNumber}/installment-plans/list', {
    reply: raw(BNPLInstallmentPlansResponse),
  }),
  getBnplInstallmentPlanDetail: get('/v2/bnpl/{accountNumber}/installment-plans/{installmentPlanId}/detail', {
    reply: raw(BNPLIpOverviewDetailResponse),
  }),
  getFullEarlyRepayment: get('/v2/bnpl/{accountNumber}/installment-plans/fullEarlyRepayment', {
    reply: raw(BNPLFerInstallmentPlanResponse),
  }),
  /** The body holds the ids of the chosen plans. */
  createFullEarlyRepayment: post('/v2/bnpl/{accountNumber}/installment-plans/fullEarlyRepayment', {
    body: listOf(text),
  }),

  getBnplContractualDocuments: get('/v2/bnpl/{accountNumber}/contractual-documents', {
    reply: ContractualDocumentListResponse,
  }),
  mailBnplContractualDocument: post('/v2/bnpl/{accountNumber}/contractual-documents/mailto', documentMail),
  downloadBnplContractualDocument: get(
    '/v2/bnpl/{accountNumber}/contractual-documents/{documentId}/{documentRevision}',
    documentFile,
  ),
  downloadBnplSubContract: get('/v2/bnpl/{accountNumber}/subcontract-document', {
    ...pdf,
    query: { loanCode: text },
  }),
  v2BnplAccountNumberStatementListGet: get('/v2/bnpl/{accountNumber}/statement/list', statementList),
  v2BnplAccountNumberStatementDownloadGet: get('/v2/bnpl/{accountNumber}/statement/download', statementFile),
});
export type BNPLApi = ApiClient<typeof BNPLApi>;
