import { expect, test, vi } from 'vitest';
import { ChainHttpClient } from './ChainHttpClient.ts';
import { HttpError } from './HttpError.ts';
import { Answer, type HttpInterceptor } from './HttpInterceptor.ts';
import type { HttpRequest, HttpResponse } from './HttpRequest.ts';
import { testRequest } from './testing/testClient.ts';

const reply = (request: HttpRequest, status = 200): HttpResponse => ({
  request,
  status,
  headers: {},
  body: '',
});

function setUp(status: number, special: HttpInterceptor = {}) {
  const log: string[] = [];
  const tracer = (name: string): HttpInterceptor => ({
    onRequest: (request) => {
      log.push(`${name} request`);
      return { ...request, headers: { ...request.headers, [name]: '1' } };
    },
    onResponse: (response) => {
      log.push(`${name} response`);
      return response;
    },
    onError: (error) => {
      log.push(`${name} error`);
      return error;
    },
  });
  const transport = vi.fn(async (request: HttpRequest) => reply(request, status));
  const client = new ChainHttpClient({ baseUrl: '', headers: {}, timeouts: {} }, transport);
  client.interceptors = [tracer('a'), special, tracer('b')];
  return { client, log, transport };
}

test('each phase visits the chain from first to last, the error phase too', async () => {
  const ok = setUp(200);
  const response = await ok.client.send(testRequest());
  expect(ok.log).toEqual(['a request', 'b request', 'a response', 'b response']);
  expect(response.request.headers).toEqual({ a: '1', b: '1' });

  const failing = setUp(500);
  await expect(failing.client.send(testRequest())).rejects.toMatchObject({ kind: 'response', status: 500 });
  expect(failing.log).toEqual(['a request', 'b request', 'a error', 'b error']);
});

test.each([
  ['request', { onRequest: (request) => new Answer(reply(request, 299)) }, 200, ['a request']],
  ['response', { onResponse: ({ request }) => new Answer(reply(request, 299)) }, 200, ['a response']],
  ['error', { onError: ({ request }) => new Answer(reply(request, 299)) }, 500, ['a error']],
] satisfies [string, HttpInterceptor, number, string[]][])(
  'an answer in the %s phase ends the request with that reply',
  async (_, special, status, expected) => {
    const { client, log } = setUp(status, special);
    expect((await client.send(testRequest())).status).toBe(299);
    expect(log.slice(-expected.length)).toEqual(expected);
  },
);

test('an error thrown by an interceptor ends the request, whatever its type', async () => {
  const cause = new Error('no token');
  const { client, log, transport } = setUp(200, {
    onRequest: () => {
      throw cause;
    },
  });
  await expect(client.send(testRequest())).rejects.toMatchObject({ kind: 'other', cause });
  expect(transport).not.toHaveBeenCalled();
  expect(log).toEqual(['a request']);
});

test('a request may name the statuses that it accepts', async () => {
  const { client } = setUp(401);
  expect((await client.send(testRequest({ accepts: [204, 401] }))).status).toBe(401);
  await expect(setUp(200).client.send(testRequest({ accepts: [204, 401] }))).rejects.toThrow(HttpError);
});

test('an error printed or serialised shows no header, no body and no value in its path', async () => {
  const request = testRequest({
    path: '/loans/secret',
    headers: { authorization: 'Bearer secret' },
    body: { kind: 'json', value: { pin: 'secret' } },
  });
  const error = new HttpError('response', request, { response: { ...reply(request, 500), body: 'secret' } });
  expect(error.message).toBe('response 500: GET /loans/{number}');
  expect(JSON.stringify(Object.entries(Object.getOwnPropertyDescriptors(error)))).not.toContain('secret');
});
