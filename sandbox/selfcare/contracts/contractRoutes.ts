/*
 * Gathers the routes for contracts of all kinds into one Hono app. The sales part builds the
 * overview of a customer's loans and revolving accounts and serves loan documents, taking in the
 * answers for lumars and emis. The other parts are mounted beside it.
 */
import { Hono } from 'hono';
import { ApplicationsApi, LoansApi, SalesApi } from 'selfcareapi';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { serveApi, serveExamples } from '../serveApi.ts';
import { accountSummary } from './creditAccounts.ts';
import { creditCardRoutes } from './creditCardRoutes.ts';
import { creditLineRoutes } from './creditLineRoutes.ts';
import { contractDocument, contractDocuments, mailDocument } from './documents.ts';
import { emiAnswers, emiSummaries } from './emis.ts';
import { findLoan, loanDetail, loanOverview } from './loans.ts';
import { lumarAnswers, lumarSummaries } from './lumars.ts';

const sales = serveApi(SalesApi, {
  v2ContractsOverviewDetailsGet({ statusFilter }, caller) {
    // Guests and customers without loans or accounts get empty lists here instead of an error.
    const { loans = [], accounts = [] } = caller.account ?? {};
    // A missing or empty filter lets everything through. With a filter, a contract without a
    // status is left out.
    const matches = ({ contractStatus }: { contractStatus?: string }) =>
      !statusFilter?.length || statusFilter.some((it) => it === contractStatus);
    // Filtering comes after the summaries are built, because contractStatus is worked out in them.
    // Loans tied to a card are left out unless they are new.
    return {
      revolvingContracts: [
        ...accounts.map((it) => accountSummary(caller, it)),
        ...lumarSummaries(caller),
        ...emiSummaries(caller),
      ].filter(matches),
      loanContracts: loans
        .filter(({ card, isNew }) => !card || isNew)
        .map((it) => loanOverview(caller, it))
        .filter(matches),
    };
  },
  // findLoan comes first, so documents are listed only for a loan found for this caller.
  v2LoansContractNumberContractualDocumentsGet: ({ contractNumber }, caller) =>
    contractDocuments(findLoan(caller, contractNumber).contractNumber),
  v2LoansContractNumberContractualDocumentsDocumentIdDocumentRevisionGet: contractDocument,
  v2LoansContractNumberContractualDocumentsMailtoPost: ({ contractNumber }, caller) =>
    mailDocument(caller, findLoan(caller, contractNumber)),
  ...lumarAnswers,
  ...emiAnswers,
});

/**
 * All parts share the root, as their routes carry full paths. Hono tries them in the order they
 * are added, so an earlier part wins where two paths match.
 */
export const contractRoutes = new Hono<SandboxEnv>()
  .route('/', sales)
  .route('/', serveExamples(ApplicationsApi))
  .route(
    '/',
    serveApi(LoansApi, {
      v2LoansContractNumberCardOverviewDetailGet: ({ contractNumber }, caller) =>
        loanDetail(caller, findLoan(caller, contractNumber)),
    }),
  )
  .route('/', creditCardRoutes)
  .route('/', creditLineRoutes);
