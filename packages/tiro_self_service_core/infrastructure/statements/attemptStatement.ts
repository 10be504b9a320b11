import type { Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';

/** Asks for bills or statements. Screens offer to try again, whatever the reason of a failure. */
export function attemptStatement<T>(
  locator: ServiceLocator,
  call: () => Promise<T>,
): Promise<Result<T, 'failed'>> {
  const message = 'Unexpected error in statements repository';
  return attempt(call, { unexpected: 'failed', logger: locator.get(Logger), message });
}
