/*
 * Registers what workflows need in the service locator: two storages and three repositories. All
 * are lazy singletons, built from the locator's own services when first asked for. The APIs, the
 * logger and the platform services must therefore be registered by then, but not yet when this
 * function runs.
 */
import { ILocationService, ImeiServiceToken, IPlatformService, KubPlatform } from 'kub_platform';
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import {
  QZDLoanSignatureApi,
  QZDLoanSignatureV3WorkflowApi,
  QZDLoanSignatureV4WorkflowApi,
} from 'selfcareapi/loanSignatureWorkflow';
import { WorkflowV2Api } from 'selfcareapi/workflow';
import { ISignatureWorkflowV3Repository } from './domain/workflow/ISignatureWorkflowV3Repository.ts';
import { IWorkflowRepository } from './domain/workflow/IWorkflowRepository.ts';
import { IWorkflowV2Repository } from './domain/workflow/IWorkflowV2Repository.ts';
import { SignatureWorkflowV3Repository } from './infrastructure/workflow/SignatureWorkflowV3Repository.ts';
import {
  WorkflowAddressStorage,
  WorkflowAddressStorageToken,
} from './infrastructure/workflow/WorkflowAddressStorage.ts';
import type { WorkflowServices } from './infrastructure/workflow/WorkflowCalls.ts';
import {
  WorkflowPhaseIdentificationStorage,
  WorkflowPhaseIdentificationStorageToken,
} from './infrastructure/workflow/WorkflowPhaseIdentificationStorage.ts';
import { WorkflowV2Repository } from './infrastructure/workflow/WorkflowV2Repository.ts';
import { workflowRepository } from './infrastructure/workflow/workflowRepository.ts';

/** To be called by the modules that load with a journey's first screen. Only the first call registers. */
export function registerWorkflow(locator: ServiceLocator): void {
  // This one token stands for the whole set. Were it registered elsewhere beforehand, the other
  // four would be left out.
  if (locator.isRegistered(IWorkflowV2Repository)) return;
  const storage = () => locator.get(KubStorageProvider);
  // A function and not a value: the locator is asked when a repository is built, not at
  // registration. The V2 and the signature repository each call it and get an object of their own.
  const services = (): WorkflowServices => ({
    location: locator.get(ILocationService),
    imei: locator.get(ImeiServiceToken),
    platform: locator.get(IPlatformService),
    logger: locator.get(Logger),
  });
  locator.registerLazySingleton(
    WorkflowPhaseIdentificationStorageToken,
    () => new WorkflowPhaseIdentificationStorage(storage()),
  );
  // WorkflowAddress takes its storage by this token, after calling registerWorkflow itself.
  locator.registerLazySingleton(WorkflowAddressStorageToken, () => new WorkflowAddressStorage(storage()));
  // The factory gets the locator itself and picks its API and logger from it.
  locator.registerLazySingleton(IWorkflowRepository, () => workflowRepository(locator));
  locator.registerLazySingleton(
    IWorkflowV2Repository,
    () =>
      new WorkflowV2Repository({
        ...services(),
        api: locator.get(WorkflowV2Api),
        currentUser: locator.get(ICurrentUserRepository),
        os: KubPlatform.os,
      }),
  );
  locator.registerLazySingleton(
    ISignatureWorkflowV3Repository,
    () =>
      new SignatureWorkflowV3Repository({
        ...services(),
        states: locator.get(QZDLoanSignatureApi),
        v3: locator.get(QZDLoanSignatureV3WorkflowApi),
        v4: locator.get(QZDLoanSignatureV4WorkflowApi),
        flags: locator.get(IFeatureFlagRepository),
      }),
  );
}
