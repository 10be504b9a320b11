import { asBoolean, type KubStorageProvider } from 'kub_storage';
import { token } from 'sarvo_core';

const isNewWorkflow = 'isNewWorkflow';

/** Remembers which of the two workflows signs the contract. */
export class LoanSignatureStorage {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  setIsNewWorkflow(isNew: boolean): Promise<void> {
    return this.#storage.insert(isNewWorkflow, isNew);
  }

  /** True for the one of `ISignatureWorkflowV3Repository`, which needs an application code. */
  async isNewWorkflow(): Promise<boolean> {
    return (await this.#storage.get(isNewWorkflow, asBoolean)) ?? false;
  }
}
export const LoanSignatureStorageToken = token<LoanSignatureStorage>('LoanSignatureStorage');
