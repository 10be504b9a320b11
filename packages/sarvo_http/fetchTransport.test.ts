import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { fetchTransport } from './fetchTransport.ts';
import type { HttpBody, HttpRequest } from './HttpRequest.ts';
import { testRequest } from './testing/testClient.ts';

/** Repeats the request, or does what its path asks for. */
async function serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const { method, url = '', headers } = request;
  let body = '';
  for await (const part of request) body += part;
  if (url === '/silent') return;
  if (url === '/broken') response.setHeader('content-type', 'application/json').end('{"pin": "1234"');
  else if (url === '/text') response.writeHead(404).end('not here');
  else if (url === '/empty') response.setHeader('content-type', 'text/html').end();
  else if (url.startsWith('/page')) {
    const type = decodeURIComponent(url.slice('/page/'.length));
    response.setHeader('content-type', type).end('\n<!DOCTYPE html><title>Sign in to the network</title>');
  } else {
    const seen = { method, url, type: headers['content-type'], token: headers.authorization, body };
    response.setHeader('content-type', 'application/json').end(JSON.stringify(seen));
  }
}

const server = createServer(serve);
let baseUrl = '';

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  baseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const send = (request: Partial<HttpRequest>, relay?: string) =>
  fetchTransport(relay)(testRequest({ baseUrl, ...request }));

test('address, query and headers travel as given', async () => {
  const response = await send({
    path: '/v2/loans',
    query: [
      ['ids', '1'],
      ['ids', 'a&b=ă'],
      ['search by', 'a b+c%20'],
    ],
    headers: { authorization: 'Bearer t' },
  });
  expect(response.body).toMatchObject({
    method: 'GET',
    url: '/v2/loans?ids=1&ids=a%26b%3D%C4%83&search+by=a+b%2Bc%2520',
    token: 'Bearer t',
  });
});

const form = new FormData();
form.set('uuid', '7');

test.each<[HttpBody, type: string, text: string]>([
  [{ kind: 'json', value: { id: 5 } }, 'application/json; charset=utf-8', '{"id":5}'],
  [{ kind: 'form', fields: { scope: 'a b' } }, 'application/x-www-form-urlencoded', 'scope=a+b'],
  [{ kind: 'bytes', bytes: new Uint8Array([65]), contentType: 'application/gzip' }, 'application/gzip', 'A'],
  [{ kind: 'multipart', data: form }, 'multipart/form-data; boundary=', 'name="uuid"\r\n\r\n7'],
])('a $kind body is encoded and declared', async (body, type, text) => {
  const response = await send({ method: 'POST', path: '/upload', body });
  expect(response.body).toMatchObject({
    type: expect.stringContaining(type),
    body: expect.stringContaining(text),
  });
});

test('every status is a reply, and what is not declared as JSON stays text', async () => {
  expect(await send({ path: '/text' })).toMatchObject({ status: 404, body: 'not here' });
});

test('broken JSON fails without quoting the reply, and is fine where nobody reads it', async () => {
  const error = await send({ path: '/broken' }).catch((thrown: Error) => thrown);
  expect(error).toMatchObject({ kind: 'other', cause: undefined, message: 'other 200: GET /loans/{number}' });
  expect(await send({ path: '/broken', responseType: 'none' })).toMatchObject({ status: 200 });
});

test.each(['json', 'none', 'bytes'] as const)(
  'a page with status 200 is no answer of the back-end where %s is expected',
  async (responseType) => {
    const failure = { kind: 'connection', status: 200, response: { body: '' } };
    await expect(send({ path: '/page/text%2Fhtml', responseType })).rejects.toMatchObject(failure);
  },
);

test('a page is known however it is declared, and an empty reply is none', async () => {
  for (const path of ['/page/application%2Fjson', '/page/text%2Fplain'])
    await expect(send({ path, responseType: 'none' })).rejects.toMatchObject({ kind: 'connection' });
  expect(await send({ path: '/empty', responseType: 'none' })).toMatchObject({ status: 200, body: '' });
});

test('a back-end that cannot be reached is told from one that answers badly', async () => {
  await expect(send({ baseUrl: 'http://127.0.0.1:1/' })).rejects.toMatchObject({ kind: 'connection' });
});

test('a request can be called off with a reason, before and while it runs', async () => {
  const controller = new AbortController();
  const running = send({ path: '/silent', signal: controller.signal });
  setTimeout(() => controller.abort('left the screen'), 20);
  await expect(running).rejects.toMatchObject({ kind: 'cancel', cause: 'left the screen' });
  await expect(send({ signal: controller.signal })).rejects.toMatchObject({ kind: 'cancel' });
});

test('a relay gets the whole address', async () => {
  const response = await send({ baseUrl: 'https://api.test/', path: '/loans' }, new URL(baseUrl).host);
  expect(response.body).toMatchObject({ url: '/https://api.test/loans' });
});
