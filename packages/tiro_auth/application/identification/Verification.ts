import { Cubit, Poll } from 'sarvo_bloc';

/** Either the outcome, or in how many seconds there may be one. */
type VerificationAnswer<T> = { readonly outcome: T } | { readonly askAgainAfter: number };

const shortestWait = 1;

/** Waits for the outcome, which is its state once it is there. */
export class Verification<T> extends Cubit<T | undefined> {
  constructor(firstAfter: number, ask: (attempt: number) => Promise<VerificationAnswer<T>>) {
    super(undefined);
    const poll = new Poll(this, ask, (answer) => {
      if ('askAgainAfter' in answer) return Math.max(shortestWait, answer.askAgainAfter) * 1000;
      this.emit(answer.outcome);
      return undefined;
    });
    void poll.start(firstAfter * 1000);
  }
}
