/*
 * Hands the app's start to the root component, which runs it and shows how it went.
 */
import { registerRootComponent } from 'expo';
import { BlocObserver } from 'sarvo_bloc';
import { type AppModule, createSarvoCoreApp, type ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { createRoot } from './Root.tsx';
import { zoneGuardedAppRunner } from './zoneGuardedAppRunner.ts';

/** Starts the app: what packages need before all else, then their registrations, then the first screen. */
export function mainRunner(module: AppModule): void {
  zoneGuardedAppRunner((locator) => {
    // Passed on, not called here. The root calls it again on a retry, so each step may run more
    // than once.
    const start = async () => {
      await module.preRegisterDependencies(locator);
      observeBlocs(locator);
      return createSarvoCoreApp(locator, module);
    };
    registerRootComponent(createRoot(start));
  });
}

function observeBlocs(locator: ServiceLocator): void {
  // Looks for the logger at each error, so errors before its registration go unlogged.
  BlocObserver.onError = (error) => locator.getIfRegistered(Logger)?.wtf('Error in bloc delegate', error);
}
