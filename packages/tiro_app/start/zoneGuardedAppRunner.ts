import { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { onUncaughtError } from './uncaughtErrors';

/** Errors that only a mistake in the program raises. */
const programErrors = [TypeError, RangeError, ReferenceError, SyntaxError];

/** Runs the app so that no error goes unheard: what nothing catches is logged, and the app goes on. */
export function zoneGuardedAppRunner(body: (locator: ServiceLocator) => void): void {
  const locator = new ServiceLocator();
  const report = (error: unknown) => {
    if (!(error instanceof Error)) return;
    const kind = programErrors.some((type) => error instanceof type) ? 'error' : 'exception';
    locator.getIfRegistered(Logger)?.wtf(`Zone level ${kind}`, error);
  };
  onUncaughtError(report);
  body(locator);
}
