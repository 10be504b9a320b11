/*
 * Answers requests about Lumar credit lines and takes drawdowns from them. The drawdown handler
 * appends to the world's list of drawdowns, which drawnInApp reads back, so a new one changes
 * balance and movements from the next request on. lumarBalance joins stored drawings, drawdowns
 * and repayments, and feeds the overview, the bills and the limit check. movements feeds two
 * lists, one for settled and one for pending entries.
 */
import { Decimal } from 'decimal.js';
import { epochMilliseconds, instantAt } from 'sarvo_shared_core/DateTime';
import type { SalesApi } from 'selfcareapi';
import { provesRecipient } from '../../codes/oneTimeCodes.ts';
import { fullNameOf } from '../../customers/Customer.ts';
import type { LumarAccount } from '../../customers/IndianAccounts.ts';
import { refusal } from '../../replies.ts';
import { now } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';
import { partOf } from '../paging.ts';
import { repaid } from '../payments/repayments.ts';
import type { Answers } from '../serveApi.ts';
import { exactly, onDay } from '../values.ts';
import { contractDocument, contractDocuments, mailDocument, statement, statements } from './documents.ts';
import { indianSummary, lifeOf, rupees } from './indianAccounts.ts';

/** Money that a customer drew in the app. */
export interface Drawdown {
  readonly accountNumber: string;
  /**
   * In rupees, as other currencies are refused before anything is stored.
   */
  readonly amount: number;
  /**
   * Milliseconds of the sandbox's clock.
   */
  readonly at: number;
  readonly id: string;
  /**
   * Kept so that a code that has served for one drawdown is not accepted for another.
   */
  readonly otpToken: string;
}

/**
 * Inclusive: exactly 5000 is accepted.
 */
const smallestDrawdown = 5000;

/**
 * Searches the customer's own credit lines, comparing as strings, and refuses with 404 if none
 * matches.
 */
function findLumar(caller: Caller, accountNumber: string | number): LumarAccount {
  const found = customer(caller).lumars?.find((it) => it.accountNumber === String(accountNumber));
  if (!found) throw refusal(404);
  return found;
}

/** To the paisa. */
const sum = (amounts: readonly number[]) => Decimal.sum(0, ...amounts);

/**
 * The list is shared by all accounts, so it has to be filtered by account number.
 */
const drawnInApp = ({ world }: Caller, { accountNumber }: LumarAccount) =>
  world.selfcare.drawdowns.filter((it) => it.accountNumber === accountNumber);

/** What the customer owes, how much of it is on the last bill, and what is left to draw. */
function lumarBalance(caller: Caller, account: LumarAccount) {
  const paid = repaid(caller.world, account.accountNumber);
  // Pending drawings and those made in the app count at once, so they reduce the available amount
  // straight away.
  const owed = sum([...account.drawings, ...drawnInApp(caller, account)].map(({ amount }) => amount));
  // Drawings of the last 9 days and those made in the app are not on the bill yet.
  const bill = sum(account.drawings.filter(({ daysAgo }) => daysAgo >= 10).map(({ amount }) => amount));
  // The full repayment is taken off the bill and off the minimum separately. For a bill of 10,000
  // with 600 paid, 9,400 of the bill is left and nothing of the 500 minimum. The account then
  // still has a due date, but is not overdue once that date has passed.
  const left = (amount: Decimal) => Decimal.max(0, amount.minus(paid));
  return {
    outstanding: owed.minus(paid),
    available: exactly(account.limit).minus(owed).plus(paid),
    bill: left(bill),
    minimum: left(bill.times(0.05)),
    dueDate: left(bill).greaterThan(0) ? onDay(caller.world, account.dueIn) : undefined,
    isOverdue: account.dueIn < 0 && left(bill.times(0.05)).greaterThan(0),
  };
}

export const lumarSummaries = (caller: Caller) =>
  (caller.account?.lumars ?? []).map((it) => {
    // Home is told the whole remaining bill as the amount due, not the minimum.
    const { outstanding, bill, ...balance } = lumarBalance(caller, it);
    return indianSummary(caller, 'lumar', it, { ...balance, owed: outstanding, due: bill });
  });

/** The latest first. */
function movements(caller: Caller, account: LumarAccount) {
  // These stay pending, so they are listed as authorizations and not as transactions.
  const inApp = drawnInApp(caller, account).map(({ amount, at, id }) => ({
    id,
    amount: exactly(amount),
    date: instantAt(at),
    title: 'Cash to bank account',
    isPending: true,
  }));
  // Ids count from the end, as the list runs from the latest back. The hour comes from the index
  // to spread the times: 8 for the first, 9 for the second, and 8 again for the thirteenth.
  const before = account.drawings.map(({ amount, daysAgo, title, isPending = false }, index) => ({
    id: `${account.accountNumber.slice(-4)}${account.drawings.length - index}`,
    amount: exactly(amount),
    date: instantAt(epochMilliseconds(onDay(caller.world, -daysAgo)) + (8 + (index % 12)) * 3_600_000),
    title,
    isPending,
  }));
  // Drawdowns are appended as they happen, so they are reversed here. Stored drawings keep their
  // order and so must already have the latest first.
  return [...inApp.toReversed(), ...before];
}

