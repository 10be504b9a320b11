/*
 * Checks calls from their typed arguments to the request that the client gets, and back to the
 * decoded reply, without a network. One small API table covers paths, queries, headers, bodies,
 * forms and raw replies. `setUp` binds it to a client that records each request and answers with a
 * prepared reply. Every test calls `setUp` for itself, so no recorded request is carried over to
 * another.
 */
import type { HttpClient, HttpRequest, HttpResponse } from 'sarvo_http';
import { expect, test } from 'vitest';
import { bytes, file } from '../codec/binary.ts';
import { listOf } from '../codec/collections.ts';
import { fixed, named, required } from '../codec/fields.ts';
import { model } from '../codec/model.ts';
import { oneOf } from '../codec/oneOf.ts';
import { boolean, integer, text } from '../codec/scalars.ts';
import { defineApi } from './defineApi.ts';
import { get, optional, post, raw } from './Endpoint.ts';

const Loan = model({ number: text });

/**
 * No endpoint has a `path` table, so `number` and `plan` take texts or numbers. `page` is fixed
 * and therefore no argument at all.
 */
const LoansApi = defineApi('LoansApi', 'tiro_api_zud', {
  detail: get('/loans/{number}/plans/{plan}/detail', { reply: Loan }),
  list: get('/loans', {
    query: {
      state: listOf(oneOf('active', 'paid')),
      after: text,
      pageSize: required(integer),
      isOpen: boolean,
      page: fixed(1),
    },
    reply: raw(Loan),
  }),
  contract: get('/loans/{number}/contract', {
    headers: { accept: fixed('application/pdf'), flow: named('X-Flow', text) },
    reply: bytes,
  }),
  refresh: post('/loans/refresh'),
  apply: post('/loans', { body: optional(Loan) }),
  connect: post('/connect', { form: { clientId: named('client_id', text), otp: text, isNew: boolean } }),
  upload: post('/upload', { parts: { stage: text, photo: file }, reply: Loan }),
});

/** The requests that went out, and the client that took them. */
function setUp(reply: Partial<HttpResponse> = {}) {
  const sent: HttpRequest[] = [];
  const options = {
    baseUrl: 'https://api.test',
    headers: { 'Content-Type': 'application/json; charset=utf-8', Accept: 'application/json' },
    timeouts: { receive: 25_000 },
  };
  const client: HttpClient = {
    options,
    send: async (request) => {
      sent.push(request);
      // `reply` is spread last, so a test names only what differs: `{ status: 204, body: '' }`
      // keeps the empty headers.
      return { request, status: 200, headers: {}, body: { number: '7' }, ...reply };
    },
  };
  // `options` is the same object that the client holds, so a test can change it after the client
  // was made.
  return { api: LoansApi.over(client), options, sent };
}

// Slashes inside a value are encoded before double ones are merged, so the merging touches only
// the template's own. The empty value first gives `/loans//plans/p/detail`, then loses one slash.
test.each([
  ['1001', '/loans/1001/plans/p/detail'],
  ['a/../../admin', '/loans/a%2F..%2F..%2Fadmin/plans/p/detail'],
  ['1?x=1#y', '/loans/1%3Fx%3D1%23y/plans/p/detail'],
  ['', '/loans/plans/p/detail'],
])('path value "%s" stays one segment', async (number, path) => {
  const { api, sent } = setUp();
  await api.detail({ number, plan: 'p' });
  expect(sent[0]?.path).toBe(path);
});

test('a path value that would lead elsewhere sends nothing', async () => {
  const { api, sent } = setUp();
  // An operation is an async function, so the `RangeError` from building the path arrives as a
  // rejection, not as a throw.
  await expect(api.detail({ number: '..', plan: '..' })).rejects.toThrow(RangeError);
  expect(sent).toEqual([]);
});

test('absent query values are left out, empty and false ones sent, lists repeat their key', async () => {
  const { api, sent } = setUp();
  // Given in another order than the table's: the query has to follow the table, while the list
  // keeps the caller's order, `paid` first.
  await api.list({ pageSize: 20, after: '', isOpen: false, state: ['paid', 'active'] });
  await api.list({ pageSize: 3 });
  expect(sent.map(({ query }) => query.map((pair) => pair.join('=')).join('&'))).toEqual([
    'state=paid&state=active&after=&pageSize=20&isOpen=false&page=1',
    'pageSize=3&page=1',
  ]);
});

