/*
 * Reads the dashboard's action belt from two endpoints, one giving bare identifiers and one giving
 * whole widgets. Both methods translate the status through `userStatuses` and run their call
 * through `ask`, so they share one failure and one log message. Neither keeps anything between
 * calls.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger, type SignOnStatus } from 'sarvo_shared_core';
import { ActionBeltWidgetsApi } from 'selfcareapi/widgets';
import type { UserActionBeltWidget } from '../domain/dashboard.ts';
import { userStatuses } from './userStatuses.ts';

interface ActionBeltQuery {
  readonly status: SignOnStatus;
  readonly onlyEnabled: boolean;
}

export function actionBeltRepository(di: ServiceLocator) {
  const api = di.get(ActionBeltWidgetsApi);
  // Takes a function and not a promise, so that building the query and reading the reply also
  // happen inside `attempt`.
  const ask = <T>(call: () => Promise<T>) =>
    attempt(call, {
      unexpected: Failure('unexpected'),
      logger: di.get(Logger),
      message: 'Unexpected error in action belt repository',
    });
  return {
    /** Identifiers of actions that the app builds itself. */
    getWidgets: ({ status, onlyEnabled }: ActionBeltQuery) =>
      ask<readonly string[]>(async () => {
        const query = { status: userStatuses[status], onlyEnabled };
        // A reply without the list counts as an empty belt, not as a failure.
        return (await api.actionBeltWidgetsGet(query)).widgetIds ?? [];
      }),

    /** Complete actions, their texts in the given language. */
    getActionBeltItems: (contentLanguage: string, { status, onlyEnabled }: ActionBeltQuery) =>
      ask<readonly UserActionBeltWidget[]>(async () => {
        const query = { status: userStatuses[status], onlyEnabled, contentLanguage };
        return (await api.v2ActionBeltWidgetsGet(query)).widgets ?? [];
      }),
  };
}
export type ActionBeltRepository = ReturnType<typeof actionBeltRepository>;
