import { Hono } from 'hono';
import { BNPLApi, PayLaterApi, VastroApi } from 'selfcareapi';
import type { CreditAccount, Purchase } from '../../customers/Contract.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import type { Caller } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { currency, onDay, vnd } from '../values.ts';
import { accountOverview, findAccount } from './creditAccounts.ts';
import {
  billDetail,
  bills,
  contractDocument,
  contractDocuments,
  statement,
  statements,
} from './documents.ts';
import { authorizations, findPurchase, plan, transactions } from './purchases.ts';

const finder = (kind: CreditAccount['kind']) => (caller: Caller, accountNumber: string | number) =>
  findAccount(caller, kind, accountNumber);

const bnpl = finder('bnpl');
const vastro = finder('vastro');
const payLater = finder('payLater');

const isFinished = ({ plan }: Purchase) => !!plan && plan.paid >= plan.term;

const remaining = ({ amount, plan }: Purchase) => (plan ? amount * (1 - plan.paid / plan.term) : 0);

const bnplRoutes = serveApi(BNPLApi, {
  v2BnplAccountNumberCardOverviewDetailGet({ accountNumber }, caller) {
    const overview = accountOverview(caller, bnpl(caller, accountNumber));
    return { ...overview, availableShoppingValue: overview.availableLimit };
  },
  v2BnplAccountNumberHistoryTransactionsGet: ({ accountNumber, ...page }, caller) =>
    transactions(caller, bnpl(caller, accountNumber), page),
  v2BnplAccountNumberInstallmentPlansListGet({ accountNumber }, caller) {
    const account = bnpl(caller, accountNumber);
    const { transactions: all } = transactions(caller, account, { pageSize: 100 }, (it) => !!it.plan);
    const plans = all.map(({ id, merchant, amount, date, instalmentPlanDetails: details }) => ({
      id,
      name: merchant,
      amount,
      signedAt: date,
      totalInstallmentsCount: details?.totalInstallmentsCount,
      paidInstallmentsCount: details?.paidInstallmentsCount,
      chip: details?.status,
    }));
    return {
      activeInstalmentPlans: plans.filter((it) => it.chip === 'active'),
      finishedInstalmentPlans: plans.filter((it) => it.chip !== 'active'),
      cancelledInstalmentPlans: [],
    };
  },
  getBnplInstallmentPlanDetail({ accountNumber, installmentPlanId }, caller) {
    const account = bnpl(caller, accountNumber);
    const purchase = findPurchase(account, installmentPlanId);
    const found = plan(caller, account, purchase);
    const { amount, daysAgo, title, merchant } = purchase;
    const date = onDay(caller.world, -daysAgo);
    return {
      ...found,
      transaction: {
        amount: vnd(amount),
        currency,
        date,
        title,
        merchant,
        sourceTransactionType: 'PURCHASE',
      },
      loanCode: String(installmentPlanId),
      installmentsToDisplay: found.unpaidInstallments.slice(0, 3),
    };
  },
  getFullEarlyRepayment({ accountNumber }, caller) {
    const account = bnpl(caller, accountNumber);
    const { transactions: all } = transactions(caller, account, { pageSize: 100 }, (it) => !isFinished(it));
    return {
      ferInstallmentPlans: all.map(({ id, merchant }) => ({
        id,
        name: merchant,
        expirationDate: onDay(caller.world, 3),
        repaymentAmount: vnd(remaining(findPurchase(account, id))),
        ferEnabled: true,
      })),
    };
  },
  createFullEarlyRepayment({ accountNumber, body }, caller) {
    for (const id of body) {
      const purchase = findPurchase(bnpl(caller, accountNumber), id);
      if (purchase.plan) purchase.plan = { ...purchase.plan, paid: purchase.plan.term };
    }
  },
  getBnplContractualDocuments: ({ accountNumber }, caller) =>
    contractDocuments(bnpl(caller, accountNumber).accountNumber),
  downloadBnplContractualDocument: contractDocument,
  mailBnplContractualDocument: ({ accountNumber }, caller) => void bnpl(caller, accountNumber),
  downloadBnplSubContract: statement,
  v2BnplAccountNumberStatementListGet: ({ accountNumber }, caller) =>
    statements(caller, bnpl(caller, accountNumber)),
  v2BnplAccountNumberStatementDownloadGet: statement,
});

const vastroRoutes = serveApi(VastroApi, {
  v2VastroAccountNumberCardOverviewDetailGet({ accountNumber }, caller) {
    const account = vastro(caller, accountNumber);
    const overview = accountOverview(caller, account);
    return {
      ...overview,
      dueDate: overview.nextDueDate,
      blockReasons: account.block ? [account.block] : [],
      creditLimit: overview.totalLimit,
    };
  },
  v2VastroAccountNumberHistoryTransactionsGet: ({ accountNumber, ...page }, caller) =>
    transactions(caller, vastro(caller, accountNumber), page),
  v2VastroAccountNumberHistoryAuthorizationsGet: ({ accountNumber, ...page }, caller) =>
    authorizations(caller, vastro(caller, accountNumber), page),
  v2VastroAccountNumberContractualDocumentsGet: ({ accountNumber }, caller) =>
    contractDocuments(vastro(caller, accountNumber).accountNumber),
  v2VastroAccountNumberContractualDocumentsDocumentIdDocumentRevisionGet: contractDocument,
  v2VastroAccountNumberContractualDocumentsMailtoPost: ({ accountNumber }, caller) =>
    void vastro(caller, accountNumber),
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

export const creditLineRoutes = new Hono<SandboxEnv>()
  .route('/', bnplRoutes)
  .route('/', vastroRoutes)
  .route('/', payLaterRoutes);
