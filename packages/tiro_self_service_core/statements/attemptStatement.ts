/*
 * Runs a call on a product's bill or statement endpoints and gives back a Result, logging through
 * the service's logger. The repositories pass in what statementServices builds from the service
 * locator, or a stand-alone pair of open and logger.
 */
import type { Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import type { OpenCalls, ProductCalls } from '../products/ProductCalls.ts';

export interface StatementServices<F extends keyof ProductCalls> {
  /** Loads the product's calls. */
  readonly open: () => Promise<Pick<ProductCalls, F>>;
  readonly logger: Logger;
}

export const statementServices = <F extends keyof ProductCalls>(
  di: ServiceLocator,
  calls: OpenCalls<F>,
): StatementServices<F> => ({ open: () => calls(di), logger: di.get(Logger) });

/** Asks for bills or statements. Screens offer to try again, whatever the reason of a failure. */
export function attemptStatement<F extends keyof ProductCalls, T>(
  { open, logger }: StatementServices<F>,
  call: (calls: Pick<ProductCalls, F>) => Promise<T>,
): Promise<Result<T, Failure<'unexpected'>>> {
  const message = 'Unexpected error in statements repository';
  // Opening happens inside the attempted function, so calls that fail to load end in the same
  // 'unexpected' failure as a request that fails.
  return attempt(async () => call(await open()), { unexpected: Failure('unexpected'), logger, message });
}
