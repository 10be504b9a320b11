import { err, ok, type Result } from 'neverthrow';
import { isUnanswered, type Unanswered } from 'sarvo_http';
import type { Begun, BegunStore } from 'sarvo_shared';

/** A signature whose fate nobody knew, and that the lender has not noticed by then, was none. */
const patience = 5 * 60_000;

/** Until the lender has noticed, he has only taken it. */
const isGiven = ({ end, at }: Begun) =>
  end === 'pending' || (end === undefined && Date.now() <= at + patience);

interface Signature {
  readonly applicationCode: string;
  /** By which the back-end knows where the customer signs. */
  readonly flow?: string | undefined;
  /** In the customer's words. */
  readonly name: string;
}

interface Services {
  readonly store: BegunStore;
  /** The customer is told how it ended once the returned function is called, unless the screen tells them. */
  readonly tell: (begun: Begun) => () => void;
  /** Whether the customer is where they read that their code was refused. */
  readonly isThere: () => boolean;
}

/** The signature of one contract: given once, in whichever tab, though the lender may take a while to notice. */
export class GivenSignature {
  readonly #services: Services;
  readonly #signature: Signature;
  readonly #operation: string;

  constructor(services: Services, signature: Signature) {
    this.#services = services;
    this.#signature = signature;
    this.#operation = `signature ${signature.applicationCode}`;
  }

  /** Nothing unless the customer has signed, as far as anybody knows, and the lender has yet to notice. */
  find(): Promise<Begun | undefined> {
    return this.#services.store.find((it) => it.operation === this.#operation && isGiven(it));
  }

  /** Runs the call by which the customer signs, unless they have. One that got no answer may have arrived. */
  async give<T, F extends object>(
    call: () => Promise<Result<T, F | Unanswered>>,
  ): Promise<Result<T | undefined, F>> {
    const { store, tell, isThere } = this.#services;
    const { name, flow } = this.#signature;
    const begun = await store.begin({
      operation: this.#operation,
      name,
      details: { ...(flow && { flow }) },
      mayRepeat: true,
      shownAt: 0,
      mayGoOn: async (earlier) => !isGiven(earlier),
    });
    if (!begun) return ok(undefined);
    const stopWaiting = tell(begun);
    const answer = await call();
    const isLost = answer.isErr() && isUnanswered(answer.error);
    if (answer.isOk()) await store.end(begun, 'pending');
    else if (isLost) await store.learn(begun, { isLost });
    else if (isThere()) await store.forget(begun);
    else await store.end(begun, 'notDone');
    stopWaiting();
    return answer.isErr() && !isUnanswered(answer.error) ? err(answer.error) : ok(answer.unwrapOr(undefined));
  }

  /** The lender never got it, and the customer knows. */
  async forget(): Promise<void> {
    const { store } = this.#services;
    const lost = await store.find(({ operation, end }) => operation === this.#operation && end === undefined);
    if (lost) await store.forget(lost);
  }

  /** The lender has noticed: from now on, he says so himself. Gives what the customer reads next. */
  async end(): Promise<Begun | undefined> {
    const begun = await this.find();
    if (begun) await this.#services.store.end(begun, 'done');
    return begun;
  }
}
