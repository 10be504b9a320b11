/*
 * Wires the signature together: it takes the services from the locator, turns the journey and the
 * start arguments into the function that asks for a step, and hands both to a new Bloc. The Bloc
 * subscribes to the journey while it is constructed, so whoever calls this has to close it.
 */
import type { ServiceLocator } from 'sarvo_core';
import {
  ISignatureWorkflowV3Repository,
  IWorkflowV2Repository,
  WorkflowAddressStorageToken,
} from 'sarvo_dynamic_forms/workflow';
import { IPushMessages } from 'sarvo_shared';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { LoanSignatureScreenArguments } from 'tiro_domain';
import type { LoanJourney } from 'tiro_loan_shared/forms';
import { LoanSignatureBloc } from './application/host/LoanSignatureBloc.ts';
import { signatureWorkflow } from './infrastructure/signatureWorkflow.ts';

/** Leads through the signature of one application. */
export function createLoanSignature(
  locator: ServiceLocator,
  journey: LoanJourney,
  start: LoanSignatureScreenArguments,
) {
  // The step function and the Bloc share this one object, so the Bloc reads
  // `isNotificationBlocked` from the same repository that the workflow uses.
  const signing = locator.get(ISignatureWorkflowV3Repository);
  const workflows = locator.get(IWorkflowV2Repository);
  const addresses = locator.get(WorkflowAddressStorageToken);
  return new LoanSignatureBloc({
    journey,
    run: signatureWorkflow({ journey, signing, workflows, addresses }, start),
    signing,
    pushMessages: locator.get(IPushMessages),
    flags: locator.get(IFeatureFlagRepository),
  });
}
