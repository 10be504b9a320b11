import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { ContractInfo, ContractType } from 'tiro_domain';
import type { CreditCardData } from '../products/creditCard/CreditCardAccount.ts';
import type { MoneyAmount } from '../products/MoneyAmount.ts';

type LoanType = 'cash' | 'mobile' | 'unknown';

/** Why a Vastro credit line is blocked. */
export type VastroCardBlockType =
  | 'permanent'
  | 'activationControl'
  | 'collection'
  | 'suspectedCustomerFraud'
  | 'unconfirmedTransaction'
  | 'lostPhone'
  | 'manualRequest';

/** Every product that the customer has, in the back-end's order. */
export interface ContractOverviewDetails {
  readonly revolvingContracts: readonly RevolvingContractOverviewDetail[];
  readonly loanContracts: readonly LoanContractOverviewItem[];
}

/** A credit card, credit line or pay-later account. */
export interface RevolvingContractOverviewDetail {
  /** "-1" where the back-end names none. */
  readonly accountNumber: string;
  readonly actualSpend?: Decimal | undefined;
  readonly available?: Decimal | undefined;
  readonly contractInfo: ContractInfo;
  readonly contractType: ContractType;
  readonly currency?: string | undefined;
  readonly signatureDate?: DateTime | undefined;
  readonly dueAmount?: Decimal | undefined;
  readonly dueDate?: DateTime | undefined;
  readonly availableShoppingValue?: Decimal | undefined;
  readonly creditLimit?: Decimal | undefined;
  readonly cardBlockType?: VastroCardBlockType | undefined;
  readonly isOverdue?: boolean | undefined;
  readonly creditCardData?: CreditCardData | undefined;
  readonly repaymentEligible?: boolean | undefined;
}

/** An instalment loan. */
export interface LoanContractOverviewItem {
  /** The contract number where it is one, else "-1". */
  readonly contractId: string;
  /** Empty where the back-end names none. */
  readonly contractNumber: string;
  readonly contractInfo: ContractInfo;
  readonly loanType: LoanType;
  readonly dueAmount: MoneyAmount;
  readonly dueDate?: DateTime | undefined;
  readonly loanAmount?: Decimal | undefined;
  readonly productName?: string | undefined;
  readonly productImageUrl?: string | undefined;
  readonly signatureDate?: DateTime | undefined;
  readonly paidInstalmentsCount?: number | undefined;
  readonly totalInstalmentsCount?: number | undefined;
  readonly isOverdue?: boolean | undefined;
  readonly commodityDescription?: string | undefined;
  readonly repaymentEligible?: boolean | undefined;
}
