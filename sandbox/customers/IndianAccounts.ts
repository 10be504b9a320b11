import type { Goods } from '../selfcare/standIns/goodsPicture.ts';

/** Money that came from the credit line. */
export interface Drawing {
  daysAgo: number;
  readonly amount: number;
  readonly title: string;
  /** Asked for, and not booked yet. */
  readonly isPending?: true;
}

/** The revolving credit line of India. Amounts are in rupees, to the paisa. */
export interface LumarAccount {
  readonly accountNumber: string;
  readonly limit: number;
  /** Days until the last bill is due; below zero when it is overdue. */
  dueIn: number;
  /** An account without a status is in use. */
  readonly status?: 'signed' | 'finished';
  readonly isBlocked?: true;
  readonly isTerminated?: true;
  /** The latest first. */
  readonly drawings: readonly Drawing[];
}

/** What was bought by Pellor card. */
export interface EmiPurchase {
  daysAgo: number;
  readonly amount: number;
  readonly title: string;
  readonly picture?: Goods;
  /** Asked for by the shop, and not booked yet. */
  readonly isPending?: true;
  /** How many instalments there are, and how many are paid. */
  readonly plan?: { readonly term: number; readonly paid: number; readonly isCancelled?: true };
}

/** A Pellor card of India. Amounts are in rupees, to the paisa. */
export interface EmiAccount extends Omit<LumarAccount, 'drawings'> {
  /** The latest first. */
  readonly purchases: readonly EmiPurchase[];
}
