import type { Result } from 'neverthrow';
import type { SignOnStatus } from 'sarvo_shared_core';
import type { UserWidgetsFailure, UserWidgetsList } from 'tiro_domain';

export interface IUserWidgetsRepository {
  /** What the dashboard of such customers shows. */
  getUserWidgets(status: SignOnStatus): Promise<Result<UserWidgetsList, UserWidgetsFailure>>;
}
