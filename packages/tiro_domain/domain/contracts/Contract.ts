import type { Decimal } from 'decimal.js';
import { record } from 'sarvo_bloc';
import type { DateTime } from 'sarvo_shared_core';

export const contractTypes = [
  'emi',
  'lumar',
  'mobile',
  'cash',
  'creditCard',
  'bnpl',
  'vastro',
  'payLater',
  'unknown',
] as const;
export type ContractType = (typeof contractTypes)[number];

const contractStatuses = [
  'inPreProcess',
  'inProcess',
  'rejected',
  'approved',
  'signed',
  'cancelled',
  'active',
  'paidOff',
  'finished',
  'writtenOff',
  'sold',
  'unknown',
] as const;
export type ContractStatus = (typeof contractStatuses)[number];

const accountStatuses = [
  'created',
  'active',
  'pendingClose',
  'closed',
  'writtenOff',
  'paidOff',
  'unknown',
] as const;
export type AccountStatus = (typeof accountStatuses)[number];

/** One contract of the customer, as far as looking it up needs. */
export interface ContractInfo {
  readonly contractType: ContractType;
  /** Of an account: its number. Text, since the numbers have more digits than a JavaScript number. */
  readonly contractNumber: string;
  readonly contractStatus: ContractStatus;
  readonly accountStatus: AccountStatus;
  /** Empty when unknown. */
  readonly currency: string;
  readonly isBlocked: boolean;
  readonly isTerminated: boolean;
}

export const ContractInfo = (fields: ContractInfo): ContractInfo => record('ContractInfo', fields);

/** Stands in until a contract is loaded. */
export const unknownContract = ContractInfo({
  contractType: 'unknown',
  contractNumber: '-1',
  contractStatus: 'unknown',
  accountStatus: 'unknown',
  currency: '',
  isBlocked: false,
  isTerminated: false,
});

export const isAccountNumber = (text: string) => /^\d+$/.test(text);

/** The contract's number where it can be an account's, else "-1". */
export function accountNumberOf({ contractNumber }: ContractInfo): string {
  return isAccountNumber(contractNumber) ? contractNumber : unknownContract.contractNumber;
}

/** Finds contracts by type or number; empty, it finds all. */
export interface ContractInfoFilter {
  readonly contractType?: ContractType | undefined;
  readonly contractNumber?: string | undefined;
}

/** What is due on a product. */
export interface RepaymentData {
  readonly dueAmount?: Decimal | undefined;
  readonly dueDate?: DateTime | undefined;
  readonly isOverdue?: boolean | undefined;
  readonly repaymentEligible?: boolean | undefined;
  /** Days past due. */
  readonly dpd?: number | undefined;
}

/** What a loan's screen tells the customer once, unless they want to see it again. */
export type ContractInfoType = 'loanGiftPaymentBrokenBanner' | 'loanGiftPaymentOverlay';
