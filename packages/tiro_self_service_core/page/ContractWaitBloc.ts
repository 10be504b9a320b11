import type { Observable } from 'rxjs';
import { Cubit, Poll } from 'sarvo_bloc';

type ContractWaitState = 'waiting' | 'ready' | 'failed';

interface AwaitedContract {
  /** Whether the back-end can tell of the contract. Throws where it can't be asked. */
  readonly isReady: () => Promise<boolean>;
  /** The customer's contracts are asked for anew: this one may be there now. */
  readonly refreshed: Observable<void>;
}

const maxChecks = 6;
const delay = 20_000;

/** Waits until the back-end knows a contract that was only just signed. */
export class ContractWaitBloc extends Cubit<ContractWaitState> {
  readonly #poll: Poll<boolean | undefined>;

  constructor({ isReady, refreshed }: AwaitedContract) {
    super('waiting');
    this.#poll = new Poll(
      this,
      () => isReady().catch(() => undefined),
      (answer, attempt) => {
        if (answer === false && attempt < maxChecks) return delay;
        this.emit(answer ? 'ready' : 'failed');
        return undefined;
      },
    );
    const refreshes = refreshed.subscribe(() => {
      // Nothing takes the contract away from a customer who sees it.
      if (this.state !== 'ready') void this.#poll.ask();
    });
    this.transitions.subscribe({ complete: () => refreshes.unsubscribe() });
    void this.#poll.start();
  }

  retry(): void {
    this.emit('waiting');
    void this.#poll.start();
  }
}
