import type { ServiceLocator } from 'sarvo_core';
import {
  ISignatureWorkflowV3Repository,
  IWorkflowV2Repository,
  LoanSignatureStorageToken,
  registerWorkflow,
  WorkflowAddressStorageToken,
} from 'sarvo_dynamic_forms/workflow';
import { ChainHttpClient, HttpClient } from 'sarvo_http';
import { GlobalTrackingProperties, Logger } from 'sarvo_shared_core';
import { FormUpdates, FormUpdatesToken } from './application/FormUpdates.ts';
import { LoadingCubit, LoadingCubitToken } from './application/LoadingCubit.ts';
import { LoanSharedFormManager, LoanSharedFormManagerToken } from './application/LoanSharedFormManager.ts';
import { WorkflowAddressInterceptor } from './infrastructure/WorkflowAddressInterceptor.ts';

/** To be called by the modules that load with a loan journey's first screen. Only the first call registers. */
export function registerLoanForms(locator: ServiceLocator): void {
  registerWorkflow(locator);
  if (locator.isRegistered(LoanSharedFormManagerToken)) return;
  const client = locator.get(HttpClient, 'tiro_api_zud');
  if (client instanceof ChainHttpClient) {
    const interceptor = new WorkflowAddressInterceptor(locator.get(WorkflowAddressStorageToken));
    client.interceptors = [...client.interceptors, interceptor];
  }
  locator.registerLazySingleton(
    LoanSharedFormManagerToken,
    () =>
      new LoanSharedFormManager({
        logger: locator.get(Logger),
        trackingProperties: locator.get(GlobalTrackingProperties),
      }),
  );
  locator.registerLazySingleton(
    FormUpdatesToken,
    () =>
      new FormUpdates({
        forms: locator.get(LoanSharedFormManagerToken),
        workflows: locator.get(IWorkflowV2Repository),
        signing: locator.get(ISignatureWorkflowV3Repository),
        signature: locator.get(LoanSignatureStorageToken),
      }),
  );
  locator.registerFactory(
    LoadingCubitToken,
    () =>
      new LoadingCubit({
        forms: locator.get(LoanSharedFormManagerToken),
        updates: locator.get(FormUpdatesToken),
      }),
  );
}
