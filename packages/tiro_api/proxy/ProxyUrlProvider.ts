/*
 * Keeps one proxy address in memory and in storage, and gives each registered client a transport
 * made from it. init reads the stored address and changeProxy stores another; both hand it to the
 * clients registered so far. A client may register before or after init, since registering applies
 * the address held at that moment.
 */
import { asText, type KubStorageProvider } from 'kub_storage';
import { token } from 'sarvo_core';
import { type ChainHttpClient, fetchTransport } from 'sarvo_http';

const key = 'proxyUrl';

/** Sends the traffic of every client through a developer's proxy. */
export class ProxyUrlProvider {
  readonly #storage: KubStorageProvider;
  readonly #clients: Pick<ChainHttpClient, 'transport'>[] = [];
  #proxyUrl = '';

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  get proxyUrl(): string {
    return this.#proxyUrl;
  }

  registerZud(client: Pick<ChainHttpClient, 'transport'>): void {
    this.#clients.push(client);
    client.transport = fetchTransport(this.#proxyUrl);
  }

  async init(): Promise<void> {
    this.#use((await this.#storage.get(key, asText)) ?? '');
  }

  /** An empty address sends the traffic straight to the back-end again. */
  async changeProxy(proxyUrl: string): Promise<void> {
    // Storage comes before the clients: if it fails, they stay on the old address.
    if (proxyUrl === '') await this.#storage.delete(key);
    else await this.#storage.insert(key, proxyUrl);
    this.#use(proxyUrl);
  }

  #use(proxyUrl: string): void {
    this.#proxyUrl = proxyUrl;
    for (const client of this.#clients) client.transport = fetchTransport(proxyUrl);
  }
}
export const ProxyUrlProviderToken = token<ProxyUrlProvider>('ProxyUrlProvider');
