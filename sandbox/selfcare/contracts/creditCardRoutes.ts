import { Decimal } from 'decimal.js';
import { CreditCardApi } from 'selfcareapi';
import { provesRecipient } from '../../codes/oneTimeCodes.ts';
import { refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { currency, onDay, vnd } from '../values.ts';
import { accountOverview, balance, cardData, findAccount } from './creditAccounts.ts';
import {
  billDetail,
  bills,
  contractDocument,
  contractDocuments,
  statement,
  statements,
} from './documents.ts';
import { authorizations, findPurchase, plan, transactions } from './purchases.ts';

type Number = string | number;

const find = (caller: Caller, accountNumber: Number) => findAccount(caller, 'creditCard', accountNumber);

const quote = (amount: number, term: number) => {
  const fee = vnd(amount * 0.02);
  return {
    code: `IP${term}`,
    convertibleAmount: vnd(amount),
    fees: [{ amount: fee, label: 'Phí chuyển đổi' }],
    monthlyInstallment: vnd(amount / term),
    monthlyInterestRate: new Decimal(0),
    term,
    transactionAmount: vnd(amount),
    oneTimeInstallmentConversionFee: fee,
    totalInstallmentAmount: vnd(amount).plus(fee),
    monthlyFee: [],
  };
};

const terms = [3, 6, 9, 12];

export const creditCardRoutes = serveApi(CreditCardApi, {
  v2CreditCardAccountNumberCardOverviewDetailGet({ accountNumber }, caller) {
    const account = find(caller, accountNumber);
    const dueDate = onDay(caller.world, account.dueIn);
    return {
      ...accountOverview(caller, account),
      outstandingBalance: vnd(balance(caller, account).spent),
      recommendedPaymentDate: onDay(caller.world, account.dueIn),
      contractSignedDate: onDay(caller.world, 0, -17),
      approvedLimit: vnd(account.limit),
      expiryDate: onDay(caller.world, 0, 31),
      billingDate: dueDate,
      creditCardData: cardData(caller, account),
    };
  },
  v2CreditCardAccountNumberHistoryTransactionsGet: ({ accountNumber, flexibleOnly, ...page }, caller) =>
    transactions(caller, find(caller, accountNumber), page, (it) => !flexibleOnly || !!it.plan),
  v2CreditCardAccountNumberHistoryAuthorizationsGet: ({ accountNumber, ...page }, caller) =>
    authorizations(caller, find(caller, accountNumber), page),
  v2CreditCardAccountNumberTransactionsHistoryTransactionsGet: (
    { accountNumber, flexibleOnly, ...page },
    caller,
  ) => transactions(caller, find(caller, accountNumber), page, (it) => !flexibleOnly || !!it.plan),
  v2CreditCardAccountNumberTransactionsHistoryInstallmentPlansGet: ({ accountNumber, ...page }, caller) =>
    transactions(caller, find(caller, accountNumber), page, (it) => !!it.plan),

  v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdDetailGet(
    { accountNumber, installmentPlanId },
    caller,
  ) {
    const account = find(caller, accountNumber);
    const purchase = findPurchase(account, installmentPlanId);
    return {
      ...plan(caller, account, purchase),
      convertedAmount: vnd(purchase.amount),
      transferBackEligibility: true,
      transferBackDate: onDay(caller.world, account.dueIn),
    };
  },
  v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackSimulationGet(
    { accountNumber, installmentPlanId },
    caller,
  ) {
    const account = find(caller, accountNumber);
    const { amount } = findPurchase(account, installmentPlanId);
    return {
      transferBackAmount: { currency, value: vnd(amount) },
      transferBackFee: { currency, value: vnd(amount * 0.03) },
      transferBackDate: onDay(caller.world, account.dueIn),
    };
  },
  v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackPost(
    { accountNumber, installmentPlanId, body },
    caller,
  ) {
    if (!body.otpCode) throw refusal(400);
    findPurchase(find(caller, accountNumber), installmentPlanId).plan = undefined;
    return {};
  },
  v2CreditCardAccountNumberIpConversionTransactionIdQuotesGet({ accountNumber, transactionId }, caller) {
    const { amount } = findPurchase(find(caller, accountNumber), transactionId);
    return { quotes: terms.map((term) => quote(amount, term)) };
  },
  v2CreditCardAccountNumberIpConversionTransactionIdConvertPost(
    { accountNumber, transactionId, body: { otpToken = null, quoteCode } },
    caller,
  ) {
    if (!provesRecipient(caller.world, otpToken, customer(caller).phoneNumber)) throw refusal(400);
    const term = terms.find((it) => quoteCode === `IP${it}`);
    if (!term) throw refusal(400);
    findPurchase(find(caller, accountNumber), transactionId).plan = { term, paid: 0 };
    return { installmentPlanId: String(transactionId) };
  },

  v2CreditCardContractNumberContractualDocumentsGet: ({ contractNumber }, caller) =>
    contractDocuments(find(caller, contractNumber).accountNumber),
  v2CreditCardContractNumberContractualDocumentsDocumentIdDocumentRevisionGet: contractDocument,
  v2CreditCardContractNumberContractualDocumentsMailtoPost: ({ contractNumber }, caller) =>
    void find(caller, contractNumber),
  v2CreditCardAccountNumberStatementListGet: ({ accountNumber }, caller) =>
    statements(caller, find(caller, accountNumber)),
  v2CreditCardAccountNumberStatementDownloadGet: statement,
  v2CreditCardAccountNumberBillsAndStatementsGet: ({ accountNumber }, caller) =>
    bills(caller, find(caller, accountNumber)),
  v2CreditCardAccountNumberBillsAndStatementsBillDetailGet: ({ accountNumber, ...period }, caller) =>
    billDetail(caller, find(caller, accountNumber), period),
  v2CreditCardAccountNumberBillsAndStatementsDownloadGet: statement,
});
