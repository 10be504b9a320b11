import { defineApi, get } from 'sarvo_api';
import { ServiceLocator, token } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { expect, test, vi } from 'vitest';
import { registerApiClients } from './registerApiClients.ts';

test.each([
  ['PromosApi', 'tiro_api_zud'],
  ['EventForwarderApi', 'forwarder_zud'],
  ['LocalizationApi', 'tiro_flag_controlled_base_url_zud'],
  ['OTPv2Api', 'mc_api_zud'],
])('%s is there for whoever asks, over %s', async (name, httpClient) => {
  const api = defineApi(name, { list: get('/list') });
  const locator = new ServiceLocator();
  registerApiClients(locator);
  const send = vi.fn(async (request) => ({ request, status: 200, headers: {}, body: '' }));
  locator.registerSingleton(
    HttpClient,
    { options: { baseUrl: '', headers: {}, timeouts: {} }, send },
    httpClient,
  );
  await locator.get(api).list();
  expect(send).toHaveBeenCalledOnce();
});

test('an API that its own package registered stays, and nothing else is made up', () => {
  const api = defineApi('TokenApi', { refresh: get('/token') });
  const own = { refresh: async () => {} };
  const locator = new ServiceLocator();
  registerApiClients(locator);
  locator.registerSingleton(api, own);
  expect(locator.get(api)).toBe(own);
  expect(locator.isRegistered(token('Logger'))).toBe(false);
});