test("the endpoint's headers win over the client's, and those over the call's, in any letter case", async () => {
  // `contract` reads its reply with `bytes`, hence the byte array; `refresh` has no reply codec
  // and ignores it.
  const { api, sent } = setUp({ body: new Uint8Array([1]) });
  // The spelling differs on purpose from the client's `Accept` and the table's `accept`: all three
  // must end as one lower-case key.
  const headers = { ACCEPT: 'text/html', 'content-type': 'text/plain', deviceId: '1', 'X-Flow': 'call' };
  await api.contract({ number: '1', flow: '' }, { headers });
  await api.refresh({}, { headers });
  // The GET has no content type, although client and call both name one. The endpoint's empty
  // `flow` still beats the call's `X-Flow`.
  expect(sent[0]?.headers).toEqual({ accept: 'application/pdf', deviceid: '1', 'x-flow': '' });
  expect(sent[1]?.headers).toEqual({
    accept: 'application/json',
    'content-type': 'application/json; charset=utf-8',
    deviceid: '1',
    'x-flow': 'call',
  });
});

test('the call brings its own accepted statuses, values for interceptors and signal', async () => {
  const { api, options, sent } = setUp();
  const { signal } = new AbortController();
  // Changed after `over` has bound the client: the base URL has to be read at each call.
  options.baseUrl = 'https://other.test';
  await api.refresh({}, { accepts: [204, 401], extra: { cache: 'refresh' }, signal });
  expect(sent[0]).toMatchObject({
    baseUrl: 'https://other.test',
    accepts: [204, 401],
    extra: { cache: 'refresh' },
    timeouts: { receive: 25_000 },
  });
  // Identity matters here: an equal but different signal would not abort with the caller's
  // controller.
  expect(sent[0]?.signal).toBe(signal);
});

test('a call without a body sends an empty object, a GET nothing', async () => {
  const { api, sent } = setUp();
  await api.refresh();
  await api.apply();
  // `{}` counts as a given body, so the model writes its absent field as null; a body left out
  // becomes an object without keys.
  await api.apply({ body: {} });
  await api.list({ pageSize: 1 });
  expect(sent.map(({ body }) => body)).toEqual([
    { kind: 'json', value: {} },
    { kind: 'json', value: {} },
    { kind: 'json', value: { number: null } },
    undefined,
  ]);
});

test('forms leave absent fields out and bring their own content type', async () => {
  const { api, sent } = setUp();
  // `otp` is missing and must not show up in the form, while `isNew: false` must arrive as the
  // text 'false'.
  await api.connect({ clientId: 'app', isNew: false });
  await api.upload({ stage: '', photo: { name: 'me.jpg', type: 'image/jpeg', content: new Blob(['x']) } });
  expect(sent[0]?.body).toEqual({ kind: 'form', fields: { client_id: 'app', isNew: 'false' } });
  const body = sent[1]?.body;
  // Narrows the type for the lines below, and fails the test where the body is of another kind.
  if (body?.kind !== 'multipart') throw new Error('No form');
  const photo = body.data.get('photo') as unknown as File;
  expect([body.data.get('stage'), photo.name, photo.type]).toEqual(['', 'me.jpg', 'image/jpeg']);
  // No content type is set, since a multipart one must name the boundary, which is known only once
  // the form is encoded.
  expect(sent.map(({ headers }) => headers['content-type'])).toEqual([undefined, undefined]);
});

test('a raw reply is read by its caller, any other must have a body that fits', async () => {
  const { api } = setUp({ status: 204, body: '' });
  const reply = await api.list({ pageSize: 1 });
  expect(reply.status).toBe(204);
  // Decoding waits for `read()`, so the status above could be read although the body is unusable.
  // `detail` isn't raw and rejects at once.
  expect(() => reply.read()).toThrow('GET /loans: the reply has no body');
  await expect(api.detail({ number: '1', plan: '1' })).rejects.toThrow('the reply has no body');
  await expect(api.refresh()).resolves.toBeUndefined();
  expect((await setUp().api.list({ pageSize: 1 })).read()).toEqual({ number: '7' });
});

test('a call that lacks a value, or brings another, does not compile', () => {
  const { api } = setUp();
  const calls = () => [
    // @ts-expect-error the page size is required
    api.list({ after: '1' }),
    // @ts-expect-error "gone" is no state
    api.list({ pageSize: 1, state: ['gone'] }),
    // @ts-expect-error the path names a plan too
    api.detail({ number: '1' }),
    // @ts-expect-error the page is always the same
    api.list({ pageSize: 1, page: 2 }),
    api.detail({ number: '1', plan: 2 }).then(({ number }) => number?.length),
  ];
  expect(calls).toBeTypeOf('function');
});
