import { ok, type Result } from 'neverthrow';
import { isUnanswered, type Unanswered } from 'sarvo_http';
import type { Begun, BegunStore } from 'sarvo_shared';

/** In milliseconds: the longest call, and as long as the lender is asked after it. Where the app was closed, it ends so too. */
const patience = 90_000;

/** Likewise: what the lender has taken and not completed by then has failed, and the news of it got lost. */
const longestCompletion = 60 * 60_000;

/**
 * Until the lender has noticed, he has only taken it. Of what `isLost`, the customer has read that nobody knows, and
 * may sign anew.
 */
export function isGiven({ end, at, isLost }: Begun): boolean {
  const age = Date.now() - at;
  return end === 'pending' ? age <= longestCompletion : !end && !isLost && age <= patience;
}

const isUndecided = ({ end }: Begun) => end === undefined || end === 'pending';

interface Signature {
  readonly applicationCode: string;
  /** By which the back-end knows where the customer signs. */
  readonly flow?: string | undefined;
  /** Whether the lender will be able to say that he has gone on from there. */
  readonly isStepSeen: () => boolean;
  /** In the customer's words. */
  readonly name: string;
}

interface Services {
  readonly store: BegunStore;
  /** The customer is told how it ended once the returned function is called, unless the screen tells them. */
  readonly tell: (begun: Begun) => () => void;
  /** Whether the customer is where they read what came of their code. */
  readonly isThere: () => boolean;
  /** They are shown now that nobody knows whether they have signed. */
  readonly followReading: (begun: Begun) => void;
}

/** The signature of one contract: given once, in whichever tab, though the lender may take a while to notice. */
export class GivenSignature {
  readonly #services: Services;
  readonly #signature: Signature;

  constructor(services: Services, signature: Signature) {
    this.#services = services;
    this.#signature = signature;
  }

  /** Nothing unless the customer has signed, as far as anybody knows, and the lender has yet to notice. */
  find(): Promise<Begun | undefined> {
    return this.#services.store.find((it) => this.#isThis(it) && isGiven(it));
  }

  /**
   * Runs the call by which the customer signs, unless they have. An earlier one that got no answer may have arrived:
   * then the lender, who is asked before, `isSigned`.
   */
  async give<T, F extends object>(
    call: () => Promise<Result<T, F | Unanswered>>,
    isSigned: () => Promise<boolean>,
  ): Promise<Result<T | undefined, F | Unanswered>> {
    const { store, tell, isThere, followReading } = this.#services;
    const { applicationCode, name, flow, isStepSeen } = this.#signature;
    const replaced: Begun[] = [];
    const begun = await store.begin({
      kind: 'signature',
      subject: applicationCode,
      name,
      details: { ...(flow && { flow }), isStepSeen: isStepSeen() },
      mayRepeat: true,
      shownAt: 0,
      mayGoOn: async (earlier) => {
        if (isGiven(earlier) || (isUndecided(earlier) && (await isSigned()))) return false;
        if (isUndecided(earlier)) replaced.push(earlier);
        return true;
      },
    });
    if (!begun) return ok(undefined);
    // What comes of this one is all that there is to tell.
    for (const earlier of replaced) await store.forget(earlier);
    const stopWaiting = tell(begun);
    const answer = await call();
    const isLost = answer.isErr() && isUnanswered(answer.error);
    if (answer.isOk()) await store.end(begun, 'pending');
    else if (isLost) await store.lose(begun);
    else if (isThere()) await store.forget(begun);
    else await store.end(begun, 'notDone');
    if (isLost && isThere()) followReading(begun);
    stopWaiting();
    return answer;
  }

  /** The lender never got it, or nothing came of it, and the customer knows. */
  async forget(): Promise<void> {
    const { store } = this.#services;
    const lost = await store.find((it) => this.#isThis(it) && isUndecided(it));
    if (lost) await store.forget(lost);
  }

  /** The lender has completed it, or could not: from now on, he says so himself. */
  async end(end: 'done' | 'notDone'): Promise<Begun | undefined> {
    const { store } = this.#services;
    const begun = await store.find((it) => this.#isThis(it) && isUndecided(it));
    if (begun) await store.end(begun, end);
    return begun;
  }

  #isThis({ kind, subject }: Begun): boolean {
    return kind === 'signature' && subject === this.#signature.applicationCode;
  }
}
