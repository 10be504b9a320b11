// @vitest-environment happy-dom
import { ok } from 'neverthrow';
import { HttpClient, type HttpRequest } from 'sarvo_http';
import { IEnumerationsRepository } from 'sarvo_shared_core';
import { testServices } from 'tiro_api/testing';
import { afterEach, expect, it, vi } from 'vitest';
import { contactUsRepository } from './contactUsRepository.ts';
import { documentFiles } from './documentFiles.ts';
import { documentsRepository } from './documentsRepository.ts';

// Some tests replace the global fetch; without this the stub would leak into the next test.
afterEach(() => void vi.unstubAllGlobals());

const headers = { 'content-type': 'application/json' };

/**
 * Lets a test give just the body, computed from the request, while the JSON content type is added
 * to each reply.
 */
const setUp = (respond: (request: HttpRequest) => unknown) =>
  testServices((request) => ({ headers, body: respond(request) as never }));

it('reads all questions of a topic, in order, however many pages they fill', async () => {
  const all = Array.from({ length: 250 }, (_, index) => ({ id: String(index), localizedTitle: 'Q' }));
  const { di, backEnd } = setUp(({ query }) => {
    // The query is a list of pairs, so it is made into an object first. Page 3 then yields
    // slice(200, 300), which holds the last 50 of the 250 questions.
    const page = Number(Object.fromEntries(query).page);
    return { page, pageSize: 100, totalCount: all.length, items: all.slice((page - 1) * 100, page * 100) };
  });
  const faqs = await documentsRepository(di).getFaqDocuments('repayment');
  expect(faqs.unwrapOr([]).map(({ id }) => id)).toEqual(all.map(({ id }) => id));
  // Three entries prove two things at once: 250 questions take exactly three requests, and each
  // carries the language.
  expect(backEnd.mock.calls.map(([{ headers }]) => headers['content-language'])).toEqual(
    Array(3).fill('vi-VN'),
  );
});

// The items arrive as c, a, b. The one without an orderNum comes first, then 1, then 3. The type
// 'new' is not among the known channels, so its key falls back to an empty string.
it('lists the ways to reach the lender in the order that the back-end wants', async () => {
  const { di } = setUp(() => ({
    items: [
      { id: 'c', channelTypeId: '1', channelValue: '1900', orderNum: 3 },
      { id: 'a', channelTypeId: 'new', channelValue: 'example.com' },
      { id: 'b', channelTypeId: '1', orderNum: 1 },
    ],
  }));
  const phone = { id: '1', key: 'phone_channel', title: 'Phone', imageUrl: 'https://example.com/1' };
  di.registerSingleton(IEnumerationsRepository, {
    getCommunicationChannels: async () => ok({ items: [phone] }),
  } as unknown as IEnumerationsRepository);
  const channels = (await contactUsRepository(di).getCommunicationChannels()).unwrapOr([]);
  expect(channels.map(({ id, key }) => [id, key])).toEqual([
    ['a', ''],
    ['b', 'phone_channel'],
    ['c', 'phone_channel'],
  ]);
});

it('sends the customer’s token for documents of the lender only, and takes others over https only', async () => {
  const { di } = setUp(() => ({}));
  // Stands in for the client's send and returns bytes, since the loader rejects a body of another
  // type.
  const send = vi.fn(async (_request: HttpRequest) => ({ body: new Uint8Array([1]) }));
  const options = { baseUrl: 'https://api.test/v1/', headers: { authorization: 'Bearer x' }, timeouts: {} };
  di.registerSingleton(HttpClient, { options, send } as unknown as HttpClient, 'tiro_api_zud');
  const fetched = vi.fn(async (..._args: unknown[]) => new Response('text'));
  vi.stubGlobal('fetch', fetched);
  const files = documentFiles(di);

  await files.load('/files/a.pdf?version=2');
  // The address is split up again for the client: origin, path below the base, and query as pairs.
  expect(send.mock.calls[0]?.[0]).toMatchObject({
    baseUrl: 'https://api.test',
    path: '/v1/files/a.pdf',
    query: [['version', '2']],
  });
  await files.load('https://elsewhere.test/b.pdf');
  // Plain http is refused before fetch is called, which is why the list of fetches below holds one
  // entry.
  expect((await files.load('http://elsewhere.test/b.pdf')).isErr()).toBe(true);
  expect(send).toHaveBeenCalledOnce();
  // The exact match also shows that no headers, and so no authorization, go to the other host.
  expect(fetched.mock.calls).toEqual([[new URL('https://elsewhere.test/b.pdf'), { credentials: 'omit' }]]);
});

it('reads a document that came with the app without asking the lender', async () => {
  const { di } = setUp(() => ({}));
  const send = vi.fn();
  // The options are empty on purpose: a packaged file must be answered before the base address is
  // needed.
  di.registerSingleton(HttpClient, { options: {}, send } as unknown as HttpClient, 'tiro_api_zud');
  // What a web server may send for a missing file: status 200 with an HTML page. The loader must
  // treat it as a failure, as 'assets/gone.md' checks below.
  const page = () => new Response('<html>', { headers: { 'content-type': 'text/html' } });
  const files: Record<string, () => Response> = { '/assets/terms.md': () => new Response('# Terms') };
  vi.stubGlobal('fetch', async (url: URL) => (files[url.pathname] ?? page)());
  const text = (await documentFiles(di).load('assets/terms.md')).map((bytes) =>
    new TextDecoder().decode(bytes),
  );
  expect(text.unwrapOr('')).toBe('# Terms');
  expect((await documentFiles(di).load('assets/gone.md')).isErr()).toBe(true);
  expect(send).not.toHaveBeenCalled();
});
