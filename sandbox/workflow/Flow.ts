import { randomUUID } from 'node:crypto';
import { judgeCode, provesRecipient, requestCode } from '../codes/oneTimeCodes.ts';
import type { Account } from '../identity/IdentityState.ts';
import { now, type World } from '../World.ts';
import { type Element, fieldsIn } from './Element.ts';
import type { Answer, Field } from './Field.ts';
import type { Journey, Step } from './Journey.ts';

type InitData = Readonly<Record<string, string>>;

/** One customer's way through a journey. */
export class Flow {
  readonly id = randomUUID();
  readonly journey: Journey;
  readonly customer: Account;
  /** What the app started it with. */
  readonly initData: InitData;
  /** What the app asked for when it last came back. */
  wanted: InitData;
  /** The app's. */
  language = 'vi-VN';
  /** Where the app reaches this server, for the addresses of pictures. */
  origin = '';
  /** The form's elements as the app knows them. */
  shown: ReadonlySet<string> = new Set();
  readonly #world: World;
  readonly #answers = new Map<Field, Answer | null>();
  readonly #visited: Step[];
  #step: Step;
  #phase = randomUUID();
  #enteredAt: number;

  /** It begins with the journey's first step, or with the one at which a test customer stands. */
  constructor(world: World, journey: Journey, customer: Account, initData: InitData, step?: string) {
    this.#world = world;
    this.journey = journey;
    this.customer = customer;
    this.initData = initData;
    this.wanted = initData;
    this.#enteredAt = now(world);
    this.#step = step === undefined ? this.#firstOf(journey.steps) : this.#named(step);
    this.#visited = journey.steps
      .slice(0, Math.max(journey.steps.indexOf(this.#step), 0))
      .filter(({ isNeeded }) => isNeeded?.(this) ?? true);
  }

  get step(): Step {
    return this.#step;
  }

  /** Changes with each step, so that the app can't answer one that the workflow has left. */
  get phase(): string {
    return this.#phase;
  }

  /** By the server's clock, which tests move. */
  get secondsInStep(): number {
    return (now(this.#world) - this.#enteredAt) / 1000;
  }

  /** What the customer answered, or what the field held at first. */
  readonly get = <T extends Answer>(field: Field<T>): T | null => {
    const answer = this.#answers.get(field);
    return answer === undefined ? field.initial : (answer as T | null);
  };

  set<T extends Answer>(field: Field<T>, answer: T | null): void {
    this.#answers.set(field, answer);
  }

  /** What the customer answered there the last time. */
  recall(last: Flow, element: Element): void {
    for (const field of fieldsIn(element).values()) this.set(field, last.get(field));
  }

  /** Whether the customer has typed the code that was sent to their phone, and got this token for it. */
  readonly isProvenBy = (token: string | null): boolean =>
    provesRecipient(this.#world, token, this.customer.phoneNumber);

  readonly sendCode = (otpType: string): void => requestCode(this.#world, this.customer.phoneNumber, otpType);

  readonly judgeCode = (code: string) => judgeCode(this.#world, this.customer.phoneNumber, code);

  /** A text in the app's language. */
  readonly say = (vietnamese: string, english: string): string =>
    this.language.startsWith('en') ? english : vietnamese;

  /** Where the customer came from. */
  get previous(): Step | undefined {
    return this.#visited.at(-1);
  }

  /** The step that comes after this one. */
  get following(): Step {
    const { steps } = this.journey;
    return this.#step.next?.(this) ?? this.#firstOf(steps.slice(steps.indexOf(this.#step) + 1));
  }

  moveTo(next: Step): void {
    if (next === this.previous) {
      this.goBack();
      return;
    }
    // A step can begin anew.
    if (next !== this.#step) this.#visited.push(this.#step);
    this.#stand(next);
    next.onEnter?.(this);
  }

  /** On the first step, the customer stays there. */
  goBack(): void {
    this.#stand(this.#visited.pop() ?? this.#step);
  }

  #stand(step: Step): void {
    this.#step = step;
    this.#phase = randomUUID();
    this.#enteredAt = now(this.#world);
  }

  #firstOf(steps: readonly Step[]): Step {
    const step = steps.find(({ isNeeded }) => isNeeded?.(this) ?? true);
    if (!step) throw new Error(`${this.journey.name} has no last step that everybody comes to`);
    return step;
  }

  #named(id: string): Step {
    const { steps, asides } = this.journey;
    const step = [...steps, ...asides].find((it) => it.id === id);
    if (!step) throw new Error(`${this.journey.name} has no step ${id}`);
    return step;
  }
}
