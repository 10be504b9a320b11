// The workflows that the back-end leads. Apart from the package object, so that the app starts without them.
export { ValidationErrorsRepository } from './application/ValidationErrorsRepository.ts';
export type { FormFlowRequest, WorkflowPlace } from './domain/workflow/FormFlowRequest.ts';
export type { FormPropertyValue } from './domain/workflow/FormPropertyValue.ts';
export { ISignatureWorkflowV3Repository } from './domain/workflow/ISignatureWorkflowV3Repository.ts';
export { IWorkflowV2Repository } from './domain/workflow/IWorkflowV2Repository.ts';
export type { StartWorkflowResponse } from './domain/workflow/StartWorkflowResponse.ts';
export type { Workflow } from './domain/workflow/Workflow.ts';
export { WorkflowFailure } from './domain/workflow/WorkflowFailure.ts';
export type { WorkflowResponseUpdate } from './domain/workflow/WorkflowResponseUpdate.ts';
export type {
  LocalizedString,
  WorkflowValidationErrorResponse,
} from './domain/workflow/WorkflowValidationErrorResponse.ts';
export {
  WorkflowAddressStorage,
  WorkflowAddressStorageToken,
} from './infrastructure/workflow/WorkflowAddressStorage.ts';
export {
  WorkflowPhaseIdentificationStorage,
  WorkflowPhaseIdentificationStorageToken,
} from './infrastructure/workflow/WorkflowPhaseIdentificationStorage.ts';
export { registerWorkflow } from './registerWorkflow.ts';
