import type { IIdentityRepository } from 'sarvo_auth';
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

  async find(refresh = false): Promise<string | undefined> {
    const [contract] = await this.#services.contracts.getContractInfo({ contractType: 'bnpl' }, refresh);
    return contract && accountNumberOf(contract);
  }

  /** After the customer has applied for one. Until then, the session may not know them as a customer. */
  async findNew(): Promise<string | undefined> {
    await this.#services.identity.refreshToken({ updateClaims: true });
    return this.find(true);
  }
}
