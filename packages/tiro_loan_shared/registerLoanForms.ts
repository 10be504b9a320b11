import type { ServiceLocator } from 'sarvo_core';
import { registerWorkflow, WorkflowAddressStorageToken } from 'sarvo_dynamic_forms/workflow';
import { ChainHttpClient, HttpClient } from 'sarvo_http';
import { GlobalTrackingProperties, Logger } from 'sarvo_shared_core';
import { OpenJourneys, OpenJourneysToken } from './application/OpenJourneys.ts';
import { WorkflowAddressInterceptor } from './infrastructure/WorkflowAddressInterceptor.ts';

/** To be called by the modules that load with a loan journey's first screen. Only the first call registers. */
export function registerLoanForms(locator: ServiceLocator): void {
  registerWorkflow(locator);
  if (locator.isRegistered(OpenJourneysToken)) return;
  const client = locator.get(HttpClient, 'tiro_api_zud');
  if (client instanceof ChainHttpClient) {
    const interceptor = new WorkflowAddressInterceptor(locator.get(WorkflowAddressStorageToken));
    client.interceptors = [...client.interceptors, interceptor];
  }
  locator.registerLazySingleton(
    OpenJourneysToken,
    () =>
      new OpenJourneys({
        logger: locator.get(Logger),
        trackingProperties: locator.get(GlobalTrackingProperties),
      }),
  );
}
