/*
 * Holds the proxy address as the state of a screen: init copies the address in use from the
 * provider, and setProxy has the provider change it before showing it.
 */
import { Cubit } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { ProxyUrlProvider } from './ProxyUrlProvider.ts';

/** The proxy address as its settings screen shows it. */
export class ProxyCubit extends Cubit<string> {
  readonly #provider: ProxyUrlProvider;

  constructor(provider: ProxyUrlProvider) {
    super('');
    this.#provider = provider;
  }

  init(): void {
    this.emit(this.#provider.proxyUrl);
  }

  async setProxy(proxyUrl: string): Promise<void> {
    // Awaited first, so that an address whose storing failed is not shown as the one in use.
    await this.#provider.changeProxy(proxyUrl);
    this.emit(proxyUrl);
  }
}
export const ProxyCubitToken = token<ProxyCubit>('ProxyCubit');
