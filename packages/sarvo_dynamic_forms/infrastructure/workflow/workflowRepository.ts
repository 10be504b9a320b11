/*
 * Builds the repository that resets the state of first-generation workflows. The API and the
 * logger are taken from the locator once, when the repository is made, and then serve each reset.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { LoanOriginationWorkflowApi } from 'selfcareapi/workflow';
import type { IWorkflowRepository } from '../../domain/workflow/IWorkflowRepository.ts';
import { WorkflowFailure } from '../../domain/workflow/WorkflowFailure.ts';

export function workflowRepository(di: ServiceLocator): IWorkflowRepository {
  const api = di.get(LoanOriginationWorkflowApi);
  const logger = di.get(Logger);
  // One failure value is shared by all resets, so it can carry nothing about a particular call.
  const expected = {
    unexpected: WorkflowFailure.unexpected(),
    logger,
    message: 'Unexpected error in workflow repository',
  };
  return {
    resetState: (workflowType) =>
      attempt(() => api.multiworkflowWorkflowTypeStateResetPost({ workflowType }), expected),
  };
}
