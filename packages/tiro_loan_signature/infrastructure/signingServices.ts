import type { ServiceLocator } from 'sarvo_core';
import { ISignatureWorkflowV3Repository } from 'sarvo_dynamic_forms/workflow';
import { BegunStoreToken, IPushMessages } from 'sarvo_shared';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import type { LoanJourney } from 'tiro_loan_shared/forms';
import type { StepWatchServices } from '../application/StepWatch.ts';
import { GivenSignature } from './signing/GivenSignature.ts';

export const givenSignature = (di: ServiceLocator, applicationCode: string) =>
  new GivenSignature(di.get(BegunStoreToken), applicationCode);

/** What tells that the back-end has left a step of the journey. */
export function stepWatchServices(di: ServiceLocator, journey: LoanJourney): StepWatchServices {
  const signing = di.get(ISignatureWorkflowV3Repository);
  return {
    workflow: {
      // The general workflow's signatures are known by their customer alone.
      getCheck: (stepId) =>
        signing.getCheck(stepId, journey.workflow === signing ? journey.flowIdentification : undefined),
      unblockNotification: () => signing.unblockNotification(),
    },
    pushMessages: di.get(IPushMessages),
  };
}

/** The number that a code goes to where the back-end names none. */
export const ownPhoneNumber = async (di: ServiceLocator): Promise<string> =>
  (await di.get(ICurrentUserRepository).getCurrentUser())?.phoneNumber ?? '';
