import { Cubit, record } from 'sarvo_bloc';
import type { SalesNetworkFailure } from '../domain/codes/SalesNetworkFailure.ts';
import type { SalesNetworkRepository } from '../infrastructure/salesNetworkRepository.ts';

interface CodeCheckState {
  readonly code: string;
  readonly isChecking: boolean;
  /** Nobody has this code. */
  readonly isRefused: boolean;
  readonly isAccepted: boolean;
  /** Why nothing is known of the code. */
  readonly failure: SalesNetworkFailure | undefined;
}

const unchecked = { isChecking: false, isRefused: false, isAccepted: false, failure: undefined };

/** The code of somebody who advises the customer. */
export class CodeCheckCubit extends Cubit<CodeCheckState> {
  readonly #salesNetwork: Pick<SalesNetworkRepository, 'validateCode'>;

  constructor(salesNetwork: Pick<SalesNetworkRepository, 'validateCode'>, code: string) {
    super(record<CodeCheckState>('CodeCheckState', { code, ...unchecked }));
    this.#salesNetwork = salesNetwork;
  }

  /** What was said of the code before holds for no other. */
  change(text: string): void {
    const code = text.trim();
    if (code !== this.state.code) this.patch({ code, ...unchecked });
  }

  async check(): Promise<void> {
    const { code, isChecking } = this.state;
    if (isChecking) return;
    if (code === '') {
      // Nobody advises the customer any more.
      this.patch({ isAccepted: true });
      return;
    }
    this.patch({ ...unchecked, isChecking: true });
    const result = await this.#salesNetwork.validateCode(code);
    if (code !== this.state.code) return;
    const changes = result.match(
      (isValid) => ({ isAccepted: isValid, isRefused: !isValid }),
      (failure) => ({ failure }),
    );
    this.patch({ ...unchecked, ...changes });
  }
}
