/*
 * Asks the back-end about contracts, transfer accounts and promises to pay, and hands back results
 * in the app's own types where a mapper exists. Reads go through `#attempt`, while submitting a
 * promise goes through `attemptCallOnce`. The only state is the API clients and the logger, so
 * calls don't depend on each other.
 */
import type { Decimal } from 'decimal.js';
import { token } from 'sarvo_core';
import { type Logger, toIsoText } from 'sarvo_shared_core';
import type { VnRepaymentPtpApi } from 'selfcareapi/promiseToPay';
import type { RepaymentApi } from 'selfcareapi/repayment';
import type { PromiseToPay } from '../domain/promise/PromiseToPay.ts';
import { attemptCall, attemptCallOnce } from './attemptCall.ts';
import { toContracts, toPtpContract, toPtpEvaluation } from './mapping.ts';

interface RepaymentApis {
  readonly contracts: RepaymentApi;
  readonly promises: VnRepaymentPtpApi;
  readonly logger: Logger;
}

export class RepaymentRepository {
  readonly #apis: RepaymentApis;

  constructor(apis: RepaymentApis) {
    this.#apis = apis;
  }

  /** What the customer can pay for; what is due first comes first. */
  getContracts() {
    // Mapping happens inside the attempted call, so an error thrown by a mapper takes the same
    // path as a failed request.
    return this.#attempt(async () => toContracts(await this.#apis.contracts.getRepaymentContracts({})));
  }

  /** The bank account that money for this contract can be sent to. */
  getVirtualAccount(contractNumber: string, amount: Decimal) {
    // Fractions are cut off, not rounded: 150000.9 is sent as 150000.
    return this.#attempt(() =>
      this.#apis.contracts.getVirtualAccountV2({ contractNumber, minAmount: amount.trunc().toNumber() }),
    );
  }

  getPtpEligibility(contractNumber: string) {
    // The number is passed to the mapper as well, which uses it as `entityId` where the reply has
    // none.
    return this.#attempt(async () =>
      toPtpContract(contractNumber, await this.#apis.promises.getPtpEligibility({ contractNumber })),
    );
  }

  submitPtpEvaluation({ entityId, promiseDate, promiseAmount }: PromiseToPay) {
    const body = {
      entityId,
      promiseDate: toIsoText(promiseDate),
      promiseAmount: promiseAmount.toNumber(),
    };
    // A promise must not be submitted twice. Callers also have to handle `Unanswered`, which the
    // other calls here don't return.
    return attemptCallOnce(this.#apis.logger, async () =>
      toPtpEvaluation(await this.#apis.promises.submitPtpEvaluation({ body })),
    );
  }

  #attempt<T>(call: () => Promise<T>) {
    return attemptCall(this.#apis.logger, call);
  }
}
export const RepaymentRepositoryToken = token<RepaymentRepository>('RepaymentRepository');
