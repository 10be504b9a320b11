import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { LoanOriginationWorkflowApi } from 'selfcareapi/workflow';
import type { IWorkflowRepository } from '../../domain/workflow/IWorkflowRepository.ts';
import { WorkflowFailure } from '../../domain/workflow/WorkflowFailure.ts';

export class WorkflowRepository implements IWorkflowRepository {
  readonly #api: LoanOriginationWorkflowApi;
  readonly #logger: Logger;

  constructor(api: LoanOriginationWorkflowApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  resetState(workflowType: string): Promise<Result<void, WorkflowFailure>> {
    return attempt(() => this.#api.multiworkflowWorkflowTypeStateResetPost({ workflowType }), {
      unexpected: WorkflowFailure.unexpected(),
      logger: this.#logger,
      message: 'Unexpected error in workflow repository',
    });
  }
}
