/*
 * Registers JourneyReports and the bloc of the loan application with the locator. One
 * JourneyReports is shared, while each bloc that is asked for comes with a JourneyMemory and a
 * JourneyTracking of its own. Both are built by callbacks, so the repositories and storages they
 * need are looked up at the request, not while this function runs. It may be called more than
 * once, as the reports token tells whether the registration has been done.
 */
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import {
  IPhaseCheckerRepository,
  ISignatureWorkflowV3Repository,
  IValidationErrorsRepository,
  IWorkflowV2Repository,
  LoanSignatureStorageToken,
  WorkflowAddressStorageToken,
  WorkflowPhaseIdentificationStorageToken,
} from 'sarvo_dynamic_forms/workflow';
import { IPushMessages } from 'sarvo_shared';
import { GlobalTrackingProperties, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { DeeplinkCoordsStorageToken } from 'tiro_config';
import { LoanSharedFormManagerToken, registerLoanForms } from 'tiro_loan_shared/forms';
import { IDiagnosticsRepository } from 'tiro_tracking';
import {
  LoanOriginationUnifiedBloc,
  LoanOriginationUnifiedBlocToken,
} from './application/LoanOriginationUnifiedBloc.ts';
import { JourneyMemory } from './infrastructure/JourneyMemory.ts';
import { JourneyReports, JourneyReportsToken } from './infrastructure/JourneyReports.ts';
import { JourneyTracking } from './infrastructure/JourneyTracking.ts';

/** What only the application needs. It comes with its first screen. */
export function registerLoanOrigination(locator: ServiceLocator): void {
  // Stands before the check, so it runs at each call, even when the rest has been registered
  // already.
  registerLoanForms(locator);
  // The one token stands for both registrations below: a second call ends here and replaces
  // neither the shared reports nor the factory.
  if (locator.isRegistered(JourneyReportsToken)) return;
  locator.registerLazySingleton(
    JourneyReportsToken,
    () =>
      new JourneyReports({
        storage: locator.get(KubStorageProvider),
        diagnostics: locator.get(IDiagnosticsRepository),
        flags: locator.get(IFeatureFlagRepository),
      }),
  );
  // Each request gives a new bloc; a caller that needs the same one twice has to keep it.
  locator.registerFactory(
    LoanOriginationUnifiedBlocToken,
    () =>
      new LoanOriginationUnifiedBloc({
        forms: locator.get(LoanSharedFormManagerToken),
        workflows: locator.get(IWorkflowV2Repository),
        phases: locator.get(IPhaseCheckerRepository),
        validationErrors: locator.get(IValidationErrorsRepository),
        memory: new JourneyMemory({
          addresses: locator.get(WorkflowAddressStorageToken),
          signature: locator.get(LoanSignatureStorageToken),
          coordinates: locator.get(DeeplinkCoordsStorageToken),
        }),
        reports: locator.get(JourneyReportsToken),
        tracking: new JourneyTracking({
          properties: locator.get(GlobalTrackingProperties),
          workflows: locator.get(IWorkflowV2Repository),
          identification: locator.get(WorkflowPhaseIdentificationStorageToken),
        }),
        pushMessages: locator.get(IPushMessages),
        signing: locator.get(ISignatureWorkflowV3Repository),
        flags: locator.get(IFeatureFlagRepository),
        logger: locator.get(Logger),
      }),
  );
}
