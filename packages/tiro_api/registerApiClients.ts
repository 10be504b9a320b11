import type { Api } from 'sarvo_api';
import type { ServiceLocator, Token } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';

type AnyApi = Token<unknown> & Pick<Api<Record<never, never>>, 'httpClient' | 'over'>;

const isApi = (key: Token<unknown>): key is AnyApi => 'httpClient' in key && 'over' in key;

/**
 * Makes every API available that isn't registered by its own package. That happens when somebody asks for it,
 * so that no table of endpoints is loaded for it at start.
 */
export function registerApiClients(locator: ServiceLocator): void {
  locator.registerLate((key) => {
    if (!isApi(key)) return;
    locator.registerLazySingleton(key, () => key.over(locator.get(HttpClient, key.httpClient)));
  });
}
