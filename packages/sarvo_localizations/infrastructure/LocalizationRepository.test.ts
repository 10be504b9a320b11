/*
 * Drives the real repository, storage class and LocalizationApi over a `send` function that
 * answers in place of the network. The first tests cover how a reply becomes texts or a failure,
 * the last ones what a restart finds in the storage. The logger is shared, so the test that checks
 * its lines empties it first.
 */
import { type KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { ChainHttpClient, HttpError, type HttpRequest, type HttpResponse } from 'sarvo_http';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { LocalizationApi } from 'selfcareapi/localizations';
import { expect, test, vi } from 'vitest';
import { LocaleInfo } from '../domain/LocaleInfo.ts';
import { LocalizationDataStorage } from './LocalizationDataStorage.ts';
import { LocalizationRepository } from './LocalizationRepository.ts';

const logger = recordingLogger();

type Send = (request: HttpRequest) => Promise<HttpResponse>;

/**
 * Two calls with the same `storage` act like a restart: new objects over the same stored data.
 */
function repository(send: Send, storage = newStorage()) {
  const api = LocalizationApi.over(new ChainHttpClient({ baseUrl: '', headers: {}, timeouts: {} }, send));
  return new LocalizationRepository(api, new LocalizationDataStorage(storage), logger);
}
const newStorage = (): KubStorageProvider => new ReactiveInMemoryStorageProvider(logger);
/**
 * The etag has its quotes, as in HTTP; the repository takes them off, which gives 'abc' below.
 */
const reply =
  (body: HttpResponse['body'], status = 200): Send =>
  async (request) => ({ request, status, headers: { etag: '"abc"' }, body });

test('texts are asked for by application, version and language', async () => {
  const texts = { 'sarvo_shared.error': 'X', 'tiro_ui.app_title': 'Z' };
  const send = vi.fn(reply({ texts }));
  const content = await repository(send).getLocalization('tiro', 'vi-VN', '1.0');
  expect(send.mock.lastCall?.[0]).toMatchObject({
    path: '/localizations/tiro/1.0',
    headers: { 'if-none-match': '', 'content-language': 'vi-VN' },
  });
  expect(content._unsafeUnwrap()).toEqual({
    etag: 'abc',
    contentLanguage: 'vi-VN',
    translations: texts,
  });
});

// Without a `logged` entry the log has to stay empty, even for a 500 or a broken connection.
test.each<[string, Send, string, logged?: string]>([
  ['an empty reply', reply(''), 'notFound'],
  ['a 404', reply('', 404), 'notFound'],
  ['a 304', reply('', 304), 'notModified'],
  ['a 500', reply('', 500), 'unexpected'],
  ['a list of texts', reply({ texts: ['a'] }), 'parseError', 'Failed to parse response from server.'],
  ['a number among them', reply({ texts: { a: 1 } }), 'parseError', 'Failed to parse response from server.'],
  [
    'a broken connection',
    async (request) => {
      throw new HttpError('connection', request);
    },
    'unexpected',
  ],
])('%s is a failure', async (_, send, failure, logged) => {
  logger.lines.length = 0;
  const content = await repository(send).getLocalization('tiro', 'vi-VN', '1.0');
  expect(content._unsafeUnwrapErr().case).toBe(failure);
  expect(logger.lines).toEqual(logged ? [expect.stringContaining(logged)] : []);
});

// The first choice is the app's, so only `now` remembers it. The second is the customer's and is
// stored. The third is the app's again, yet it is stored, since this run has already seen a choice
// of the customer.
test("only the customer's own choice outlives the run, and every choice after it", async () => {
  const storage = newStorage();
  const afterRestart = () => repository(reply('', 500), storage).loadSelectedLocale();
  const now = repository(reply('', 500), storage);

  await now.setLocale(new LocaleInfo('vi', 'VN'), false);
  expect([await now.loadSelectedLocale(), await afterRestart()]).toEqual([new LocaleInfo('vi', 'VN'), null]);
  await now.setLocale(new LocaleInfo('en', 'VN'), true);
  expect(await afterRestart()).toEqual(new LocaleInfo('en', 'VN'));
  await now.setLocale(new LocaleInfo('vi', 'VN'), false);
  expect(await afterRestart()).toEqual(new LocaleInfo('vi', 'VN'));
});

// The JSON breaks off and cannot be parsed. A fresh repository has no latest locale to fall back
// on either, so null is left.
test('an unreadable choice counts as none', async () => {
  const storage = newStorage();
  await storage.insert('SelectedLocale', '{"languageCode"');
  expect(await repository(reply('', 500), storage).loadSelectedLocale()).toBeNull();
});
