/*
 * Fetches the details of one loan and maps them to the domain's LoanDetail. Whatever goes wrong in
 * the request or the mapping comes back as a ResponseFailure, so callers never need a catch of
 * their own.
 */
import { err, ok, type Result } from 'neverthrow';
import { HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { LoansApi } from 'selfcareapi/loans';
import { type LoanDetail, ResponseFailure } from 'tiro_domain';
import { ApiLoanDetailMapper } from 'tiro_mappers';
import type { ILoanDetailRepository } from '../../domain/loans/ILoanDetailRepository.ts';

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
    try {
      const reply = await this.#api.v2LoansContractNumberCardOverviewDetailGet({ contractNumber });
      // 204 means a reply without a body, so it has to be sorted out before read and the mapper.
      if (reply.status === 204) return err(ResponseFailure.noContent());
      return ok(ApiLoanDetailMapper.toDomain(reply.read(), paymentSplit));
    } catch (error) {
      if (error instanceof HttpError) {
        // 403 alone means notRegistered; a 500, like other statuses, becomes unexpected. Neither
        // is logged here.
        return err(error.status === 403 ? ResponseFailure.notRegistered() : ResponseFailure.unexpected());
      }
      // What gets here is no HTTP error, for instance a mapper that threw on the reply, and is
      // logged because the returned failure doesn't carry the cause.
      this.#logger.wtf('Unexpected error in loan detail repository', error);
      return err(ResponseFailure.unexpected());
    }
  }
}