const transactionsOf = (caller: Caller, account: LumarAccount) =>
  movements(caller, account)
    .filter(({ isPending }) => !isPending)
    .map(({ id, amount, date, title }) => ({
      transactionId: id,
      amount,
      currency: rupees,
      transactionDateTime: date,
      transactionTitle: title,
    }));

/**
 * Takes exactly what transactionsOf leaves out, so a movement is in one list or the other.
 */
const authorizationsOf = (caller: Caller, account: LumarAccount) =>
  movements(caller, account)
    .filter(({ isPending }) => isPending)
    .map(({ id, amount, date, title }) => ({
      authorizationId: id,
      amount,
      currency: rupees,
      authorizationDateTime: date,
      authorizationTitle: title,
    }));

function monthlyBills(caller: Caller, account: LumarAccount) {
  const { bill, isOverdue } = lumarBalance(caller, account);
  // An account that was never used has none.
  return Array.from({ length: account.drawings.length ? 16 : 0 }, (_, monthsAgo) => {
    // Month 0 is the real bill; older ones are made up and vary in a cycle of four: 2050.50 for
    // one month ago, 1800.50 for four.
    const amount = monthsAgo ? exactly(1800.5 + (monthsAgo % 4) * 250) : bill;
    // Falls on the bills from 2, 7 and 12 months ago; the one from two months ago comes to
    // 2420.50.
    const fee = monthsAgo % 5 === 2 ? exactly(120) : undefined;
    const total = fee ? amount.plus(fee) : amount;
    // The current bill has already been reduced by payments, so its paid amount is given as zero.
    return {
      amount: total,
      paidAmount: monthsAgo ? total : exactly(0),
      currency: rupees,
      state: monthsAgo ? 'paid' : isOverdue ? 'overdue' : 'unpaid',
      date: onDay(caller.world, account.dueIn, -monthsAgo),
      instalments: [
        { amount, currency: rupees, installmentTitle: 'Instalment', installmentType: 'regular' },
        ...(fee
          ? [
              {
                amount: fee,
                currency: rupees,
                installmentTitle: 'Late fee',
                installmentType: 'extraOrdinary',
              } as const,
            ]
          : []),
      ],
    } as const;
  });
}

const lastBill = (caller: Caller, account: LumarAccount) => {
  // The first entry is the current month. An account that was never used has no bills, and the
  // three fields are then undefined.
  const [bill] = monthlyBills(caller, account);
  return {
    lastMonthBillValue: bill?.amount,
    lastMonthBillDueDate: bill?.date,
    lastMonthBillPaymentState: bill?.state,
  };
};

