import type { Observable, Subscription } from 'rxjs';
import { type CaseOf, type Handlers, ScheduledBloc, union } from 'sarvo_bloc';

export const ContractWaitEvent = union('ContractWaitEvent', {
  init: () => ({}),
  loadDetail: () => ({}),
});
export type ContractWaitEvent = CaseOf<typeof ContractWaitEvent>;

export type ContractWaitState = 'waiting' | 'ready' | 'failed';

interface AwaitedContract {
  /** Whether the back-end can tell of the contract. Throws where it can't be asked. */
  readonly isReady: () => Promise<boolean>;
  /** The customer's contracts are asked for anew: this one may be there now. */
  readonly refreshed: Observable<void>;
}

const maxChecks = 6;
const delay = 20_000;

/** Waits until the back-end knows a contract that was only just signed. */
export class ContractWaitBloc extends ScheduledBloc<ContractWaitEvent, ContractWaitState> {
  readonly #awaited: AwaitedContract;
  readonly #refreshes: Subscription;
  #checks = 0;

  constructor(awaited: AwaitedContract) {
    super('waiting');
    this.#awaited = awaited;
    this.#refreshes = awaited.refreshed.subscribe(() => this.add(ContractWaitEvent.loadDetail()));
  }

  protected readonly handlers: Handlers<ContractWaitEvent> = {
    init: () => {
      this.#checks = 0;
      this.emit('waiting');
      return this.#check();
    },
    loadDetail: () => this.#check(),
  };

  override close(): void {
    this.#refreshes.unsubscribe();
    super.close();
  }

  async #check(): Promise<void> {
    // Nothing takes the contract away from a customer who sees it.
    if (this.state === 'ready') return;
    this.#checks += 1;
    const isReady = await this.#awaited.isReady().catch(() => undefined);
    this.cancelAllTimers();
    if (isReady) this.emit('ready');
    else if (isReady === undefined || this.#checks >= maxChecks) this.emit('failed');
    else this.addScheduled(ContractWaitEvent.loadDetail(), delay);
  }
}
