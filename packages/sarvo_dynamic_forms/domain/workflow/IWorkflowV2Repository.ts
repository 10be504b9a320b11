import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { FlowData } from './FlowData.ts';
import type { FormPropertyValue } from './FormPropertyValue.ts';
import type { StartWorkflowResponse } from './StartWorkflowResponse.ts';
import type { WorkflowFailure } from './WorkflowFailure.ts';
import type { WorkflowResponseUpdate } from './WorkflowResponseUpdate.ts';

/** Journeys that the back-end leads, form by form. A form type such as "loan-unified" names each. */
export interface IWorkflowV2Repository {
  /** Starts the workflow, or takes it up where the customer left it. */
  runWorkflow(
    formType: string,
    initData: Readonly<Record<string, string>>,
  ): Promise<Result<StartWorkflowResponse, WorkflowFailure>>;
  /** Submits the step; what comes back is the next one. */
  continueWorkflow(
    formType: string,
    formId: string,
    properties: readonly FormPropertyValue[],
  ): Promise<Result<StartWorkflowResponse, WorkflowFailure>>;
  /** Saves values and stays in the step. What was wrong with the element before is forgotten. */
  updateFlow(
    formType: string,
    formId: string,
    properties: readonly FormPropertyValue[],
    elementId?: string,
  ): Promise<Result<WorkflowResponseUpdate, WorkflowFailure>>;
  /** Of all that the customer has not finished. */
  getFlowData(formType: string): Promise<Result<readonly FlowData[], WorkflowFailure>>;
  /** Forgets the customer's progress: a tool for developers. */
  resetWorkflow(formType: string): Promise<Result<void, WorkflowFailure>>;
}
export const IWorkflowV2Repository = token<IWorkflowV2Repository>('IWorkflowV2Repository');
