/*
 * Fetches the dashboard's widgets for a sign-on status, without a separate mapper class. The
 * status is translated by `userStatuses`, and the reply is checked widget by widget inside the
 * callback given to `attempt`.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, having, Logger, mapEach, type SignOnStatus } from 'sarvo_shared_core';
import { UserWidgetsApi } from 'selfcareapi/widgets';
import { RetrofitRequestOptions } from 'tiro_api';
import type { UserWidgetsList } from '../domain/dashboard.ts';
import { userStatuses } from './userStatuses.ts';

export function userWidgetsRepository(di: ServiceLocator) {
  const api = di.get(UserWidgetsApi);
  const logger = di.get(Logger);
  return {
    /** What the dashboard of such customers shows. */
    getUserWidgets: (status: SignOnStatus) =>
      attempt(
        async (): Promise<UserWidgetsList> => {
          const options = RetrofitRequestOptions.cacheStoreForce();
          const reply = await api.userWidgetsGet({ status: userStatuses[status] }, options);
          // `having` demands an id of each widget; `mapEach` applies it one by one and gets the
          // logger, so one bad widget needn't cost the whole list.
          return { widgets: mapEach(reply.widgets, (widget) => having(widget, 'id'), logger) };
        },
        {
          unexpected: Failure('unexpected'),
          logger,
          message: 'Exception occured in UserWidgetsRepository',
        },
      ),
  };
}
export type UserWidgetsRepository = ReturnType<typeof userWidgetsRepository>;
