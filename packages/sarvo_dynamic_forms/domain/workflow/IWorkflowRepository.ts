import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { WorkflowFailure } from './WorkflowFailure.ts';

/** The first generation of workflows, as far as it is still in use. */
export interface IWorkflowRepository {
  /** Forgets the customer's progress: a tool for developers. */
  resetState(formType: string): Promise<Result<void, WorkflowFailure>>;
}
export const IWorkflowRepository = token<IWorkflowRepository>('IWorkflowRepository');
