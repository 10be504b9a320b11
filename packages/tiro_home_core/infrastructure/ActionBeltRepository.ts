import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { ActionBeltWidgetsApi } from 'selfcareapi/widgets';
import { ActionBeltFailure } from 'tiro_domain';
import { ApiUserActionBeltWidgetsListDtoMapper } from 'tiro_mappers';
import type { IActionBeltRepository } from '../domain/IActionBeltRepository.ts';
import { userStatuses } from './userStatuses.ts';

export class ActionBeltRepository implements IActionBeltRepository {
  readonly #api: ActionBeltWidgetsApi;
  readonly #logger: Logger;

  constructor(api: ActionBeltWidgetsApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  getWidgets: IActionBeltRepository['getWidgets'] = ({ status, onlyEnabled }) =>
    this.#load(async () => {
      const query = { status: userStatuses[status], onlyEnabled };
      return (await this.#api.actionBeltWidgetsGet(query)).widgetIds ?? [];
    });

  getActionBeltItems: IActionBeltRepository['getActionBeltItems'] = (
    contentLanguage,
    { status, onlyEnabled },
  ) =>
    this.#load(async () => {
      const query = { status: userStatuses[status], onlyEnabled, contentLanguage };
      return ApiUserActionBeltWidgetsListDtoMapper.toDomain(await this.#api.v2ActionBeltWidgetsGet(query));
    });

  #load<T>(request: () => Promise<T>): Promise<Result<T, ActionBeltFailure>> {
    const message = 'Unexpected error in action belt repository';
    return attempt(request, { unexpected: ActionBeltFailure.unexpected(), logger: this.#logger, message });
  }
}
