import { asText, type KubStorageProvider, keepIfPossible } from 'kub_storage';
import type { Logger } from 'sarvo_shared_core';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';

interface Services {
  /** One that outlives restarts and sign-outs. */
  readonly storage: Pick<KubStorageProvider, 'get' | 'insert'>;
  readonly logger: Logger;
}

const key = 'filledMandateForm';

/**
 * For which account the customer got a form: another one needs another form. Until it comes back signed, days may
 * pass.
 */
export class FilledForm {
  readonly #services: Services;
  readonly #content: string;

  constructor(services: Services, contractNumber: string, { branch, accountNumber }: MandateAccount) {
    this.#services = services;
    this.#content = `${contractNumber} ${branch.ifsc} ${accountNumber.slice(-4)}`;
  }

  async isThere(): Promise<boolean> {
    return (await this.#services.storage.get(key, asText)) === this.#content;
  }

  remember(): Promise<void> {
    const { storage, logger } = this.#services;
    return keepIfPossible(logger, () => storage.insert(key, this.#content));
  }
}
