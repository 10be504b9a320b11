/*
 * Builds the diagnostics repository from a service locator. All six services are looked up during
 * the call, so they must be registered before it.
 */
import { IPlatformService } from 'kub_platform';
import { IIdentityRepository } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { DiagnosticsApi } from 'selfcareapi/diagnostics';
import { HttpInspectorToken } from 'tiro_api';
import type { IDiagnosticsRepository } from '../../domain/IDiagnosticsRepository.ts';
import { DiagnosticsRepository } from './DiagnosticsRepository.ts';

export function createDiagnostics(locator: ServiceLocator): IDiagnosticsRepository {
  // Returned as the domain interface, so callers do not depend on the class or on how it gets its
  // services.
  return new DiagnosticsRepository({
    api: locator.get(DiagnosticsApi),
    platform: locator.get(IPlatformService),
    identity: locator.get(IIdentityRepository),
    currentUser: locator.get(ICurrentUserRepository),
    inspector: locator.get(HttpInspectorToken),
    logger: locator.get(Logger),
  });
}
