import type { CardSeed } from '../selfcare/cards/Card.ts';
import type { Goods } from '../selfcare/standIns/goodsPicture.ts';

/** What a customer added to a loan, in đồng a month. */
export interface AddedService {
  readonly vietnamese: string;
  readonly english: string;
  readonly price: number;
}

/** Every credit card's: years that it holds, a fee a year, interest in percent a month, and the day of its bills. */
export const cardTerms = { years: 5, annualFee: 199_000, interest: 2.9, billingDay: 5 } as const;

export const payoutWays = ['cash', 'bankAccount', 'cardAccount', 'momo'] as const;

interface BankAccount {
  readonly holder: string;
  readonly number: string;
  readonly bank: string;
}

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
  dueIn: number;
  /** How long ago it was signed, where that is not told by its instalments. */
  signedDaysAgo?: number;
  /** What the customer paid for the goods at once. */
  readonly downPayment?: number;
  readonly services?: readonly AddedService[];
  readonly paidOutBy?: (typeof payoutWays)[number];
  readonly bankAccount?: BankAccount;
  /** It is a credit card, and the amount its limit. Once signed, it is an account. */
  readonly card?: { readonly isDelivered: boolean; readonly securePackage?: number };
  /** Approved, but not signed yet. */
  isNew?: true;
  /** How the lender ended it before its time. */
  readonly end?: 'paidOff' | 'writtenOff' | 'sold';
  /** How many of its last instalments are free for whoever pays the others on time. */
  readonly free?: { readonly count: number; readonly isLost?: true };
}

/** How a purchase is paid in instalments. */
interface PurchasePlan {
  readonly term: number;
  readonly paid: number;
  /** When it began; with the purchase when left out. */
  readonly daysAgo?: number;
  /** What the customer still owes is due at once then, unless the shop took the goods back. */
  readonly end?: 'transferredBack' | 'pendingEarlyRepaid' | 'cancelled';
}

export interface Purchase {
  daysAgo: number;
  readonly amount: number;
  readonly title: string;
  readonly merchant: string;
  /** Of what was bought now to be paid later. */
  readonly status?: 'adjusted' | 'cancelled';
  plan?: PurchasePlan;
}

type CardBlock = 'CUSTOMER' | 'BANK' | 'LOST';
type VastroBlock = 'ACTIVATION_CONTROL' | 'SUSPECTED_CUSTOMER_FRAUD' | 'LOST_PHONE';

/** A credit card, a credit line or an account to pay later from. */
export interface CreditAccount {
  readonly kind: 'creditCard' | 'bnpl' | 'vastro' | 'payLater';
  readonly accountNumber: string;
  readonly limit: number;
  readonly interest: number;
  dueIn: number;
  /** About a year and a half, unless it is told. */
  signedDaysAgo?: number;
  readonly block?: 'COLLECTION' | CardBlock | VastroBlock;
  /** How it ends. An account without one is in use. */
  readonly end?: 'closing' | 'paidOff' | 'closed';
  /** What was paid before today. More than was spent gives room beyond the limit. */
  readonly paid?: number;
  readonly card?: CardSeed;
  readonly otherCards?: readonly CardSeed[];
  /** The latest first. */
  purchases: readonly Purchase[];
}
