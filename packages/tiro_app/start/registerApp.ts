import { DocumentStoreMigrationToken, SecureStorageKeyMigration, StorageService } from 'kub_storage';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { BlocObserver } from 'sarvo_bloc';
import { createSarvoCoreApp, ErrorObserver, ServiceLocator } from 'sarvo_core';
import { consoleOutput, SarvoLogger } from 'sarvo_shared';
import { Logger } from 'sarvo_shared_core';
import { tiroProdModule } from '../markets/vn.ts';
import { onUncaughtError } from './uncaughtErrors';

/** Errors that only a mistake in the program raises. */
const programErrors = [TypeError, RangeError, ReferenceError, SyntaxError];

const locator = new ServiceLocator();
let registering: Promise<ComponentType> | undefined;

/** Only phones have stores to take over. */
const hasEarlierReleases = Platform.OS !== 'web';

/** What nothing catches is logged, and the app goes on. */
function logUncaught(error: unknown): void {
  if (!(error instanceof Error)) return;
  const kind = programErrors.some((type) => error instanceof type) ? 'error' : 'exception';
  locator.getIfRegistered(Logger)?.wtf(`Zone level ${kind}`, error);
}
onUncaughtError(logUncaught);
ErrorObserver.onError = logUncaught;
BlocObserver.onError = (error) => locator.getIfRegistered(Logger)?.wtf('Error in bloc delegate', error);

/**
 * Opens what packages need before all else, and lets them register. That happens once, whoever comes first: the
 * customer, or a message that needs no screen.
 */
export function registerApp(): Promise<ComponentType> {
  registering ??= register().catch((error) => {
    registering = undefined;
    throw error;
  });
  return registering;
}

async function register(): Promise<ComponentType> {
  await StorageService.initialize();
  if (hasEarlierReleases) await new SecureStorageKeyMigration(new SarvoLogger('i', consoleOutput)).run();
  await tiroProdModule.preRegisterDependencies(locator);
  if (hasEarlierReleases) await locator.get(DocumentStoreMigrationToken).run();
  return createSarvoCoreApp(locator, tiroProdModule);
}
