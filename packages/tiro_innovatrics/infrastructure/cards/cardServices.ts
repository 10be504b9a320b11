/*
 * Builds two objects for the card screens from a service locator: the attempts kept under the
 * label 'Ocr', and a card repository that is handed such an object together with its API clients.
 * Nothing is remembered here, so every call builds anew.
 */
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { KubBiometricApi } from 'selfcareapi/biometrics';
import { BiometricApi } from 'selfcareapi/biometricUploads';
import { KubVariableApi } from 'selfcareapi/biometricVariables';
import { CaptureAttempts } from '../CaptureAttempts.ts';
import { IdCardRepository } from './IdCardRepository.ts';

export const cardAttempts = (di: ServiceLocator) =>
  new CaptureAttempts(di.get(KubStorageProvider), 'Ocr', di.get(Logger));

/**
 * Calls cardAttempts itself, so the repository holds a different instance from the one that
 * another caller of that function gets.
 */
export const idCardRepository = (di: ServiceLocator) =>
  new IdCardRepository({
    uploads: di.get(BiometricApi),
    documents: di.get(KubBiometricApi),
    variables: di.get(KubVariableApi),
    currentUser: di.get(ICurrentUserRepository),
    flags: di.get(IFeatureFlagRepository),
    attempts: cardAttempts(di),
    logger: di.get(Logger),
  });
