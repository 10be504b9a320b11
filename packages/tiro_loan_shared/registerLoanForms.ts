import type { ServiceLocator } from 'sarvo_core';
import { registerWorkflow } from 'sarvo_dynamic_forms/workflow';
import { GlobalTrackingProperties, Logger } from 'sarvo_shared_core';
import { LoanSharedFormManager, LoanSharedFormManagerToken } from './application/LoanSharedFormManager.ts';

/** To be called by the modules that load with a loan journey's first screen. Only the first call registers. */
export function registerLoanForms(locator: ServiceLocator): void {
  registerWorkflow(locator);
  if (locator.isRegistered(LoanSharedFormManagerToken)) return;
  locator.registerLazySingleton(
    LoanSharedFormManagerToken,
    () =>
      new LoanSharedFormManager({
        logger: locator.get(Logger),
        trackingProperties: locator.get(GlobalTrackingProperties),
      }),
  );
}
