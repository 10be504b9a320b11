/*
 * Answers the calls about credit cards: overview, history, instalment plans, documents and bills.
 * A purchase can be spread over months and a running plan given back; both are offered by a GET
 * that changes nothing and carried out by a POST that needs a one-time code. The POST writes only
 * to the purchase's plan, and balances and due amounts follow from that at the next reading.
 */
import { Decimal } from 'decimal.js';
import { CreditCardApi } from 'selfcareapi';
import { provesRecipient } from '../../codes/oneTimeCodes.ts';
import { refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { currency, onDay, vnd } from '../values.ts';
import {
  accountDueDate,
  accountOverview,
  accountStart,
  balance,
  cardData,
  findAccount,
  restOf,
} from './creditAccounts.ts';
import {
  billDetail,
  bills,
  contractDocument,
  contractDocuments,
  mailDocument,
  statement,
  statements,
} from './documents.ts';
import { authorizations, canBeSpread, findPurchase, plan, transactions } from './purchases.ts';

type Number = string | number;

/**
 * Finds only credit cards; the number of another kind of account is a 404.
 */
const find = (caller: Caller, accountNumber: Number) => findAccount(caller, 'creditCard', accountNumber);

/**
 * The fee of 2 % is charged once and is not part of the instalments. 6,000,000 over 6 months gives
 * 1,000,000 a month, a fee of 120,000 and a total of 6,120,000 under the code IP6.
 */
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

/**
 * Both the quotes and the check of a quote's code use this list, so a term added here can be
 * offered and accepted at once.
 */
const terms = [3, 6, 9, 12];

/** A plan that can still be given up, and its purchase. */
function findRunning(caller: Caller, accountNumber: Number, planId: Number) {
  const purchase = findPurchase(find(caller, accountNumber), planId);
  const running = purchase.plan;
  // No plan, an ended one and one paid to the last instalment are all a 409. An unknown account or
  // purchase has failed before this.
  if (!running || running.end || running.paid === running.term) throw refusal(409);
  return { purchase, running };
}

export const creditCardRoutes = serveApi(CreditCardApi, {
  v2CreditCardAccountNumberCardOverviewDetailGet({ accountNumber }, caller) {
    const account = find(caller, accountNumber);
    // The shared overview comes first, and the fields after it add what only a credit card shows.
    return {
      ...accountOverview(caller, account),
      outstandingBalance: vnd(balance(caller, account).spent),
      recommendedPaymentDate: accountDueDate(caller, account),
      contractSignedDate: accountStart(caller, account),
      approvedLimit: vnd(account.limit),
      expiryDate: onDay(caller.world, 0, 31),
      billingDate: accountDueDate(caller, account),
      creditCardData: cardData(caller, account),
    };
  },
  // The rest of the parameters is the page. Without flexibleOnly all purchases pass, with it just
  // those that have a plan.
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
    const found = plan(caller, account, purchase);
    // Only an active plan can be given back, and one given back shows today as its date, since the
    // day itself is not stored.
    return {
      ...found,
      transferBackEligibility: found.status === 'active',
      transferBackDate: found.status === 'transferredBack' ? onDay(caller.world, 0) : undefined,
    };
  },
  v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackSimulationGet(
    { accountNumber, installmentPlanId },
    caller,
  ) {
    const { purchase } = findRunning(caller, accountNumber, installmentPlanId);
    // Counts the plan as it stands today, so an instalment already paid with the last bill is no
    // longer in the rest.
    const rest = restOf(caller, find(caller, accountNumber), purchase);
    // The fee is 3 % of the rest: 60,000 for 2,000,000.
    return {
      transferBackAmount: { currency, value: vnd(rest) },
      transferBackFee: { currency, value: vnd(rest * 0.03) },
      transferBackDate: onDay(caller.world, 0),
    };
  },
  v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackPost(
    { accountNumber, installmentPlanId, body: { otpCode = null } },
    caller,
  ) {
    // The code has to prove the customer's own phone number, and this comes before the plan is
    // looked up or changed.
    if (!provesRecipient(caller.world, otpCode, customer(caller).phoneNumber)) throw refusal(400);
    const { purchase, running } = findRunning(caller, accountNumber, installmentPlanId);
    // Term and paid are kept, because the rest is worked out from them. With an end set, that
    // whole rest is due at once instead of one instalment.
    purchase.plan = { ...running, end: 'transferredBack' };
    return {};
  },
  v2CreditCardAccountNumberIpConversionTransactionIdQuotesGet({ accountNumber, transactionId }, caller) {
    const account = find(caller, accountNumber);
    const purchase = findPurchase(account, transactionId);
    // A purchase that cannot be spread gets an empty list here and a 400 when converting is tried.
    return {
      quotes: canBeSpread(account, purchase) ? terms.map((term) => quote(purchase.amount, term)) : [],
    };
  },
  v2CreditCardAccountNumberIpConversionTransactionIdConvertPost(
    { accountNumber, transactionId, body: { otpToken = null, quoteCode } },
    caller,
  ) {
    if (!provesRecipient(caller.world, otpToken, customer(caller).phoneNumber)) throw refusal(400);
    // Stays undefined for a code that no term yields, which is refused below.
    const term = terms.find((it) => quoteCode === `IP${it}`);
    const account = find(caller, accountNumber);
    const purchase = findPurchase(account, transactionId);
    // Checked again, since the purchase may have changed after the quotes were given, for example
    // by being converted already.
    if (!term || !canBeSpread(account, purchase)) throw refusal(400);
    // From now on only an instalment is due: 6,000,000 over 6 months brings the purchase's share
    // of the bill down to 1,000,000.
    purchase.plan = { term, paid: 0, daysAgo: 0 };
    // The plan lives on its purchase, so the transaction's id serves as the plan's id in the
    // routes above.
    return { installmentPlanId: String(transactionId) };
  },

  v2CreditCardContractNumberContractualDocumentsGet: ({ contractNumber }, caller) =>
    contractDocuments(find(caller, contractNumber).accountNumber),
  v2CreditCardContractNumberContractualDocumentsDocumentIdDocumentRevisionGet: contractDocument,
  // find turns the number into the caller's own account first, so an unknown one is a 404 and
  // nothing is mailed.
  v2CreditCardContractNumberContractualDocumentsMailtoPost: ({ contractNumber }, caller) =>
    mailDocument(caller, find(caller, contractNumber)),
  v2CreditCardAccountNumberStatementListGet: ({ accountNumber }, caller) =>
    statements(caller, find(caller, accountNumber)),
  v2CreditCardAccountNumberStatementDownloadGet: statement,
  v2CreditCardAccountNumberBillsAndStatementsGet: ({ accountNumber }, caller) =>
    bills(caller, find(caller, accountNumber)),
  // What remains of the parameters after the account number says which bill is meant.
  v2CreditCardAccountNumberBillsAndStatementsBillDetailGet: ({ accountNumber, ...period }, caller) =>
    billDetail(caller, find(caller, accountNumber), period),
  v2CreditCardAccountNumberBillsAndStatementsDownloadGet: statement,
});
