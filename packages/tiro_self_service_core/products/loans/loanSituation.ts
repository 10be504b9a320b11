import { Decimal } from 'decimal.js';
import { type DateTime, now } from 'sarvo_shared_core';
import { Temporal } from 'temporal-polyfill';
import type { ContractStatus } from 'tiro_domain';
import type { LoanDetail, LoanInstallmentDetail } from './LoanDetail.ts';

const isOneOf = (status: ContractStatus, ...statuses: readonly ContractStatus[]) => statuses.includes(status);

export const isRunning = ({ contractStatus }: LoanDetail): boolean =>
  isOneOf(contractStatus, 'signed', 'active');

export const isOverdue = ({ repaymentData }: LoanDetail): boolean => repaymentData?.isOverdue === true;

/** The lender wants the whole loan back. */
export const isFullRepaymentBanner = (loan: LoanDetail): boolean =>
  isOneOf(loan.contractStatus, 'paidOff', 'writtenOff') &&
  isOverdue(loan) &&
  loan.repaymentData?.repaymentEligible === true;

export const showReminderAction = ({ contractStatus }: LoanDetail): boolean =>
  !isOneOf(contractStatus, 'finished', 'sold', 'paidOff', 'writtenOff');

/** Whether the customer can pay now. */
export function isRepayCTA(loan: LoanDetail): boolean {
  const { contractStatus, repaymentEligible, nextInstallment } = loan;
  if (isRunning(loan)) return repaymentEligible ?? nextInstallment !== undefined;
  return isOneOf(contractStatus, 'writtenOff', 'paidOff') && repaymentEligible === true && isOverdue(loan);
}

/** The same beside the next payment: what is overdue has a button of its own. */
export const isRepayCTAOverview = (loan: LoanDetail): boolean =>
  isRunning(loan) && !isOverdue(loan) && isRepayCTA(loan);

/** The one that is longest overdue, or else comes next. */
export function nextInstallmentOf({ installments = [] }: LoanDetail): LoanInstallmentDetail | undefined {
  // The last one stands first.
  const isDue = ({ date, status }: LoanInstallmentDetail) =>
    date !== undefined && (status === 'overdue' || status === 'upcoming' || status === 'unpaid');
  return installments.findLast(({ status }) => status === 'overdue') ?? installments.findLast(isDue);
}

/** The last one stands first here as well. Without a next one, the latest are near enough. */
export function installmentsAroundNext(loan: LoanDetail): readonly LoanInstallmentDetail[] {
  const { installments = [] } = loan;
  const next = nextInstallmentOf(loan);
  const last = installments.length - nearby;
  const start = next ? installments.indexOf(next) - Math.floor(nearby / 2) : 0;
  return installments.slice(Math.max(0, Math.min(start, last))).slice(0, nearby);
}
const nearby = 5;

/** Whether the overview speaks of payments. That a loan is paid says enough where its last instalment was free. */
export const hasNextPayment = (loan: LoanDetail): boolean =>
  loan.contractStatus !== 'sold' &&
  !(
    loan.contractStatus === 'finished' &&
    loan.giftPaymentBanner === 'conditionsFulfilled' &&
    waivedAmount(loan)?.greaterThan(0)
  );

/** What the customer saved by instalments that the lender waived. */
export function waivedAmount({ installments = [] }: LoanDetail): Decimal | undefined {
  const waived = installments.filter(({ status }) => status === 'waived');
  if (waived.length === 0) return undefined;
  return waived.reduce((sum, { paidAmount }) => sum.plus(paidAmount ?? 0), new Decimal(0));
}

/** At least one, since that is what the offer is about. */
export const freeInstallmentsCount = ({ installments = [] }: LoanDetail): number =>
  installments.filter(({ status }) => status === 'freeInstallment').length || 1;

/** When the customer first failed to pay in time. Paying on the due day is in time, at whatever hour. */
export function brokenMonth(
  { installments = [] }: LoanDetail,
  today: DateTime = now(),
): DateTime | undefined {
  const isBefore = (date: DateTime, other: DateTime) =>
    Temporal.PlainDate.compare(date.toPlainDate(), other.toPlainDate()) < 0;
  return installments.find(
    ({ date, repaymentDate }) =>
      date !== undefined && isBefore(date, today) && (!repaymentDate || isBefore(date, repaymentDate)),
  )?.date;
}
