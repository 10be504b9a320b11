import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { FlowData } from './FlowData.ts';
import type { Workflow } from './Workflow.ts';
import type { WorkflowFailure } from './WorkflowFailure.ts';

/** Journeys that the back-end leads. A form type names each. */
export interface IWorkflowV2Repository {
  /** `formType`: "loan-unified". */
  named(formType: string): Workflow;
  /** Of all that the customer has not finished. */
  getFlowData(formType: string): Promise<Result<readonly FlowData[], WorkflowFailure>>;
  /** Forgets the customer's progress: a tool for developers. */
  resetWorkflow(formType: string): Promise<Result<void, WorkflowFailure>>;
}
export const IWorkflowV2Repository = token<IWorkflowV2Repository>('IWorkflowV2Repository');
