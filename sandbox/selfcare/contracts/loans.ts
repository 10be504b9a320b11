import { Decimal } from 'decimal.js';
import { epochMilliseconds } from 'sarvo_shared_core/DateTime';
import type { ContractStatus, LoanContractOverviewDetailDto } from 'selfcareapi/contracts';
import type { LoanCardOverviewDetailResponse, LoanInstallmentDetail } from 'selfcareapi/loans';
import type { Loan } from '../../customers/Contract.ts';
import { refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { repaid } from '../payments/repayments.ts';
import { currency, exactly, onDay, vnd } from '../values.ts';

export function findLoan(caller: Caller, contractNumber: string | number): Loan {
  const loan = customer(caller).loans?.find((it) => it.contractNumber === String(contractNumber));
  if (!loan) throw refusal(404);
  return loan;
}

export function loanStatus(caller: Caller, loan: Loan): ContractStatus {
  if (loan.isNew) return 'signed';
  return paidInstalments(caller, loan) < loan.term ? 'active' : 'finished';
}

const isOpen = (caller: Caller, loan: Loan) => loanStatus(caller, loan) === 'active';

export const dueAmount = ({ world }: Caller, loan: Loan): number =>
  loan.paid < loan.term ? Math.max(0, loan.instalment - repaid(world, loan.contractNumber)) : 0;

/** How much of one instalment is paid. What was paid in the app covers them in turn. */
function paidOf({ world }: Caller, loan: Loan, number: number): number {
  if (number <= loan.paid) return loan.instalment;
  const earlier = (number - loan.paid - 1) * loan.instalment;
  return Math.min(loan.instalment, Math.max(0, repaid(world, loan.contractNumber) - earlier));
}

const paidInstalments = ({ world }: Caller, { paid, term, instalment, contractNumber }: Loan): number =>
  Math.min(term, paid + Math.floor(repaid(world, contractNumber) / instalment));

/** Of the first instalment that is not paid. */
export const dueDate = (caller: Caller, loan: Loan) =>
  onDay(caller.world, loan.dueIn, paidInstalments(caller, loan) - loan.paid);

/** Since the first instalment that is not paid was due; below zero before. */
export const loanDaysLate = (caller: Caller, loan: Loan): number =>
  Math.round(
    (epochMilliseconds(onDay(caller.world, 0)) - epochMilliseconds(dueDate(caller, loan))) / 86_400_000,
  );

/** What is still to be paid, and which part of all is paid. */
export function outstanding({ world }: Caller, { instalment, term, paid, contractNumber }: Loan) {
  const left = Math.max(0, instalment * (term - paid) - repaid(world, contractNumber));
  return { left, paidPart: new Decimal(1).minus(new Decimal(left).div(instalment * term)) };
}

const repaymentData = (caller: Caller, loan: Loan) => ({
  dueAmount: exactly(dueAmount(caller, loan)),
  dueDate: dueDate(caller, loan),
  isOverdue: isOpen(caller, loan) && loanDaysLate(caller, loan) > 0,
  repaymentEligible: isOpen(caller, loan),
  dpd: loanDaysLate(caller, loan),
});

const image = ({ origin }: Caller, { contractNumber, picture }: Loan) =>
  `${origin}/image/${picture ?? contractNumber}/`;

export const loanOverview = (caller: Caller, loan: Loan): LoanContractOverviewDetailDto => {
  const { dueAmount, dueDate, isOverdue } = repaymentData(caller, loan);
  return {
    contractNumber: loan.contractNumber,
    contractStatus: loanStatus(caller, loan),
    loanType: loan.type,
    currency,
    dueAmount,
    dueDate,
    loanAmount: vnd(loan.amount),
    productName: loan.product,
    productImageUrl: image(caller, loan),
    repaymentData: repaymentData(caller, loan),
    signatureDate: onDay(caller.world, loan.dueIn, -loan.paid - 1),
    paidInstalmentsCount: paidInstalments(caller, loan),
    totalInstalmentsCount: loan.term,
    isOverdue,
    commodityDescription: loan.goods,
  };
};

function instalment(caller: Caller, loan: Loan, number: number): LoanInstallmentDetail {
  const paid = paidInstalments(caller, loan);
  const isPaid = number <= paid;
  const interest = (loan.amount * (1 - (number - 1) / loan.term) * loan.interest) / 100;
  const date = onDay(caller.world, loan.dueIn, number - loan.paid - 1);
  const nextStatus = loanDaysLate(caller, loan) > 0 ? 'overdue' : 'upcoming';
  return {
    type: 'standard',
    value: exactly(loan.instalment),
    status: isPaid ? 'paid' : 'unpaid',
    statusV2: isPaid ? 'paid' : number === paid + 1 ? nextStatus : 'unpaid',
    date,
    installmentNumber: number,
    totalNumberOfInstallments: loan.term,
    paidAmount: exactly(paidOf(caller, loan, number)),
    repaymentDate: isPaid ? date : undefined,
    installmentItems: [
      { label: 'Gốc', amount: exactly(loan.instalment).minus(vnd(interest)), typeCode: 'p' },
      { label: 'Lãi', amount: vnd(interest), typeCode: 'i' },
    ],
  };
}

export function loanDetail(caller: Caller, loan: Loan): LoanCardOverviewDetailResponse {
  const { world } = caller;
  const { instalment: monthly, term, paid, dueIn } = loan;
  const { left, paidPart } = outstanding(caller, loan);
  return {
    loanType: loan.type,
    contractStatus: loanStatus(caller, loan),
    currency,
    productName: loan.product,
    productImageUrl: image(caller, loan),
    commodityDescription: loan.goods,
    balanceMeterRatio: paidPart.toDecimalPlaces(2),
    outstandingRepaymentAmount: exactly(left),
    totalRepaymentAmount: exactly(monthly * term),
    nextInstallment: exactly(dueAmount(caller, loan)),
    nextPaymentDueDate: dueDate(caller, loan),
    recommendedDueDate: dueDate(caller, loan),
    loanAmount: vnd(loan.amount),
    term,
    emiAmount: exactly(monthly),
    contractNumber: loan.contractNumber,
    startDate: onDay(world, dueIn, -paid - 1),
    endDate: onDay(world, dueIn, term - paid - 1),
    interest: new Decimal(loan.interest),
    interestPeriod: 'month',
    processingFee: vnd(0),
    norvikFee: vnd(0),
    totalInstallmentsCount: term,
    fullyPaidInstallmentsCount: paidInstalments(caller, loan),
    installments: Array.from({ length: term }, (_, index) => instalment(caller, loan, index + 1)),
    fees: [{ label: 'Phí thu hộ', value: vnd(12_000) }],
    repaymentData: repaymentData(caller, loan),
  };
}
