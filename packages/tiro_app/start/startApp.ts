import { reloadAppAsync } from 'expo';
import { DocumentStoreMigrationToken, SecureStorageKeyMigration, StorageService } from 'kub_storage';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { BlocObserver } from 'sarvo_bloc';
import { createSarvoCoreApp, ErrorObserver, SarvoCore, ServiceLocator } from 'sarvo_core';
import { consoleOutput, SarvoLogger } from 'sarvo_shared';
import { Logger } from 'sarvo_shared_core';
import { installFonts } from '../fonts/installFonts';
import { tiroProdModule } from '../markets/vn.ts';
import { prepareFirstScreen } from '../presentation/redirects.ts';
import { startShell } from '../shell/startShell.ts';
import { openFirstScreen } from './openFirstScreen.ts';
import { onUncaughtError } from './uncaughtErrors';
// The kit's widgets are evaluated when they are first drawn: too late to fetch their texts.
import 'sarvo_ui/texts';
import 'sarvo_ui_components/texts';

/** Errors that only a mistake in the program raises. */
const programErrors = [TypeError, RangeError, ReferenceError, SyntaxError];

const locator = new ServiceLocator();
let hasRegistered = false;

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

/** Opens what packages need before all else, lets them register, and leads the customer to the first screen. */
export async function startApp(): Promise<ComponentType> {
  if (hasRegistered) return startAnew();
  fetchKit();
  installFonts();
  await StorageService.initialize();
  if (hasEarlierReleases) await new SecureStorageKeyMigration(new SarvoLogger('i', consoleOutput)).run();
  await tiroProdModule.preRegisterDependencies(locator);
  if (hasEarlierReleases) await locator.get(DocumentStoreMigrationToken).run();
  hasRegistered = true;
  const App = createSarvoCoreApp(locator, tiroProdModule);
  const isPrepared = prepareFirstScreen(SarvoCore.I);
  startShell(SarvoCore.I);
  // The splash is on screen already, and React draws the first screen at once.
  await Promise.all([openFirstScreen(SarvoCore.I), isPrepared]);
  return App;
}

/** Half an app is running, and holds the stores. */
function startAnew(): Promise<never> {
  void reloadAppAsync();
  return new Promise(() => {});
}

/** What every screen is drawn with, and what tells that there will be none, load while the services start. */
function fetchKit(): void {
  for (const part of [import('sarvo_ui_components'), import('../presentation/showStartProblem.tsx')]) {
    part.catch(() => {}); // Whoever needs it tries again.
  }
}
