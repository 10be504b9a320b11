import { token } from 'sarvo_core';
import type { Workflow } from './Workflow.ts';

/** The signing of a contract whose application code is known. Other contracts use `IWorkflowV2Repository`. */
export interface ISignatureWorkflowV3Repository extends Workflow {
  /**
   * Whether the back-end has left the step, as far as can be told. From then on push messages about the signing are to
   * be ignored, until the caller has moved on too and says so by `unblockNotification`.
   * `flowIdentification`: for a signing that was begun here.
   */
  getCheck(currentStateId: string, flowIdentification?: string): Promise<boolean | undefined>;
  readonly isNotificationBlocked: boolean;
  unblockNotification(): void;
}
export const ISignatureWorkflowV3Repository = token<ISignatureWorkflowV3Repository>(
  'ISignatureWorkflowV3Repository',
);
