import type { Result } from 'neverthrow';
import type { FormFlowRequest } from './FormFlowRequest.ts';
import type { StartWorkflowResponse } from './StartWorkflowResponse.ts';
import type { WorkflowFailure } from './WorkflowFailure.ts';
import type { WorkflowResponseUpdate } from './WorkflowResponseUpdate.ts';

/** What leads one journey, form by form. It remembers nothing: who calls says where they are. */
export interface Workflow {
  /** Starts it, or takes it up where the customer left it. */
  runWorkflow(
    initData: Readonly<Record<string, string>>,
  ): Promise<Result<StartWorkflowResponse, WorkflowFailure>>;
  /** Submits the step; what comes back is the next one. */
  continueWorkflow(request: FormFlowRequest): Promise<Result<StartWorkflowResponse, WorkflowFailure>>;
  /** Saves values and stays in the step. */
  updateFlow(request: FormFlowRequest): Promise<Result<WorkflowResponseUpdate, WorkflowFailure>>;
}
