/*
 * Builds the HTTP routes for two kinds of credit account, vastro and payLater, and mounts them
 * next to bnplRoutes. A request's account number goes through the finder for its kind, and the
 * account found is handed to the shared builders for overviews, purchases and papers. Nothing is
 * computed or kept here beyond renaming or adding a few response fields.
 */
import { Hono } from 'hono';
import { PayLaterApi, VastroApi } from 'selfcareapi';
import type { CreditAccount } from '../../customers/Contract.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import type { Caller } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { vnd } from '../values.ts';
import { bnplRoutes } from './bnplRoutes.ts';
import { accountOverview, findAccount } from './creditAccounts.ts';
import {
  billDetail,
  bills,
  contractDocument,
  contractDocuments,
  mailDocument,
  statement,
} from './documents.ts';
import { authorizations, transactions } from './purchases.ts';

/**
 * The kind is fixed first, so a handler passes just the caller and the number and cannot mix up
 * the two kinds.
 */
const finder = (kind: CreditAccount['kind']) => (caller: Caller, accountNumber: string | number) =>
  findAccount(caller, kind, accountNumber);

const vastro = finder('vastro');
const payLater = finder('payLater');

const vastroRoutes = serveApi(VastroApi, {
  v2VastroAccountNumberCardOverviewDetailGet({ accountNumber }, caller) {
    const account = vastro(caller, accountNumber);
    // The response carries two values under a second name as well: nextDueDate as dueDate and
    // totalLimit as creditLimit.
    const overview = accountOverview(caller, account);
    return {
      ...overview,
      dueDate: overview.nextDueDate,
      blockReasons: account.block ? [account.block] : [],
      creditLimit: overview.totalLimit,
    };
  },
  // What remains of the parameters after the account number is the paging, passed on untouched.
  v2VastroAccountNumberHistoryTransactionsGet: ({ accountNumber, ...page }, caller) =>
    transactions(caller, vastro(caller, accountNumber), page),
  v2VastroAccountNumberHistoryAuthorizationsGet: ({ accountNumber, ...page }, caller) =>
    authorizations(caller, vastro(caller, accountNumber), page),
  v2VastroAccountNumberContractualDocumentsGet: ({ accountNumber }, caller) =>
    contractDocuments(vastro(caller, accountNumber).accountNumber),
  v2VastroAccountNumberContractualDocumentsDocumentIdDocumentRevisionGet: contractDocument,
  // The account is looked up before mailDocument runs, so a failing lookup comes before the check
  // for an email address.
  v2VastroAccountNumberContractualDocumentsMailtoPost: ({ accountNumber }, caller) =>
    mailDocument(caller, vastro(caller, accountNumber)),
  v2VastroAccountNumberBillsAndStatementsGet: ({ accountNumber }, caller) =>
    bills(caller, vastro(caller, accountNumber)),
  v2VastroAccountNumberBillsAndStatementsBillDetailGet: ({ accountNumber, ...period }, caller) =>
    billDetail(caller, vastro(caller, accountNumber), period),
  v2VastroAccountNumberBillsAndStatementsDownloadGet: statement,
});

const payLaterRoutes = serveApi(PayLaterApi, {
  v2PayLaterAccountNumberCardOverviewDetailGet: ({ accountNumber }, caller) => ({
    ...accountOverview(caller, payLater(caller, accountNumber)),
    accountNumber: String(accountNumber),
    cashBack: vnd(25_000),
  }),
  getPayLaterTransactions: ({ accountNumber, ...page }, caller) =>
    transactions(caller, payLater(caller, accountNumber), page),
  getPayLaterAuthorizations: ({ accountNumber, ...page }, caller) =>
    authorizations(caller, payLater(caller, accountNumber), page),
});

/**
 * Hono tries handlers in the order of registration, so bnplRoutes would answer first if paths
 * overlapped.
 */
export const creditLineRoutes = new Hono<SandboxEnv>()
  .route('/', bnplRoutes)
  .route('/', vastroRoutes)
  .route('/', payLaterRoutes);
