import { asText, type KubStorageProvider, keepIfPossible } from 'kub_storage';
import type { Logger } from 'sarvo_shared_core';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';

interface Services {
  /** An encrypted one, which outlives restarts and sign-outs. */
  readonly storage: Pick<KubStorageProvider, 'get' | 'insert'>;
  readonly logger: Logger;
}

const key = 'filledMandateForm';

/**
 * For which account the customer got a form: if any of it changes, they need another. Until it comes back signed, days may
 * pass.
 */
export class FilledForm {
  readonly #services: Services;
  readonly #content: string;

  constructor(services: Services, contractNumber: string, account: MandateAccount) {
    const { branch, accountNumber, holderName } = account;
    this.#services = services;
    this.#content = [contractNumber, branch.ifsc, accountNumber, holderName].join(' ');
  }

  async isThere(): Promise<boolean> {
    return (await this.#services.storage.get(key, asText)) === this.#content;
  }

  remember(): Promise<void> {
    const { storage, logger } = this.#services;
    return keepIfPossible(logger, () => storage.insert(key, this.#content));
  }
}
