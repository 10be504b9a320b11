import type { CreditAccount } from '../../customers/Contract.ts';
import type { World } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';

export const limitTypes = {
  POS_PURCHASE: { usual: 50_000_000, highest: 200_000_000 },
  CNP_PURCHASE: { usual: 30_000_000, highest: 100_000_000 },
  ATM_DRAW_CR: { usual: 10_000_000, highest: 30_000_000 },
  POS_NUMBER_USAGE: { usual: 20, highest: 50 },
  CNP_NUMBER_USAGE: { usual: 20, highest: 50 },
  ATM_NUMBER_USAGE: { usual: 5, highest: 20 },
  AGGREGATE: { usual: 60_000_000, highest: 200_000_000 },
} as const;

interface Limit {
  readonly type: string;
  readonly value: number;
  /** "2027-01-31" */
  readonly validFrom: string;
  readonly validTo: string;
}

/** Where a plastic card is on its way to the customer, by the courier's codes. */
export type DeliveryStatus = '70' | '91' | '100' | '161' | '170';

/** A card as the card service knows it. */
export interface Card {
  /** The card's number in all calls. */
  readonly pcid: string;
  /** All sixteen digits. */
  readonly number: string;
  readonly cvv: string;
  readonly typeId: string;
  readonly isVirtual: boolean;
  /** "08/29" */
  readonly validTo: string;
  status: 'ACTIVE' | 'INACTIVE' | 'RENEWED' | 'CANCELLED' | 'BLOCKED';
  blocks: string[];
  /** Whether it pays on the internet; empty where nobody knows. */
  ecommerce: 'ON' | 'OFF' | 'ALERT_ON' | 'ALERT_OFF' | '';
  /** A new one with the same number is on its way or there. */
  isRenewed: boolean;
  /** The card that takes its place once it is activated. */
  successor?: string;
  /** Somebody has guessed its digits too often. */
  isLocked: boolean;
  /** The customer has been seen in a video call. */
  isFullyKnown: boolean;
  delivery: DeliveryStatus | undefined;
  pin?: string;
  /** Those that the customer has set, the latest last. */
  readonly limits: Limit[];
}

/** What differs from an ordinary card that is in use. */
export type CardSeed = { readonly lastDigits: string; readonly isVirtual?: boolean } & Partial<
  Pick<
    Card,
    'typeId' | 'status' | 'blocks' | 'ecommerce' | 'isRenewed' | 'isLocked' | 'isFullyKnown' | 'delivery'
  >
>;

export const createCard = (pcid: string, { lastDigits, ...seed }: CardSeed): Card => ({
  pcid,
  number: `520000${pcid.slice(-6)}${lastDigits}`,
  cvv: String(100 + (Number(pcid) % 900)),
  typeId: 'N2',
  isVirtual: false,
  validTo: '08/29',
  status: 'ACTIVE',
  blocks: [],
  ecommerce: 'ON',
  isRenewed: false,
  isLocked: false,
  isFullyKnown: true,
  delivery: undefined,
  limits: [],
  ...seed,
});

/** The cards of an account, the main one first. */
export function cardsOf({ selfcare: { plastics } }: World, account: CreditAccount): Card[] {
  const known = plastics.get(account.accountNumber);
  if (known) return known;
  const { accountNumber, block, end, card, otherCards = [] } = account;
  const first = card && {
    ...card,
    ...(block && { status: 'BLOCKED' as const, blocks: [block] }),
    ...(end && end !== 'paidOff' && { status: 'CANCELLED' as const }),
  };
  const seeds = first ? [first, ...otherCards] : [];
  const cards = seeds.map((seed, index) => createCard(String(Number(accountNumber.slice(-8)) + index), seed));
  plastics.set(accountNumber, cards);
  return cards;
}

/** The one that the account's page speaks of. */
export function cardInUse(world: World, account: CreditAccount): Card | undefined {
  const cards = cardsOf(world, account);
  return cards.find(({ status }) => status !== 'CANCELLED') ?? cards[0];
}

export const allCards = (caller: Caller): readonly Card[] =>
  (customer(caller).accounts ?? []).flatMap((it) => cardsOf(caller.world, it));

/** Finds a card by its own number alone, as long as it is the caller's. */
export const findCard = (caller: Caller, pcid: string | number): Card | undefined =>
  allCards(caller).find((it) => it.pcid === String(pcid));
