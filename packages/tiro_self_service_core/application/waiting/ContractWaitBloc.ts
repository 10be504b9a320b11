/*
 * Polls for a newly signed contract and reports waiting, ready or failed. The init event starts a
 * round of checks, and each check that finds nothing schedules a loadDetail event for the next,
 * until the contract is there, a call fails or the round is used up.
 */
import { type CaseOf, type Handlers, ScheduledBloc, union } from 'sarvo_bloc';
import type { ContractType } from 'tiro_domain';

export const ContractWaitEvent = union('ContractWaitEvent', {
  init: () => ({}),
  loadDetail: () => ({}),
});
export type ContractWaitEvent = CaseOf<typeof ContractWaitEvent>;

export type ContractWaitState = 'waiting' | 'ready' | 'failed';

interface AwaitedContract {
  readonly contracts: { isContractReady(contractNumber: string, type: ContractType): Promise<boolean> };
  readonly contractNumber: string;
  readonly type: ContractType;
}

const maxChecks = 6;
const delay = 20_000;

/** Waits until the back-end knows a contract that was only just signed. */
export class ContractWaitBloc extends ScheduledBloc<ContractWaitEvent, ContractWaitState> {
  readonly #awaited: AwaitedContract;
  #checks = 0;

  constructor(awaited: AwaitedContract) {
    super('waiting');
    this.#awaited = awaited;
  }

  protected readonly handlers: Handlers<ContractWaitEvent> = {
    init: () => {
      // Init also serves as the customer's retry, so the count and the state both start afresh.
      this.#checks = 0;
      this.emit('waiting');
      return this.#check();
    },
    loadDetail: () => this.#check(),
  };

  async #check(): Promise<void> {
    this.#checks += 1;
    const { contracts, contractNumber, type } = this.#awaited;
    // A rejected call becomes undefined, which ends the round at once, while false leads to
    // another check until the sixth.
    const isReady = await contracts.isContractReady(contractNumber, type).catch(() => undefined);
    if (isReady) this.emit('ready');
    else if (isReady === undefined || this.#checks >= maxChecks) this.emit('failed');
    else this.addScheduled(ContractWaitEvent.loadDetail(), delay);
  }
}
