/*
 * Fetches the shortcuts of the action belt for a sign-on status, either as bare identifiers or as
 * complete items. Both methods translate the status through userStatuses and hand their request to
 * one private helper, which turns the outcome into a Result with an ActionBeltFailure.
 */
import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger, SignOnStatus } from 'sarvo_shared_core';
import type { ActionBeltWidgetsApi } from 'selfcareapi/widgets';
import { ActionBeltFailure, type UserActionBeltWidget } from 'tiro_domain';
import { ApiUserActionBeltWidgetsListDtoMapper } from 'tiro_mappers';
import { userStatuses } from './userStatuses.ts';

interface ActionBeltQuery {
  readonly status: SignOnStatus;
  readonly onlyEnabled: boolean;
}

export class ActionBeltRepository {
  readonly #api: ActionBeltWidgetsApi;
  readonly #logger: Logger;

  constructor(api: ActionBeltWidgetsApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  /** Identifiers of actions that the app builds itself. */
  getWidgets({ status, onlyEnabled }: ActionBeltQuery) {
    return this.#load<readonly string[]>(async () => {
      const query = { status: userStatuses[status], onlyEnabled };
      // A reply without widgetIds counts as an empty list, thus as success and not as failure.
      return (await this.#api.actionBeltWidgetsGet(query)).widgetIds ?? [];
    });
  }

  /** Complete actions, their texts in the given language. */
  getActionBeltItems(contentLanguage: string, { status, onlyEnabled }: ActionBeltQuery) {
    return this.#load<readonly UserActionBeltWidget[]>(async () => {
      const query = { status: userStatuses[status], onlyEnabled, contentLanguage };
      // The mapping runs inside the request, so a reply that it throws on ends like a failed call.
      return ApiUserActionBeltWidgetsListDtoMapper.toDomain(await this.#api.v2ActionBeltWidgetsGet(query));
    });
  }

  #load<T>(request: () => Promise<T>): Promise<Result<T, ActionBeltFailure>> {
    const message = 'Unexpected error in action belt repository';
    return attempt(request, { unexpected: ActionBeltFailure.unexpected(), logger: this.#logger, message });
  }
}
