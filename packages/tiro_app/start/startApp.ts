import { DocumentStoreMigrationToken, SecureStorageKeyMigration, StorageService } from 'kub_storage';
import type { ComponentType } from 'react';
import { BlocObserver } from 'sarvo_bloc';
import { createSarvoCoreApp, ErrorObserver, SarvoCore, ServiceLocator } from 'sarvo_core';
import { consoleOutput, SarvoLogger } from 'sarvo_shared';
import { Logger } from 'sarvo_shared_core';
import { installFonts } from '../fonts/installFonts';
import { tiroProdModule } from '../markets/vn.ts';
import { prepareFirstScreen } from '../presentation/redirects.ts';
import { startShell } from '../shell/startShell.ts';
import { onUncaughtError } from './uncaughtErrors';
// The kit's widgets are evaluated when they are first drawn: too late to fetch their texts.
import 'sarvo_ui/texts';
import 'sarvo_ui_components/texts';

/** Errors that only a mistake in the program raises. */
const programErrors = [TypeError, RangeError, ReferenceError, SyntaxError];

const locator = new ServiceLocator();

/** What nothing catches is logged, and the app goes on. */
function logUncaught(error: unknown): void {
  if (!(error instanceof Error)) return;
  const kind = programErrors.some((type) => error instanceof type) ? 'error' : 'exception';
  locator.getIfRegistered(Logger)?.wtf(`Zone level ${kind}`, error);
}
onUncaughtError(logUncaught);
ErrorObserver.onError = logUncaught;
BlocObserver.onError = (error) => locator.getIfRegistered(Logger)?.wtf('Error in bloc delegate', error);

/** Opens what packages need before all else, then lets them register. */
export async function startApp(): Promise<ComponentType> {
  installFonts();
  await StorageService.initialize();
  await new SecureStorageKeyMigration(new SarvoLogger('i', consoleOutput)).run();
  await tiroProdModule.preRegisterDependencies(locator);
  await locator.get(DocumentStoreMigrationToken).run();
  const App = createSarvoCoreApp(locator, tiroProdModule);
  startShell(SarvoCore.I);
  void prepareFirstScreen(SarvoCore.I);
  return App;
}
