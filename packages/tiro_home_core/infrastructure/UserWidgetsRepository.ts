/*
 * Asks the back-end for the widgets that belong to a sign-on status and maps the reply to the
 * domain's list. The status is first translated by `userStatuses`. Request and mapping share one
 * callback, which `attempt` receives together with the failure to report, so an exception from the
 * mapper is treated like one from the call itself.
 */
import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger, SignOnStatus } from 'sarvo_shared_core';
import type { UserWidgetsApi } from 'selfcareapi/widgets';
import { RetrofitRequestOptions } from 'tiro_api';
import { UserWidgetsFailure, type UserWidgetsList } from 'tiro_domain';
import { ApiUserWidgetsListDtoMapper } from 'tiro_mappers';
import { userStatuses } from './userStatuses.ts';

export class UserWidgetsRepository {
  readonly #api: UserWidgetsApi;
  readonly #logger: Logger;

  constructor(api: UserWidgetsApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  /** What the dashboard of such customers shows. */
  getUserWidgets(status: SignOnStatus): Promise<Result<UserWidgetsList, UserWidgetsFailure>> {
    const request = async () => {
      const options = RetrofitRequestOptions.cacheStoreForce();
      const reply = await this.#api.userWidgetsGet({ status: userStatuses[status] }, options);
      return ApiUserWidgetsListDtoMapper.toDomain(reply, this.#logger);
    };
    return attempt(request, {
      unexpected: UserWidgetsFailure.unexpected(),
      logger: this.#logger,
      message: 'Error occured in UserWidgetsRepository',
    });
  }
}
