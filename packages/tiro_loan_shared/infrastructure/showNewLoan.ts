import type { ServiceLocator } from 'sarvo_core';
import { PendingActionsBlocToken, PendingActionsEvent } from 'sarvo_shared';
import { ProductChangesToken } from 'tiro_domain';

/** Home shows the new loan, and no longer asks for what led to it. */
export function showNewLoan(di: ServiceLocator): void {
  di.get(PendingActionsBlocToken).add(PendingActionsEvent.load());
  di.get(ProductChangesToken).underWay.next('account');
}
