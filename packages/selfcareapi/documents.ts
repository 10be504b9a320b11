/*
 * Describes what goes over the wire for contractual documents, statements and bills, then gathers
 * the models into endpoint tables that have a query, body or reply but no path. An exported model
 * and the type of the same name belong together: TypeOf derives the type, so a field is changed in
 * the model alone. The lists supply the dates with which a single statement file or bill is then
 * asked for.
 */
import {
  bytesOrNone,
  dateTime,
  decimal,
  integer,
  listOf,
  model,
  raw,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { pdf } from './common.ts';
import { MonthlyBillPaymentState } from './revolvingAccounts.ts';

const ContractualDocumentDto = model({
  type: word,
  dmsId: text,
  revision: integer,
  fileName: text,
});

export const ContractualDocumentListResponse = model({
  documents: listOf(ContractualDocumentDto),
});
export type ContractualDocumentListResponse = TypeOf<typeof ContractualDocumentListResponse>;

/**
 * The revision must be given. In the list's entries it may be absent, so a caller checks it before
 * asking for the mail.
 */
const DocumentMailToRequest = model({
  documentId: text,
  documentRevision: required(integer),
});

export const StatementEntry = model({
  periodStart: dateTime,
  periodEnd: dateTime,
});
export type StatementEntry = TypeOf<typeof StatementEntry>;

export const StatementListResponse = model({
  statements: listOf(StatementEntry),
});
export type StatementListResponse = TypeOf<typeof StatementListResponse>;

/**
 * Has the same field names as the query `period`, so the period of a listed bill can be handed on
 * to billDetail once both dates are known to be there.
 */
const BillsAndStatementsPeriod = model({
  periodStart: dateTime,
  periodEnd: dateTime,
});

export const BillsAndStatements = model({
  billingPeriod: BillsAndStatementsPeriod,
  dueDate: dateTime,
  paidDate: dateTime,
  amount: decimal,
  chip: MonthlyBillPaymentState,
});
export type BillsAndStatements = TypeOf<typeof BillsAndStatements>;

export const BillsAndStatementsResponse = model({
  billsAndStatementsList: listOf(BillsAndStatements),
});
export type BillsAndStatementsResponse = TypeOf<typeof BillsAndStatementsResponse>;

export const BillDetailResponse = model({
  billingPeriod: BillsAndStatementsPeriod,
  billingDate: dateTime,
  purchaseTransactions: decimal,
  interestFees: decimal,
  otherFees: decimal,
  payments: decimal,
  dueDate: dateTime,
  paidDate: dateTime,
  minimumAmountDue: decimal,
  totalAmountDue: decimal,
  chip: MonthlyBillPaymentState,
});
export type BillDetailResponse = TypeOf<typeof BillDetailResponse>;

// Each product keeps its documents, statements and bills at paths of its own, and they are read alike.

export const documentList = { query: { loanCode: text }, reply: ContractualDocumentListResponse };
/** Empty as long as the document is being made. */
export const documentFile = { ...pdf, reply: bytesOrNone };
export const documentMail = { body: DocumentMailToRequest };

/**
 * Both dates are required here, while the models above leave theirs optional.
 */
const period = { periodStart: required(dateTime), periodEnd: required(dateTime) };

export const statementList = { reply: StatementListResponse };
/**
 * Keeps the reply that `pdf` brings, where documentFile puts bytesOrNone in its place.
 */
export const statementFile = { ...pdf, query: period };

/**
 * The caller gets a raw reply and calls read() on it to have the model.
 */
export const billList = { reply: raw(BillsAndStatementsResponse) };
export const billDetail = { query: period, reply: raw(BillDetailResponse) };
