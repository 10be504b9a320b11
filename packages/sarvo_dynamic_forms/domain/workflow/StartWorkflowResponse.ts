import type { WorkflowPlace } from './FormFlowRequest.ts';

export const workflowTypes = [
  'avatarWizard',
  'loanWorkflow',
  'bankVerification',
  'directDebit',
  'transactionWorkflow',
] as const;
export type WorkflowType = (typeof workflowTypes)[number];

/** The step that a workflow is in now. */
export interface StartWorkflowResponse {
  readonly type: WorkflowType;
  /** The form's definition as JSON, with every number as the back-end wrote it. */
  readonly dynamicForm: string;
  readonly place: WorkflowPlace;
}
