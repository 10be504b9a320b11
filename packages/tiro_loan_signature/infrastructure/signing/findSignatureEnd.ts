import type { ServiceLocator } from 'sarvo_core';
import { ISignatureWorkflowV3Repository, registerWorkflow } from 'sarvo_dynamic_forms/workflow';
import type { Begun, BegunEnd } from 'sarvo_shared';
import { showNewLoan } from 'tiro_loan_shared';
import { signingStep } from '../signingServices.ts';

/** What became of a signature whose screen is gone: the lender goes on once he has noticed it. */
export async function findSignatureEnd(
  locator: ServiceLocator,
  { details: { flow, isStepSeen } }: Begun,
): Promise<BegunEnd | undefined> {
  // He may have another name for the step, and be in it still.
  if (isStepSeen === false) return undefined;
  registerWorkflow(locator);
  const workflow = locator.get(ISignatureWorkflowV3Repository);
  const isNoticed = await workflow.getCheck(signingStep, typeof flow === 'string' ? flow : undefined);
  workflow.unblockNotification();
  if (!isNoticed) return undefined;
  showNewLoan(locator);
  return 'done';
}
