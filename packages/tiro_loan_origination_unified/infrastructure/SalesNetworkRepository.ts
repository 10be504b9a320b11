import type { ServiceLocator } from 'sarvo_core';
import { attempt, isNetworkError } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { SalesNetworkApi } from 'selfcareapi';
import {
  type ISalesNetworkRepository,
  SalesNetworkFailure,
} from '../domain/codes/ISalesNetworkRepository.ts';

export class SalesNetworkRepository implements ISalesNetworkRepository {
  readonly #api: SalesNetworkApi;
  readonly #logger: Logger;

  constructor(api: SalesNetworkApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  validateCode(salesAgentCode: string) {
    const call = async () => {
      const reply = await this.#api.v2SalesNetworkValidateAgentCodeSalesAgentCodeGet({ salesAgentCode });
      return reply.userValid ?? false;
    };
    return attempt<boolean, SalesNetworkFailure>(call, {
      unexpected: SalesNetworkFailure.unexpected(),
      onHttpError: (error) =>
        isNetworkError(error) ? SalesNetworkFailure.networkIssue() : SalesNetworkFailure.unexpected(),
      logger: this.#logger,
      message: 'Unexpected error in sales network repository',
    });
  }
}

export const salesNetwork = (di: ServiceLocator): ISalesNetworkRepository =>
  new SalesNetworkRepository(di.get(SalesNetworkApi), di.get(Logger));
