/*
 * Builds the selfie counterparts from a service locator: the attempts kept under the label
 * 'Selfie', and a repository given its API clients, the current user and the logger. Each call
 * makes a new object.
 */
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { KubBiometricApi } from 'selfcareapi/biometrics';
import { BiometricApi } from 'selfcareapi/biometricUploads';
import { KubVariableApi } from 'selfcareapi/biometricVariables';
import { CaptureAttempts } from '../CaptureAttempts.ts';
import { SelfieRepository } from './SelfieRepository.ts';

export const selfieAttempts = (di: ServiceLocator) =>
  new CaptureAttempts(di.get(KubStorageProvider), 'Selfie', di.get(Logger));

/**
 * The attempts are not passed in, so whoever needs them calls selfieAttempts separately.
 */
export const selfieRepository = (di: ServiceLocator) =>
  new SelfieRepository({
    uploads: di.get(BiometricApi),
    pictures: di.get(KubBiometricApi),
    settings: di.get(KubVariableApi),
    currentUser: di.get(ICurrentUserRepository),
    logger: di.get(Logger),
  });
