/*
 * Asks the sales network API whether an agent code belongs to somebody, and turns what goes wrong
 * into the domain's own failures. The call runs inside attempt, which receives the failure for
 * each case along with the logger.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt, isNetworkError } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { SalesNetworkApi } from 'selfcareapi';
import { SalesNetworkFailure } from '../domain/codes/SalesNetworkFailure.ts';

/** The people who advise customers, in the lender's own shops and in others. */
export class SalesNetworkRepository {
  readonly #api: SalesNetworkApi;
  readonly #logger: Logger;

  constructor(api: SalesNetworkApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  /** Whether the code is somebody's. */
  validateCode(salesAgentCode: string) {
    const call = async () => {
      const reply = await this.#api.v2SalesNetworkValidateAgentCodeSalesAgentCodeGet({ salesAgentCode });
      // A reply that leaves the field out counts as an invalid code, not as a failure.
      return reply.userValid ?? false;
    };
    return attempt<boolean, SalesNetworkFailure>(call, {
      unexpected: SalesNetworkFailure.unexpected(),
      // Network trouble is kept apart from other HTTP errors, so that a caller can tell a lost
      // connection from a refused or broken request.
      onHttpError: (error) =>
        isNetworkError(error) ? SalesNetworkFailure.networkIssue() : SalesNetworkFailure.unexpected(),
      logger: this.#logger,
      message: 'Unexpected error in sales network repository',
    });
  }
}

/**
 * Builds a new repository at each call; it holds nothing besides the API and the logger.
 */
export const salesNetwork = (di: ServiceLocator) =>
  new SalesNetworkRepository(di.get(SalesNetworkApi), di.get(Logger));
