import type { Decimal } from 'decimal.js';
import type { Result } from 'neverthrow';
import { attempt, byStatus } from 'sarvo_http';
import { type Logger, toIsoText } from 'sarvo_shared_core';
import type { VnRepaymentPtpApi } from 'selfcareapi/promiseToPay';
import type { RepaymentApi } from 'selfcareapi/repayment';
import type { IRepaymentRepository } from '../domain/IRepaymentRepository.ts';
import type { PromiseToPay } from '../domain/promise/PromiseToPay.ts';
import { RepaymentFailure } from '../domain/RepaymentFailure.ts';
import { toContracts, toPtpContract, toPtpEvaluation } from './mapping.ts';

interface RepaymentApis {
  readonly contracts: RepaymentApi;
  readonly promises: VnRepaymentPtpApi;
  readonly logger: Logger;
}

export class RepaymentRepository implements IRepaymentRepository {
  readonly #apis: RepaymentApis;

  constructor(apis: RepaymentApis) {
    this.#apis = apis;
  }

  getContracts() {
    return this.#attempt(async () => toContracts(await this.#apis.contracts.getRepaymentContracts({})));
  }

  getVirtualAccount(contractNumber: string, amount: Decimal) {
    return this.#attempt(() =>
      this.#apis.contracts.getVirtualAccountV2({ contractNumber, minAmount: amount.trunc().toNumber() }),
    );
  }

  getPtpEligibility(contractNumber: string) {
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
    return this.#attempt(async () =>
      toPtpEvaluation(await this.#apis.promises.submitPtpEvaluation({ body })),
    );
  }

  #attempt<T>(call: () => Promise<T>): Promise<Result<T, RepaymentFailure>> {
    const unexpected = RepaymentFailure.unexpected();
    return attempt<T, RepaymentFailure>(call, {
      onHttpError: byStatus(
        {
          400: RepaymentFailure.badRequest(),
          404: RepaymentFailure.notFound(),
          500: RepaymentFailure.internalServerError(),
        },
        unexpected,
      ),
      unexpected,
      logger: this.#apis.logger,
      message: 'Unexpected error in repayment repository',
    });
  }
}
