/*
 * Builds the data-scoring objects once for each service locator and gives the same set to whoever
 * asks. The first lookup creates them around one shared current user, device, flags and logger,
 * and registers the set under a token that stays private to the module; later lookups only read it
 * back.
 */
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { IIdentityRepository, ITokenManager } from 'sarvo_auth';
import { type ServiceLocator, token } from 'sarvo_core';
import { WorkflowPhaseIdentificationStorageToken } from 'sarvo_dynamic_forms/workflow';
import { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { KubCredolabApi } from 'selfcareapi/datascore';
import { DeviceScoring } from './application/DeviceScoring.ts';
import { LegalConsent } from './application/LegalConsent.ts';
import { CredolabRepository } from './infrastructure/CredolabRepository.ts';
import { DatascoreStorage } from './infrastructure/DatascoreStorage.ts';
import { dataScoreRepository } from './infrastructure/dataScoreRepository.ts';
import { credolab as sdk } from './infrastructure/device/credolab';
import { scoringDevice as device } from './infrastructure/device/scoringDevice';

/**
 * Derived from the factory, so whatever it returns becomes part of the type without a second
 * declaration.
 */
type Scoring = ReturnType<typeof create>;
const ScoringToken = token<Scoring>('Scoring');

/** Comes with whoever first needs it, so that the app starts without. */
export function scoringOf(locator: ServiceLocator): Scoring {
  // The set is built before it is registered. If a dependency can't be resolved and throws,
  // nothing is registered, and the next call tries again.
  if (!locator.isRegistered(ScoringToken)) locator.registerSingleton(ScoringToken, create(locator));
  return locator.get(ScoringToken);
}

function create(locator: ServiceLocator) {
  const currentUser = locator.get(ICurrentUserRepository);
  const common = {
    currentUser,
    device,
    flags: locator.get(IFeatureFlagRepository),
    logger: locator.get(Logger),
  };
  const storage = new DatascoreStorage(
    locator.get(KubStorageProvider, StorageInstance.persistant),
    currentUser,
  );
  const repository = dataScoreRepository(locator);
  const credolab = new CredolabRepository({
    ...common,
    sdk,
    api: locator.get(KubCredolabApi),
    // Looked up at each call and not while building, so a storage registered later is still found.
    getFlow: () => locator.getIfRegistered(WorkflowPhaseIdentificationStorageToken),
  });
  const scoring = new DeviceScoring({
    ...common,
    repository,
    storage,
    credolab,
    identity: locator.get(IIdentityRepository),
    tokens: locator.get(ITokenManager),
  });
  return {
    repository,
    storage,
    credolab,
    scoring,
    device,
    legalConsent: new LegalConsent(repository, storage),
  };
}
