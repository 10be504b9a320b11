/*
 * Holds the parts from which the tables of revolving products are put together. `overviewFields`
 * and `transactionFields` give plain field sets to spread into a product's own `model`, while the
 * two page helpers turn an item codec into a finished one. lumar.ts and payLater.ts build on
 * these, so a change here can alter the replies of both.
 */
import {
  boolean,
  type Codec,
  dateTime,
  decimal,
  id,
  integer,
  listOf,
  model,
  oneOf,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { MoneyAmount, PageInfo } from './common.ts';
import { AccountStatus, ContractStatus, RepaymentData } from './contracts.ts';

// What the revolving products have in common: their models begin with the same fields.

export const MonthlyBillPaymentState = oneOf('unpaid', 'paid', 'overdue', 'upcoming');
export type MonthlyBillPaymentState = TypeOf<typeof MonthlyBillPaymentState>;

export const AuthorizationStatusFilter = oneOf('all', 'cancelled', 'approved', 'confirmed');
export type AuthorizationStatusFilter = TypeOf<typeof AuthorizationStatusFilter>;

/**
 * `paid` and `paidOff` are separate words, as are `fullEarlyRepaid` and `pendingEarlyRepaid`, so a
 * test for one does not cover its neighbour.
 */
export const InstallmentPlanStatus = oneOf(
  'active',
  'cooledOff',
  'transferBackPending',
  'transferredBack',
  'prescribed',
  'paid',
  'cancelled',
  'paidOff',
  'fullEarlyRepaid',
  'pendingEarlyRepaid',
);
export type InstallmentPlanStatus = TypeOf<typeof InstallmentPlanStatus>;

/**
 * States of a single instalment, not of the plan, though `prescribed`, `paid` and `cancelled`
 * occur in both sets.
 */
const InstallmentStatus = oneOf('unprescribed', 'prescribed', 'paid', 'cancelled', 'payhol');

export const overviewFields = {
  availableLimit: decimal,
  outstandingAmount: decimal,
  outstandingPeriodAmount: decimal,
  totalLimit: decimal,
  accountStatus: AccountStatus,
  contractStatus: ContractStatus,
  currency: word,
  holdBalance: decimal,
  ownFunds: decimal,
  nextDueDate: dateTime,
  startDate: dateTime,
  interestRate: decimal,
  isBlocked: boolean,
  isTerminated: boolean,
  lastMonthBillValue: decimal,
  lastMonthBillDueDate: dateTime,
  lastMonthBillPaymentState: MonthlyBillPaymentState,
  overduePaymentAlert: boolean,
  repaymentData: RepaymentData,
  firstName: text,
  middleName: text,
  lastName: text,
};

/**
 * `T` keeps the exact codec that the caller passes. With `PayLaterTransactionType` the derived
 * type has 'transaction' and 'authorization' instead of any string.
 */
export const transactionFields = <T extends Codec<string>>(transactionType: T) => ({
  id: id,
  amount: decimal,
  transactionAmount: MoneyAmount,
  currency: word,
  date: dateTime,
  postingDate: dateTime,
  title: text,
  merchant: text,
  transactionType,
  installmentPlanId: text,
  isEligibleForConversion: boolean,
  sourceTransactionType: word,
});

/** What became of a transaction that was converted into instalments. */
export const InstalmentPlanDetails = model({
  convertedAmount: decimal,
  status: InstallmentPlanStatus,
  conversionDate: dateTime,
  totalInstallmentsCount: integer,
  paidInstallmentsCount: integer,
  finalDate: dateTime,
  monthlyInstallment: decimal,
});

/**
 * Lateness is told by the two flags, since `status` has no word for overdue or upcoming.
 */
export const InstallmentOverviewDto = model({
  amount: decimal,
  dueDate: dateTime,
  installmentNumber: integer,
  isOverdue: boolean,
  isUpcoming: boolean,
  principal: decimal,
  interest: decimal,
  fee: decimal,
  status: InstallmentStatus,
  paidAmount: decimal,
  paidDate: dateTime,
});
export type InstallmentOverviewDto = TypeOf<typeof InstallmentOverviewDto>;

/**
 * Differs from `authorizationsPage` in the name of the list, which is why one helper cannot serve
 * both replies.
 */
export const transactionsPage = <T>(transaction: Codec<T>) =>
  model({ transactions: listOf(transaction), pageInfo: PageInfo });

export const authorizationsPage = <T>(authorization: Codec<T>) =>
  model({ authorizations: listOf(authorization), pageInfo: PageInfo });
