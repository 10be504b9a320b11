import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { FormPropertyValue } from './FormPropertyValue.ts';
import type { StartWorkflowResponse } from './StartWorkflowResponse.ts';
import type { WorkflowFailure } from './WorkflowFailure.ts';
import type { WorkflowResponseUpdate } from './WorkflowResponseUpdate.ts';

/** The signing of a contract whose application code is known. Other contracts use `IWorkflowV2Repository`. */
export interface ISignatureWorkflowV3Repository {
  runWorkflow(
    initData: Readonly<Record<string, string>>,
  ): Promise<Result<StartWorkflowResponse, WorkflowFailure>>;
  continueWorkflow(
    formId: string,
    properties: readonly FormPropertyValue[],
  ): Promise<Result<StartWorkflowResponse, WorkflowFailure>>;
  updateFlow(
    formId: string,
    properties: readonly FormPropertyValue[],
  ): Promise<Result<WorkflowResponseUpdate, WorkflowFailure>>;
  /**
   * Whether the back-end has left the step. From then on push messages about the signing are to be ignored,
   * until the caller has moved on too and says so by `unblockNotification`.
   */
  getCheck(currentStateId: string): Promise<boolean>;
  readonly isNotificationBlocked: boolean;
  unblockNotification(): void;
}
export const ISignatureWorkflowV3Repository = token<ISignatureWorkflowV3Repository>(
  'ISignatureWorkflowV3Repository',
);
