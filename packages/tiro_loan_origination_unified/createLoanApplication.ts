/*
 * Builds the bloc that leads through one loan application, with its collaborators drawn from the
 * service locator and the journey supplied by the caller. The bloc and its tracking get that same
 * journey, so both follow one form. Memory, reports and tracking are assembled here, while push
 * messages, signing and flags are passed on as the locator gives them.
 */
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import {
  ISignatureWorkflowV3Repository,
  IWorkflowV2Repository,
  WorkflowAddressStorageToken,
  WorkflowPhaseIdentificationStorageToken,
} from 'sarvo_dynamic_forms/workflow';
import { IPushMessages } from 'sarvo_shared';
import { GlobalTrackingProperties, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { type LoanJourney, OpenJourneysToken } from 'tiro_loan_shared/forms';
import { LoanOriginationUnifiedBloc } from './application/LoanOriginationUnifiedBloc.ts';
import { DeeplinkCoordsStorage } from './infrastructure/DeeplinkCoordsStorage.ts';
import { JourneyMemory } from './infrastructure/JourneyMemory.ts';
import { journeyReports } from './infrastructure/JourneyReports.ts';
import { JourneyTracking } from './infrastructure/JourneyTracking.ts';

/** Leads through one application. */
export function createLoanApplication(locator: ServiceLocator, journey: LoanJourney) {
  // Looked up once because the bloc and the tracking both take it, which guarantees that they
  // share one instance.
  const workflows = locator.get(IWorkflowV2Repository);
  // Each call makes a new bloc with its own memory and tracking.
  return new LoanOriginationUnifiedBloc({
    journey,
    workflows,
    memory: new JourneyMemory({
      addresses: locator.get(WorkflowAddressStorageToken),
      identification: locator.get(WorkflowPhaseIdentificationStorageToken),
      coordinates: new DeeplinkCoordsStorage(locator.get(KubStorageProvider)),
      logger: locator.get(Logger),
    }),
    reports: journeyReports(locator),
    tracking: new JourneyTracking({
      journey,
      journeys: locator.get(OpenJourneysToken),
      properties: locator.get(GlobalTrackingProperties),
      workflows,
    }),
    pushMessages: locator.get(IPushMessages),
    signing: locator.get(ISignatureWorkflowV3Repository),
    flags: locator.get(IFeatureFlagRepository),
  });
}
