import type { Result } from 'neverthrow';
import type { IIdentityRepository } from 'sarvo_auth';
import type { Failure } from 'sarvo_shared_core';
import { accountNumberOf, type IContractRepository } from 'tiro_domain';

interface PayLaterServices {
  readonly contracts: IContractRepository;
  readonly identity: Pick<IIdentityRepository, 'refreshToken'>;
}

/** Finds the number of the account that pays for purchases, if the customer has one. */
export class PayLaterAccount {
  readonly #services: PayLaterServices;

  constructor(services: PayLaterServices) {
    this.#services = services;
  }

  async find(refresh = false): Promise<Result<string | undefined, Failure<'unexpected'>>> {
    const found = await this.#services.contracts.getContractInfo({ contractType: 'bnpl' }, refresh);
    return found.map(([contract]) => contract && accountNumberOf(contract));
  }

  /** After the customer has applied for one. Until then, the session may not know them as a customer. */
  async findNew(): ReturnType<PayLaterAccount['find']> {
    await this.#services.identity.refreshToken({ updateClaims: true });
    return this.find(true);
  }
}
