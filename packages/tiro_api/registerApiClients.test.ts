/*
 * Checks the late registration of APIs with a real locator: one that is asked for is built over
 * the HTTP client of its name, and one that was registered by itself is handed out as it is.
 */
import { defineApi, get } from 'sarvo_api';
import { ServiceLocator, token } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { expect, test, vi } from 'vitest';
import { registerApiClients } from './registerApiClients.ts';

test('an API is there for whoever asks, over the client that it names', async () => {
  const api = defineApi('OTPv2Api', 'mc_api_zud', { list: get('/list') });
  const locator = new ServiceLocator();
  registerApiClients(locator);
  const send = vi.fn(async (request) => ({ request, status: 200, headers: {}, body: '' }));
  const client = { options: { baseUrl: '', headers: {}, timeouts: {} }, send };
  // May follow registerApiClients, because the client is looked up when the API is first asked
  // for.
  locator.registerSingleton(HttpClient, client, 'mc_api_zud');
  await locator.get(api).list();
  expect(send).toHaveBeenCalledOnce();
});

test('an API that its own package registered stays, and nothing else is made up', () => {
  const api = defineApi('TokenApi', 'identity_refresh_api_zud', { refresh: get('/token') });
  const own = { refresh: async () => {} };
  const locator = new ServiceLocator();
  registerApiClients(locator);
  locator.registerSingleton(api, own);
  expect(locator.get(api)).toBe(own);
  // A plain token has no httpClient and no over, so the late registration passes it by.
  expect(locator.isRegistered(token('Logger'))).toBe(false);
});
