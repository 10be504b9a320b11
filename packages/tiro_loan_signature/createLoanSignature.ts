import type { ServiceLocator } from 'sarvo_core';
import {
  IPhaseCheckerRepository,
  ISignatureWorkflowV3Repository,
  IWorkflowV2Repository,
  LoanSignatureStorageToken,
  WorkflowAddressStorageToken,
} from 'sarvo_dynamic_forms/workflow';
import { IPushMessages } from 'sarvo_shared';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { LoanSignatureScreenArguments } from 'tiro_domain';
import { LoanSharedFormManagerToken, registerLoanForms } from 'tiro_loan_shared/forms';
import { LoanSignatureBloc } from './application/host/LoanSignatureBloc.ts';
import { SignatureWorkflow } from './infrastructure/SignatureWorkflow.ts';

/** Leads through the signature of one application. */
export function createLoanSignature(locator: ServiceLocator, start: LoanSignatureScreenArguments) {
  registerLoanForms(locator);
  const forms = locator.get(LoanSharedFormManagerToken);
  const signing = locator.get(ISignatureWorkflowV3Repository);
  const workflow = new SignatureWorkflow(
    {
      forms,
      signing,
      workflows: locator.get(IWorkflowV2Repository),
      addresses: locator.get(WorkflowAddressStorageToken),
      storage: locator.get(LoanSignatureStorageToken),
    },
    start,
  );
  return new LoanSignatureBloc({
    forms,
    workflow,
    signing,
    phases: locator.get(IPhaseCheckerRepository),
    pushMessages: locator.get(IPushMessages),
    flags: locator.get(IFeatureFlagRepository),
    logger: locator.get(Logger),
  });
}
