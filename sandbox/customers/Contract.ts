import type { Goods } from '../selfcare/standIns/goodsPicture.ts';

/** An instalment loan. Amounts are in đồng, interest in percent a month. */
export interface Loan {
  readonly contractNumber: string;
  readonly type: 'cash' | 'mobile';
  readonly product: string;
  readonly goods?: string;
  readonly picture?: Goods;
  readonly amount: number;
  readonly instalment: number;
  readonly interest: number;
  /** How many instalments there are, and how many are paid. */
  readonly term: number;
  readonly paid: number;
  /** Days until the next instalment; below zero when it is overdue. For a finished loan, when it ended. */
  readonly dueIn: number;
  /** Signed, but not paid out yet. */
  isNew?: true;
}

export interface Purchase {
  readonly daysAgo: number;
  readonly amount: number;
  readonly title: string;
  readonly merchant: string;
  /** Paid back in parts. */
  plan?: { readonly term: number; readonly paid: number };
}

/** A credit card, a credit line or an account to pay later from. */
export interface CreditAccount {
  readonly kind: 'creditCard' | 'bnpl' | 'vastro' | 'payLater';
  readonly accountNumber: string;
  readonly limit: number;
  readonly interest: number;
  readonly dueIn: number;
  readonly block?: 'CUSTOMER' | 'COLLECTION' | 'BANK' | 'LOST';
  readonly isClosed?: true;
  readonly card?: { readonly lastDigits: string; readonly isVirtual?: true };
  /** The latest first. */
  readonly purchases: readonly Purchase[];
}
