/*
 * Fetches one loan over HTTP and hands it on as a neverthrow Result, so callers deal with a
 * ResponseFailure value. The reply is first turned into a loan or undefined, and the last step
 * turns undefined into a failure.
 */
import { err, ok, type Result } from 'neverthrow';
import { attempt, byStatus } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { LoansApi } from 'selfcareapi/loans';
import { type LoanDetail, ResponseFailure } from 'tiro_domain';
import { ApiLoanDetailMapper } from 'tiro_mappers';
import type { ILoanDetailRepository } from './ILoanDetailRepository.ts';

export class LoanDetailRepository implements ILoanDetailRepository {
  readonly #api: LoansApi;
  readonly #logger: Logger;

  constructor(api: LoansApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  async getLoanDetail(
    contractNumber: string,
    paymentSplit: boolean,
  ): Promise<Result<LoanDetail, ResponseFailure>> {
    const unexpected = ResponseFailure.unexpected();
    // Of the HTTP errors, a 403 becomes notRegistered; unexpected is the fallback.
    const detail = await attempt<LoanDetail | undefined, ResponseFailure>(
      async () => {
        const reply = await this.#api.v2LoansContractNumberCardOverviewDetailGet({ contractNumber });
        // A 204 carries no body to read, so it leaves as undefined and becomes noContent in the
        // andThen below.
        return reply.status === 204 ? undefined : ApiLoanDetailMapper.toDomain(reply.read(), paymentSplit);
      },
      {
        onHttpError: byStatus({ 403: ResponseFailure.notRegistered() }, unexpected),
        unexpected,
        logger: this.#logger,
        message: 'Unexpected error in loan detail repository',
      },
    );
    return detail.andThen((loan) => (loan ? ok(loan) : err(ResponseFailure.noContent())));
  }
}
