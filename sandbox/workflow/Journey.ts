import type { Account } from '../identity/IdentityState.ts';
import type { Element } from './Element.ts';
import type { Field } from './Field.ts';
import type { Flow } from './Flow.ts';

/** What is wrong with an answer, in Vietnamese and English. */
export type Complaint = readonly [field: Field, vietnamese: string, english: string];

/** For `check`: the customer has to answer this first. */
export const needs =
  (field: Field, vietnamese: string, english: string) =>
  ({ get }: Flow): readonly Complaint[] =>
    get(field) ? [] : [[field, vietnamese, english]];

export const errorTypes = ['noOffers', 'validation', 'defaultValue'] as const;
type ErrorType = (typeof errorTypes)[number];

export interface Step {
  readonly id: string;
  /** What the app shows. Its fields are what the customer may answer: constants, for answers are kept by them. */
  readonly element: Element | ((flow: Flow) => Element);
  /** Kinds of messages that come with the step, such as "noOffers". */
  readonly errors?: (flow: Flow) => readonly ErrorType[];
  /** Whether the customer comes by here; everybody does where it is left out. */
  readonly isNeeded?: (flow: Flow) => boolean;
  /** What keeps the customer here (422). */
  readonly check?: (flow: Flow) => readonly Complaint[];
  /** For what happens elsewhere, such as a decision: until then, the same step comes again. */
  readonly isDone?: (flow: Flow) => boolean;
  /** The step to go to, where that is not the next one. */
  readonly next?: (flow: Flow) => Step | undefined;
  /** What the lender does once the customer comes here. */
  readonly onEnter?: (flow: Flow) => void;
  /** Who leaves and comes back sooner than this is asked to wait (429). */
  readonly secondsToWait?: number;
  /** The journey is over, and the app can start it anew. */
  readonly isEnd?: true;
}

export interface Journey {
  /** The app asks for it by this name: "loan-unified". */
  readonly name: string;
  /** In their order. */
  readonly steps: readonly Step[];
  /** What the customer tells here is known the next time. */
  readonly profile?: Step;
  /** Steps that only others lead to. */
  readonly asides: readonly Step[];
  /** With what the app left out when it started it. */
  readonly complete?: (initData: Flow['initData'], customer: Account) => Flow['initData'];
  /** Whether the customer can't start it (412), after what came of the last time. */
  readonly isClosed?: (flow: Flow, last: Flow | undefined) => boolean;
  /** Where the lender has put the customer meanwhile, wherever they were. */
  readonly interruption?: (flow: Flow) => Step | undefined;
  /** An aside for somebody who comes back after long, or for something else. */
  readonly detour?: (flow: Flow) => Step | undefined;
}
