import type { Flow } from '../workflow/Flow.ts';
import type { Card } from './cards/Card.ts';
import type { Drawdown } from './contracts/lumars.ts';
import type { CardProblem } from './origination/identityCards.ts';
import type { BankAnalysis } from './payments/accountChecks.ts';
import type { AskedMandate } from './payments/mandates.ts';
import type { PaperMandate } from './payments/paperMandates.ts';
import type { MadePromise } from './payments/promises.ts';
import type { Repayment } from './payments/repayments.ts';

/** What several routes share. What only one needs of a customer is `perCustomer`. */
export interface SelfcareState {
  readonly repayments: Repayment[];
  /** To pay later than due. */
  readonly promises: MadePromise[];
  /** Each names a customer and a blog post. */
  readonly favourites: Set<string>;
  /** Each names a customer and a journey. */
  readonly feedbacks: Set<string>;
  /** Customers and devices whose data may be collected. */
  readonly consents: Set<string>;
  /** By customer and message. */
  readonly messages: Map<string, { isRead: boolean; isArchived: boolean }>;
  /** Letters that push messages have announced, the newest first. */
  readonly announced: { cuid: string; id: string; title: string; text: string; sentAt: number }[];
  /** Whom a shop expects, by shop and time. */
  readonly visits: Map<string, string>;
  /** By their identifier. */
  readonly selfies: Map<string, Uint8Array<ArrayBuffer>>;
  readonly cards: {
    next?: CardProblem | undefined;
    /** By identifier and side. */
    readonly pictures: Map<string, Uint8Array<ArrayBuffer>>;
  };
  /** Credit cards by account. */
  readonly plastics: Map<string, Card[]>;
  /** Changes of PIN that have begun, by their random numbers. */
  readonly pinChanges: Set<string>;
  /** What the card service answers to the next changes, in place of making them. */
  readonly cardCodes: number[];
  /** Points that were given for money, by card contract. */
  readonly redemptions: { readonly contractNumber: string; readonly points: number; readonly at: number }[];
  /** Money drawn from Lumar credit lines, the latest last. */
  readonly drawdowns: Drawdown[];
  /** Of direct debits, the latest last. */
  readonly mandates: AskedMandate[];
  /** By contract. */
  readonly paperMandates: Map<string, PaperMandate>;
  /** By application. */
  readonly analyses: Map<string, BankAnalysis>;
  /** Nobody takes video calls now. */
  isClosedForCalls: boolean;
  /** Those of the customer who is about to call. */
  cardsOnCall: readonly Card[];
  /** Of all customers, the latest last. */
  readonly flows: Set<Flow>;
}

export const createSelfcareState = (): SelfcareState => ({
  repayments: [],
  promises: [],
  favourites: new Set(),
  feedbacks: new Set(),
  consents: new Set(),
  messages: new Map(),
  announced: [],
  visits: new Map(),
  selfies: new Map(),
  cards: { pictures: new Map() },
  plastics: new Map(),
  pinChanges: new Set(),
  cardCodes: [],
  mandates: [],
  paperMandates: new Map(),
  analyses: new Map(),
  isClosedForCalls: false,
  cardsOnCall: [],
  redemptions: [],
  drawdowns: [],
  flows: new Set(),
});
