/*
 * Works out the state of a loan from its stored terms and from what was repaid in the app.
 * paidInstalments joins the two, and status, amount due, next date and lateness follow from it.
 * Due dates are counted from the stored paid count, not the joined one, so a payment in the app
 * moves the next due date on without shifting the schedule. loanOverview and loanDetail put these
 * results into responses.
 */
import { Decimal } from 'decimal.js';
import type { ContractStatus, LoanContractOverviewDetailDto } from 'selfcareapi/contracts';
import type { LoanCardOverviewDetailResponse, LoanInstallmentDetail } from 'selfcareapi/loans';
import type { Loan } from '../../customers/Contract.ts';
import { refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { repaid } from '../payments/repayments.ts';
import { currency, daysBetween, exactly, onDay, vnd } from '../values.ts';

export function findLoan(caller: Caller, contractNumber: string | number): Loan {
  const loan = customer(caller).loans?.find((it) => it.contractNumber === String(contractNumber));
  if (!loan) throw refusal(404);
  return loan;
}

/**
 * The order matters: a new loan is signed whatever else is set, and a stored end wins over
 * counting instalments.
 */
export function loanStatus(caller: Caller, loan: Loan): ContractStatus {
  if (loan.isNew) return 'signed';
  if (loan.end) return loan.end;
  return paidInstalments(caller, loan) < loan.term ? 'active' : 'finished';
}

/** Whether the lender takes payments for it. */
export const isOpen = (caller: Caller, loan: Loan) =>
  ['active', 'paidOff', 'writtenOff'].includes(loanStatus(caller, loan));

/** The next instalment, or all that are late. */
export function dueAmount(caller: Caller, loan: Loan): number {
  // One past the term once everything is paid; it then matches no instalment and the amount due is
  // zero.
  const next = paidInstalments(caller, loan) + 1;
  // Late instalments that are paid pass the filter too but add zero. With instalments of
  // 1,000,000, 2 paid before and 1,500,000 repaid in the app, the next is number 4 and 500,000 of
  // it is due.
  return numbersOf(loan)
    .filter((number) => number === next || daysLate(caller, loan, number) > 0)
    .reduce((sum, number) => sum + loan.instalment - paidOf(caller, loan, number), 0);
}

/** Of its instalments. */
export const numbersOf = ({ term }: Loan) => Array.from({ length: term }, (_, index) => index + 1);

/** How much of one instalment is paid. What was paid in the app covers them in turn. */
function paidOf({ world }: Caller, loan: Loan, number: number): number {
  if (number <= loan.paid) return loan.instalment;
  // What the unpaid instalments before this one take first. With 2 paid before, number 4 gets only
  // what exceeds one instalment.
  const earlier = (number - loan.paid - 1) * loan.instalment;
  return Math.min(loan.instalment, Math.max(0, repaid(world, loan.contractNumber) - earlier));
}

/**
 * A partly paid instalment does not count, and the cap at the term keeps an overpayment from
 * counting instalments that do not exist.
 */
const paidInstalments = ({ world }: Caller, { paid, term, instalment, contractNumber }: Loan): number =>
  Math.min(term, paid + Math.floor(repaid(world, contractNumber) / instalment));

/** When an instalment is due. */
export const dateOf = ({ world }: Caller, { dueIn, paid }: Loan, number: number) =>
  onDay(world, dueIn, number - paid - 1);

/**
 * Above zero only from the day after the due date; on the day itself it is zero.
 */
const daysLate = (caller: Caller, loan: Loan, number: number) =>
  daysBetween(dateOf(caller, loan, number), onDay(caller.world, 0));

/** Of the first instalment that is not paid. */
export const dueDate = (caller: Caller, loan: Loan) =>
  dateOf(caller, loan, paidInstalments(caller, loan) + 1);

/** Since the first instalment that is not paid was due; below zero before. */
export const loanDaysLate = (caller: Caller, loan: Loan): number =>
  daysLate(caller, loan, paidInstalments(caller, loan) + 1);

/**
 * Without a stored signing day it is the date of instalment 0, a month before the first.
 */
const signatureDate = (caller: Caller, loan: Loan) =>
  loan.signedDaysAgo === undefined ? dateOf(caller, loan, 0) : onDay(caller.world, -loan.signedDaysAgo);

/** What is still to be paid, and which part of all is paid. */
export function outstanding({ world }: Caller, { instalment, term, paid, contractNumber }: Loan) {
  // Instalments of 1,000,000 over 10 months with 2 paid and 500,000 repaid in the app leave
  // 7,500,000, so the paid part is 0.25. An overpayment leaves zero.
  const left = Math.max(0, instalment * (term - paid) - repaid(world, contractNumber));
  return { left, paidPart: new Decimal(1).minus(new Decimal(left).div(instalment * term)) };
}

/**
 * Being overdue needs an open contract as well as a past date, while dpd is given regardless and
 * is negative before the due date.
 */
const repaymentData = (caller: Caller, loan: Loan) => ({
  dueAmount: exactly(dueAmount(caller, loan)),
  dueDate: dueDate(caller, loan),
  isOverdue: isOpen(caller, loan) && loanDaysLate(caller, loan) > 0,
  repaymentEligible: isOpen(caller, loan),
  dpd: loanDaysLate(caller, loan),
});

/**
 * The contract number stands in where the loan has no picture.
 */
const image = ({ origin }: Caller, { contractNumber, picture }: Loan) =>
  `${origin}/image/${picture ?? contractNumber}/`;

/** Products have Vietnamese names, and English ones for whoever reads the app in English. */
export const productName = ({ language }: Caller, { product }: Loan): string =>
  (language.startsWith('en') && englishNames[product]) || product;

/**
 * Keys must match the stored product name to the letter; a product not listed keeps its Vietnamese
 * name.
 */
const englishNames: Record<string, string> = {
  'Vay tiền mặt': 'Cash loan',
  'Vay tiền mặt cho nhân viên': 'Cash loan for staff',
  'Trả góp điện máy': 'Appliances in installments',
  'Trả góp điện thoại': 'Phone in installments',
  'Trả góp phụ kiện': 'Accessories in installments',
  'Trả góp xe máy': 'Motorbike in installments',
};

export const loanOverview = (caller: Caller, loan: Loan): LoanContractOverviewDetailDto => {
  // These names hide the functions dueAmount and dueDate inside this body.
  const { dueAmount, dueDate, isOverdue } = repaymentData(caller, loan);
  return {
    contractNumber: loan.contractNumber,
    contractStatus: loanStatus(caller, loan),
    loanType: loan.type,
    currency,
    dueAmount,
    dueDate,
    loanAmount: vnd(loan.amount),
    productName: productName(caller, loan),
    productImageUrl: image(caller, loan),
    repaymentData: repaymentData(caller, loan),
    signatureDate: signatureDate(caller, loan),
    paidInstalmentsCount: paidInstalments(caller, loan),
    totalInstalmentsCount: loan.term,
    isOverdue,
    commodityDescription: loan.goods,
  };
};

function instalment(caller: Caller, loan: Loan, number: number): LoanInstallmentDetail {
  const paid = paidInstalments(caller, loan);
  const isPaid = number <= paid;
  // The rate is monthly and applies to a balance that falls evenly. For 12,000,000 over 12 months
  // at 1.5, the first instalment holds 180,000 of interest and the seventh 90,000.
  const interest = (loan.amount * (1 - (number - 1) / loan.term) * loan.interest) / 100;
  const date = dateOf(caller, loan, number);
  // Late wins over next, so a missed next instalment is overdue, not upcoming.
  const unpaid = daysLate(caller, loan, number) > 0 ? 'overdue' : number === paid + 1 ? 'upcoming' : 'unpaid';
  // The free instalments are the last ones: with a term of 12 and a count of 2, numbers 11 and 12.
  // Once the gift is lost there are none.
  const isFree = loan.free && !loan.free.isLost && number > loan.term - loan.free.count;
  const [done, open] = isFree ? (['waived', 'freeInstallment'] as const) : (['paid', unpaid] as const);
  // After a lost gift, the latest paid instalment is shown as repaid a month after its due date.
  const isLate = loan.free?.isLost && number === paid;
  // The principal item is the instalment less the interest item, so the two always add up to the
  // instalment.
  return {
    type: 'standard',
    value: exactly(loan.instalment),
    status: isPaid ? 'paid' : 'unpaid',
    statusV2: isPaid ? done : open,
    date,
    installmentNumber: number,
    totalNumberOfInstallments: loan.term,
    paidAmount: exactly(paidOf(caller, loan, number)),
    repaymentDate: isPaid ? (isLate ? onDay(caller.world, loan.dueIn, number - loan.paid) : date) : undefined,
    installmentItems: [
      { amount: exactly(loan.instalment).minus(vnd(interest)), typeCode: 's' },
      { amount: vnd(interest), typeCode: 'i' },
    ],
  };
}

export function loanDetail(caller: Caller, loan: Loan): LoanCardOverviewDetailResponse {
  const { instalment: monthly, term } = loan;
  const { left, paidPart } = outstanding(caller, loan);
  // The fields for the next payment are left out when nothing remains, since the next date would
  // then lie beyond the last instalment.
  return {
    loanType: loan.type,
    contractStatus: loanStatus(caller, loan),
    currency,
    productName: productName(caller, loan),
    productImageUrl: image(caller, loan),
    commodityDescription: loan.goods,
    balanceMeterRatio: paidPart.toDecimalPlaces(2),
    outstandingRepaymentAmount: exactly(left),
    totalRepaymentAmount: exactly(monthly * term),
    ...(left > 0 && {
      nextInstallment: exactly(dueAmount(caller, loan)),
      nextPaymentDueDate: dueDate(caller, loan),
      recommendedDueDate: dueDate(caller, loan),
    }),
    loanAmount: vnd(loan.amount),
    term,
    emiAmount: exactly(monthly),
    contractNumber: loan.contractNumber,
    startDate: signatureDate(caller, loan),
    endDate: dateOf(caller, loan, term),
    interest: new Decimal(loan.interest),
    interestPeriod: 'month',
    processingFee: vnd(0),
    norvikFee: vnd(0),
    totalInstallmentsCount: term,
    fullyPaidInstallmentsCount: paidInstalments(caller, loan),
    installments: numbersOf(loan).map((number) => instalment(caller, loan, number)),
    fees: [{ label: 'Phí thu hộ', value: vnd(12_000) }],
    repaymentData: repaymentData(caller, loan),
    giftPaymentBanner: giftOf(caller, loan),
  };
}

function giftOf(caller: Caller, { free, term, ...loan }: Loan) {
  if (!free) return undefined;
  // Checked before counting, so a lost gift stays lost even when the last instalment is paid.
  if (free.isLost) return 'conditionsBroken';
  // The count is capped at the term, so equality is enough even after an overpayment.
  return paidInstalments(caller, { ...loan, term }) === term
    ? 'conditionsFulfilled'
    : 'waitingForFulfillment';
}
