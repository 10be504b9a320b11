/*
 * Finds out whether a new contract is known yet by asking for its card overview and looking at the
 * status alone. The checks table maps a contract type to the request that fits it, and
 * isContractReady runs that request.
 */
import type { RawReply } from 'sarvo_api';
import type { CreditCardApi } from 'selfcareapi/creditCard';
import type { LoansApi } from 'selfcareapi/loans';
import type { ContractType } from 'tiro_domain';

interface Apis {
  readonly loans: Pick<LoansApi, 'v2LoansContractNumberCardOverviewDetailGet'>;
  readonly creditCards: Pick<CreditCardApi, 'v2CreditCardAccountNumberCardOverviewDetailGet'>;
}

type Check = (apis: Apis, contractNumber: string) => Promise<RawReply<unknown>>;

const loan: Check = ({ loans }, contractNumber) =>
  loans.v2LoansContractNumberCardOverviewDetailGet({ contractNumber });

const checks: Partial<Record<ContractType, Check>> = {
  mobile: loan,
  cash: loan,
  // The number passed to isContractReady serves as the account number here.
  creditCard: ({ creditCards }, accountNumber) =>
    creditCards.v2CreditCardAccountNumberCardOverviewDetailGet({ accountNumber }),
};

/** Whether the back-end can tell of a contract that was only just signed. Throws where it can't be asked. */
export class ContractReadiness {
  readonly #apis: Apis;

  constructor(apis: Apis) {
    this.#apis = apis;
  }

  async isContractReady(contractNumber: string, type: ContractType): Promise<boolean> {
    // A type without a check sends no request and gives undefined, which ends as false. A rejected
    // request is not caught and reaches the caller.
    const reply = await checks[type]?.(this.#apis, contractNumber);
    return reply?.status === 200;
  }
}
