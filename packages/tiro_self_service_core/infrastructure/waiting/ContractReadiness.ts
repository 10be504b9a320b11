import type { RawReply } from 'sarvo_api';
import type { ServiceLocator } from 'sarvo_core';
import { CreditCardApi } from 'selfcareapi/creditCard';
import { LoansApi } from 'selfcareapi/loans';
import type { ContractType } from 'tiro_domain';

type Check = (locator: ServiceLocator, contractNumber: string) => Promise<RawReply<unknown>>;

const loan: Check = (locator, contractNumber) =>
  locator.get(LoansApi).v2LoansContractNumberCardOverviewDetailGet({ contractNumber });

const checks: Partial<Record<ContractType, Check>> = {
  mobile: loan,
  cash: loan,
  creditCard: (locator, accountNumber) =>
    locator.get(CreditCardApi).v2CreditCardAccountNumberCardOverviewDetailGet({ accountNumber }),
};

/** Whether the back-end can tell of a contract that was only just signed. Throws where it can't be asked. */
export class ContractReadiness {
  readonly #locator: ServiceLocator;

  constructor(locator: ServiceLocator) {
    this.#locator = locator;
  }

  async isContractReady(contractNumber: string, type: ContractType): Promise<boolean> {
    const reply = await checks[type]?.(this.#locator, contractNumber);
    return reply?.status === 200;
  }
}
