import type { ServiceLocator } from 'sarvo_core';
import { ISignatureWorkflowV3Repository } from 'sarvo_dynamic_forms/workflow';
import { IPushMessages } from 'sarvo_shared';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import type { LoanJourney } from 'tiro_loan_shared/forms';
import type { StepWatchServices } from '../application/StepWatch.ts';

/** The back-end's name for the step in which the contract is signed. */
export const signingStep = 'LoanSignatureSignId';

/** The general workflow's signatures are known by their customer alone. */
export const flowOf = (di: ServiceLocator, { workflow, flowIdentification }: LoanJourney) =>
  workflow === di.get(ISignatureWorkflowV3Repository) ? flowIdentification : undefined;

/** What tells that the back-end has left a step of the journey. */
export function stepWatchServices(di: ServiceLocator, journey: LoanJourney): StepWatchServices {
  const signing = di.get(ISignatureWorkflowV3Repository);
  return {
    workflow: {
      getCheck: (stepId) => signing.getCheck(stepId, flowOf(di, journey)),
      unblockNotification: () => signing.unblockNotification(),
    },
    pushMessages: di.get(IPushMessages),
  };
}

/** The number that a code goes to where the back-end names none. */
export const ownPhoneNumber = async (di: ServiceLocator): Promise<string> =>
  (await di.get(ICurrentUserRepository).getCurrentUser())?.phoneNumber ?? '';
