import type { CardSeed } from '../selfcare/cards/Card.ts';
import type { Goods } from '../selfcare/standIns/goodsPicture.ts';

/** What a customer added to a loan, in đồng a month. */
export interface AddedService {
  readonly vietnamese: string;
  readonly english: string;
  readonly price: number;
}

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
  readonly dueIn: number;
  /** What the customer paid for the goods at once. */
  readonly downPayment?: number;
  readonly services?: readonly AddedService[];
  readonly paidOutBy?: (typeof payoutWays)[number];
  readonly bankAccount?: BankAccount;
  /** It is a credit card, and the amount its limit. Once signed, it is an account. */
  readonly card?: { readonly isDelivered: boolean; readonly securePackage?: number };
  /** Approved, but not signed yet. */
  isNew?: true;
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
  readonly daysAgo: number;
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
  readonly dueIn: number;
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