/** What the back-end answers about Lumar credit lines. */
export const lumarAnswers: Answers<(typeof SalesApi)['endpoints']> = {
  v2LumarAccountNumberCardOverviewDetailGet({ accountNumber }, caller) {
    const account = findLumar(caller, accountNumber);
    const { outstanding, dueDate, available, isOverdue } = lumarBalance(caller, account);
    // The fields of the last bill are undefined for an unused line, while its limits are still
    // given.
    return {
      ...lifeOf(account),
      ...lastBill(caller, account),
      availableLimit: available,
      outstandingAmount: outstanding,
      totalLimit: exactly(account.limit),
      currency: rupees,
      nextDueDate: dueDate,
      startDate: onDay(caller.world, 0, -17),
      interestRate: exactly(17.5),
      overduePaymentAlert: isOverdue,
    };
  },
  v2LumarAccountNumberHistoryTransactionsGet({ accountNumber, ...page }, caller) {
    const all = transactionsOf(caller, findLumar(caller, accountNumber));
    const { found, pageInfo } = partOf(all, page, ({ transactionId }) => transactionId);
    return { transactions: found, pageInfo };
  },
  v2LumarAccountNumberHistoryAuthorizationsGet({ accountNumber, ...page }, caller) {
    const all = authorizationsOf(caller, findLumar(caller, accountNumber));
    const { found, pageInfo } = partOf(all, page, ({ authorizationId }) => authorizationId);
    return { authorizations: found, pageInfo };
  },
  v2LumarAccountNumberTransactionsHistoryTransactionsGet({ accountNumber }, caller) {
    const account = findLumar(caller, accountNumber);
    // Both lists are returned whole, without paging.
    return {
      transactions: transactionsOf(caller, account),
      authorizations: authorizationsOf(caller, account),
    };
  },
  v2LumarAccountNumberTransactionsHistoryMonthlyBillsGet({ accountNumber }, caller) {
    const account = findLumar(caller, accountNumber);
    return { ...lastBill(caller, account), monthlyBills: monthlyBills(caller, account) };
  },
  v2LumarAccountNumberSpeedometerDataGet({ accountNumber }, caller) {
    const account = findLumar(caller, accountNumber);
    const { outstanding, minimum, isOverdue } = lumarBalance(caller, account);
    // An overdue account gets one more checkpoint in front, with the same value as the minimum
    // payment.
    return {
      contractIdList: [account.accountNumber],
      outstandingAmount: outstanding,
      checkpoints: [
        ...(isOverdue ? [{ value: minimum, type: 'overDuePayment' } as const] : []),
        { value: minimum, type: 'minPayment' },
        { value: outstanding, type: 'fullRepayment' },
      ],
      currency: rupees,
    };
  },
  v2LumarAccountNumberDrawdownDetailGet({ accountNumber }, caller) {
    const account = findLumar(caller, accountNumber);
    // The yearly rate is a fraction here, 0.175, where the card overview gives 17.5.
    return {
      availableLimit: lumarBalance(caller, account).available,
      totalLimit: exactly(account.limit),
      annualisedRateOfInterest: exactly(0.175),
      transactionFee: exactly(0.02),
      transactionFeeCalculationMethod: 'percentage',
      transactionFeeRoundingType: 'up',
      transactionFeeRoundingScale: exactly(1),
      transactionFeeMinAmount: exactly(0),
      transactionFeeMaxAmount: exactly(900),
      transactionFeeMinAmountToZero: false,
      accountHolder: fullNameOf(customer(caller)),
      bankName: 'Bank of the Coast',
      accountNumber: '50100022106001',
      currency: rupees,
    };
  },
  v3LumarAccountNumberDrawdownConfirmPost({ accountNumber, body }, caller) {
    const { world } = caller;
    const account = findLumar(caller, accountNumber);
    const { drawdownAmount, otpToken = '' } = body;
    const amount = drawdownAmount.value;
    // lifeOf reports a missing status as active, so having no status is what allows drawing.
    const isAllowed = !account.status && !account.isBlocked && !account.isTerminated;
    // A missing amount fails this test too, because the optional call gives undefined. These cases
    // are refused with 400, whereas a wrong code or too little credit gets a normal answer with
    // its own status.
    if (!isAllowed || drawdownAmount.currency !== rupees || !amount?.greaterThanOrEqualTo(smallestDrawdown)) {
      throw refusal(400);
    }
    // Used codes are searched over all accounts, before the code itself is checked.
    const isUsed = world.selfcare.drawdowns.some((it) => it.otpToken === otpToken);
    if (isUsed || !provesRecipient(world, otpToken, customer(caller).phoneNumber)) {
      return { drawdownStatus: 'otpError' };
    }
    // Drawing exactly what is available is allowed. The balance is computed afresh, so earlier
    // drawdowns are already taken off.
    if (amount.greaterThan(lumarBalance(caller, account).available)) {
      return { drawdownStatus: 'insufficientBalance' };
    }
    // Numbered by the length of the shared list, starting at L000001. Ids stay unique only as long
    // as entries are never removed.
    const id = `L${String(world.selfcare.drawdowns.length + 1).padStart(6, '0')}`;
    const drawn = { accountNumber: account.accountNumber, amount: amount.toNumber(), at: now(world) };
    // The checks and this push run without awaiting anything, so no other request can draw on the
    // same limit or code in between.
    world.selfcare.drawdowns.push({ ...drawn, id, otpToken });
    return { drawdownStatus: 'success', transactionId: id };
  },

  v2LumarContractNumberContractualDocumentsGet: ({ contractNumber }, caller) =>
    contractDocuments(findLumar(caller, contractNumber).accountNumber),
  v2LumarContractNumberContractualDocumentsDocumentIdDocumentRevisionGet: contractDocument,
  v2LumarContractNumberContractualDocumentsMailtoPost: ({ contractNumber }, caller) =>
    mailDocument(caller, findLumar(caller, contractNumber)),
  v2LumarAccountNumberStatementListGet({ accountNumber }, caller) {
    const account = findLumar(caller, accountNumber);
    // An unused line has no statements, in keeping with its empty list of bills.
    return account.drawings.length ? statements(caller, account) : { statements: [] };
  },
  v2LumarAccountNumberStatementDownloadGet: statement,
};
