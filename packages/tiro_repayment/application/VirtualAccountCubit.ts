import type { Decimal } from 'decimal.js';
import { Cubit } from 'sarvo_bloc';
import type { IRepaymentRepository } from '../domain/IRepaymentRepository.ts';
import { isAvailable, type RepaymentContractVirtualAccount } from '../domain/VirtualAccount.ts';

/** Asks for the account that the customer can send money to. Its state tells whether it is asking. */
export class VirtualAccountCubit extends Cubit<boolean> {
  readonly #repository: Pick<IRepaymentRepository, 'getVirtualAccount'>;

  constructor(repository: Pick<IRepaymentRepository, 'getVirtualAccount'>) {
    super(false);
    this.#repository = repository;
  }

  /** Tells `use` what came of it: nothing where no transfer is possible now. A second tap, or leaving, is silent. */
  async find(
    contractNumber: string,
    amount: Decimal,
    use: (account: RepaymentContractVirtualAccount | undefined) => void,
  ): Promise<void> {
    if (this.state) return;
    this.emit(true);
    const account = await this.#repository.getVirtualAccount(contractNumber, amount);
    this.emit(false);
    if (!this.isClosed) use(account.isOk() && isAvailable(account.value) ? account.value : undefined);
  }
}
