/*
 * Makes the papers of an account: the list of contract documents, PDF pages, billing periods and
 * bills. Periods and bills are not stored but worked out on request from dueIn, the opening day
 * and the sandbox's current day. The number of months back ties them together: period turns it
 * into dates, monthsOf picks the ones to list, bill adds amounts, and billDetail finds it again
 * from a period's start.
 */
import { type DateTime, epochMilliseconds, toLocal } from 'sarvo_shared_core/DateTime';
import type { BillDetailResponse, BillsAndStatements } from 'selfcareapi/documents';
import type { CreditAccount } from '../../customers/Contract.ts';
import { refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { signedPaperOf } from '../origination/contractPapers.ts';
import { daysBetween, onDay, vnd } from '../values.ts';
import { accountStart, balance, isOverdue } from './creditAccounts.ts';
import { pdf } from './pdf.ts';

const types = ['APPLICATION_FORM', 'GTC', 'PROMISSORY_NOTE'];

export const contractDocuments = (contractNumber: string | number) => ({
  documents: types.map((type) => ({
    type,
    dmsId: `${contractNumber}-${type.toLowerCase()}`,
    revision: 1,
    fileName: `${contractNumber}_${type.toLowerCase()}.pdf`,
  })),
});

/** Papers of a contract go to the address that its customer has given. */
export function mailDocument(caller: Caller, _contract: object): void {
  // Nothing is sent; a customer without an address gets a 400, others an empty success.
  if (!customer(caller).email) throw refusal(400);
}

/** What the customer has signed in the app, or a page in its place. */
export const contractDocument = ({ documentId }: { documentId: string | number }, caller: Caller) =>
  signedPaperOf(caller, String(documentId)) ?? pdf('Contract document', String(documentId));

/**
 * Zero is the current bill and 15 the oldest, so lists run from the latest back and hold 16
 * entries at most.
 */
const months = Array.from({ length: 16 }, (_, monthsAgo) => monthsAgo);

/**
 * Just these two fields are needed, which lets other kinds of account use statements too.
 */
type Billed = Pick<CreditAccount, 'dueIn' | 'signedDaysAgo'>;

/**
 * With dueIn 5, the current period ends 16 days ago and starts 15 days ago moved back one month.
 * The offsets 20 and 21 differ by one so that a period begins right after the previous one ends.
 */
const period = ({ world }: Caller, { dueIn }: Billed, monthsAgo: number) => ({
  periodStart: onDay(world, dueIn - 20, -monthsAgo - 1),
  periodEnd: onDay(world, dueIn - 21, -monthsAgo),
});

/** Those that have ended since the account was opened. */
const monthsOf = (caller: Caller, account: Billed) =>
  months.filter((it) => {
    const { periodEnd } = period(caller, account, it);
    // A period ending today counts as over. With dueIn 25 the current one ends in 4 days, so it is
    // left out.
    const isOver = daysBetween(periodEnd, onDay(caller.world, 0)) >= 0;
    return isOver && daysBetween(accountStart(caller, account), periodEnd) >= 0;
  });

export const statements = (caller: Caller, account: Billed) => ({
  statements: monthsOf(caller, account).map((monthsAgo) => period(caller, account, monthsAgo)),
});

interface StatementQuery {
  readonly accountNumber: string | number;
  readonly periodStart?: DateTime;
  readonly periodEnd?: DateTime;
}

/**
 * Missing dates are dropped by flatMap, so the page shows none, one or both, in local time.
 */
export const statement = ({ accountNumber, periodStart, periodEnd }: StatementQuery) =>
  pdf(
    'Account statement',
    String(accountNumber),
    ...[periodStart, periodEnd].flatMap((it) => (it ? toLocal(it).toPlainDate().toString() : [])),
  );

function bill(caller: Caller, account: CreditAccount, monthsAgo: number): BillsAndStatements {
  const dueDate = onDay(caller.world, account.dueIn, -monthsAgo);
  // Earlier bills count as paid on their due date, with a made-up amount of 5, 7 or 9 percent of
  // the limit: 7 for one month ago, 9 for two, 5 for three. The current bill shows the real
  // balance.
  const isPaid = monthsAgo > 0;
  return {
    billingPeriod: period(caller, account, monthsAgo),
    dueDate,
    paidDate: isPaid ? dueDate : undefined,
    amount: isPaid ? vnd(account.limit * (0.05 + (monthsAgo % 3) / 50)) : vnd(balance(caller, account).due),
    chip: isPaid ? 'paid' : isOverdue(caller, account) ? 'overdue' : 'unpaid',
  };
}

export const bills = (caller: Caller, account: CreditAccount) => ({
  billsAndStatementsList: monthsOf(caller, account).map((monthsAgo) => bill(caller, account, monthsAgo)),
});

/**
 * Whole days since the epoch in UTC, so that two times within one such day compare as equal.
 */
const day = (value: DateTime) => Math.floor(epochMilliseconds(value) / 86_400_000);

export function billDetail(
  caller: Caller,
  account: CreditAccount,
  { periodStart }: { periodStart: DateTime },
): BillDetailResponse {
  const monthsAgo = months.find((it) => day(period(caller, account, it).periodStart) === day(periodStart));
  // Compared with undefined because 0, the current month, is a valid find.
  if (monthsAgo === undefined) throw refusal(404);
  const { amount = vnd(0), ...found } = bill(caller, account, monthsAgo);
  return {
    ...found,
    billingDate: found.billingPeriod?.periodEnd,
    purchaseTransactions: amount,
    interestFees: vnd(0),
    otherFees: vnd(0),
    payments: found.paidDate ? amount : vnd(0),
    minimumAmountDue: found.paidDate ? amount.times(0.05) : vnd(balance(caller, account).minimum),
    totalAmountDue: amount,
  };
}
