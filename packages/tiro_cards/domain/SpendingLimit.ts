import type { Temporal } from 'temporal-polyfill';

/** What can be limited for each day: money or how often, in shops, on the internet, at cash machines, or all together. */
const limitTypes = [
  'POS_PURCHASE',
  'CNP_PURCHASE',
  'ATM_DRAW_CR',
  'POS_NUMBER_USAGE',
  'CNP_NUMBER_USAGE',
  'ATM_NUMBER_USAGE',
  'AGGREGATE',
] as const;
export type LimitType = (typeof limitTypes)[number];

export const isLimitType = (word: string | undefined): word is LimitType =>
  limitTypes.some((type) => type === word);

/** Those that customers can set. */
export type SettableLimit = Extract<
  LimitType,
  'POS_PURCHASE' | 'CNP_PURCHASE' | 'ATM_DRAW_CR' | 'ATM_NUMBER_USAGE'
>;

/** How much a card can be used in a day. */
export interface SpendingLimit<T = LimitType> {
  readonly type: T;
  /** Today's. */
  readonly value: number;
  /** What holds where the customer has set nothing. */
  readonly usual: number;
  readonly highest: number;
  /** The customer has set it for some days. */
  readonly isTemporary: boolean;
  /** Its last day. */
  readonly endsOn: Temporal.PlainDate | undefined;
}

/** Of each type that the card has. */
export type SpendingLimits = { readonly [T in LimitType]?: SpendingLimit<T> };

/** A limit that the customer sets. */
export interface NewLimit {
  readonly type: SettableLimit;
  readonly value: number;
  readonly startsOn: Temporal.PlainDate;
  readonly endsOn: Temporal.PlainDate;
}

/** The same as the back-end has noted it. */
export type SetLimit = Pick<NewLimit, 'type' | 'value'> & Partial<NewLimit>;

/** A limit that was set for some days already can be changed from tomorrow on. */
export function startOfNew({ isTemporary }: SpendingLimit, today: Temporal.PlainDate): Temporal.PlainDate {
  return today.add({ days: isTemporary ? 1 : 0 });
}

/** Also where today's is as high: it ends, and would be renewed for ever without a word. */
export const isRaised = ({ value, usual }: SpendingLimit, wished: number): boolean =>
  wished > Math.min(value, usual);

/** Customers set limits for a month. */
export const latestEnd = (start: Temporal.PlainDate): Temporal.PlainDate => start.add({ days: 30 });
