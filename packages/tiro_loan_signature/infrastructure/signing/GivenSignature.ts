import { err, ok, type Result } from 'neverthrow';
import { isUnanswered, type Unanswered } from 'sarvo_http';
import type { Begun, BegunStore } from 'sarvo_shared';

/** A signature whose fate nobody knew, and that the lender has not noticed by then, was none. */
const patience = 5 * 60_000;

const isLost = ({ at, details }: Begun) => !details.isTaken && Date.now() > at + patience;

/** The signature of one contract: given once, in whichever tab, though the lender may take a while to notice. */
export class GivenSignature {
  readonly #store: BegunStore;
  readonly #operation: string;

  constructor(store: BegunStore, applicationCode: string) {
    this.#store = store;
    this.#operation = `signature ${applicationCode}`;
  }

  /** Whether the customer has signed, as far as anybody knows. */
  async isGiven(): Promise<boolean> {
    return (await this.#find()) !== undefined;
  }

  /** Runs the call by which the customer signs, unless they have. One that got no answer may have arrived. */
  async give<T, F extends object>(
    call: () => Promise<Result<T, F | Unanswered>>,
  ): Promise<Result<T | undefined, F>> {
    const begun = await this.#store.begin({
      operation: this.#operation,
      shownAt: 0,
      mayGoOn: async (earlier) => isLost(earlier),
    });
    if (!begun) return ok(undefined);
    const answer = await call();
    if (answer.isOk()) {
      await this.#store.learn(begun, { isTaken: true });
      return ok(answer.value);
    }
    if (isUnanswered(answer.error)) return ok(undefined);
    await this.#store.end(begun, 'notDone');
    return err(answer.error);
  }

  /** The lender has noticed: from now on, he says so himself. */
  async forget(): Promise<void> {
    const begun = await this.#find();
    if (begun) await this.#store.end(begun, 'notDone');
  }

  #find(): Promise<Begun | undefined> {
    return this.#store.find((it) => it.operation === this.#operation && !isLost(it));
  }
}
