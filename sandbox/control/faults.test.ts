/*
 * Starts one sandbox server and checks over HTTP what faults, repeated calls and foreign origins
 * lead to. Most tests queue a fault through `/sandbox/faults`, call an ordinary path, and look at
 * the answer or the request log. They share the server, so the reset before each one keeps faults
 * and remembered calls from reaching the next.
 */
import { afterAll, beforeEach, expect, it } from 'vitest';
import { createSandbox } from '../createSandbox.ts';
import { settings } from '../settings.ts';

const { url, close } = await createSandbox().listen();
afterAll(close);

const control = (path: string, body: object = {}) =>
  fetch(`${url}/sandbox/${path}`, { method: 'POST', body: JSON.stringify(body) });

// The promise is returned, so that vitest waits for the reset before it starts the test.
beforeEach(() => control('reset'));

it('answers as asked for so many calls, then as usual', async () => {
  await control('faults', { path: '/env-*', times: 2, status: 503, body: { message: 'out' } });
  const answers = [
    await fetch(`${url}/env-config`),
    await fetch(`${url}/env-config`),
    await fetch(`${url}/env-config`),
  ];
  // The first call puts the fault back with one time left, the second uses it up, and the third
  // reaches the service.
  expect(answers.map((it) => it.status)).toEqual([503, 503, 200]);
});

it('answers with a page in place of the back-end, and does nothing', async () => {
  await control('faults', { path: '/users/logout', page: true });
  const answer = await fetch(`${url}/users/logout`, { method: 'POST' });
  // Without a `status` the page comes with 200, so only its content type tells it from a proper
  // answer.
  expect([answer.status, answer.headers.get('Content-Type')]).toEqual([200, 'text/html; charset=UTF-8']);
});

it.each(['request', 'reply'])('cuts the connection of a %s', async (drop) => {
  await control('faults', { path: '/env-config', drop });
  await expect(fetch(`${url}/env-config`)).rejects.toThrow();
  expect((await fetch(`${url}/env-config`)).status).toBe(200);
  const log = await (await fetch(`${url}/sandbox/requests`)).json();
  // The caller sees the same failure both times, but the log tells them apart: a lost request is
  // refused with 503 before its handler runs, a lost reply is cut after the handler has answered
  // 200.
  expect(log.map((it: { status: number }) => it.status)).toEqual([drop === 'reply' ? 200 : 503, 200]);
});

it('does once what a browser sends again by itself, and gives both the first answer', async () => {
  const body = new URLSearchParams({
    grant_type: 'anonymous',
    client_id: settings.clientId,
    client_secret: settings.clientSecret,
    update_claims: 'false',
    includeCurrentUser: 'false',
    session_id: 'guest',
    device_id: 'phone',
  });
  const send = (changes: object = {}) =>
    fetch(`${url}/connect/token`, {
      method: 'POST',
      headers: { traceparent: '00-a1-b1-01', ...changes },
      body,
    });
  // Calls are told apart by the trace id, here `a1` in both, and the `Authorization` header. The
  // differing `b1` and `c2` don't count, so whichever comes second waits for the answer to the
  // other.
  const answers = await Promise.all([send(), send({ traceparent: '00-a1-c2-00' })]);
  const [first, again] = await Promise.all(answers.map((it) => it.text()));
  expect(again).toBe(first);
  // One has another trace id, the other the same id with another `Authorization`; either makes a
  // new key, and so an answer of its own.
  const others = [{ traceparent: '00-a2-b1-01' }, { Authorization: 'Bearer somebody-else' }];
  for (const other of others) expect(await (await send(other)).text()).not.toBe(first);

  await control('faults', { path: '/connect/token', drop: 'connection' });
  const cut = { traceparent: '00-a3-b1-01' };
  await expect(send(cut)).rejects.toThrow();
  // Cutting only the connection leaves the answer stored under its key, and the repeat gets it.
  expect((await send(cut)).status).toBe(answers[0]?.status);
  await control('faults', { path: '/connect/token', drop: 'connection', forget: true });
  const forgotten = { traceparent: '00-a5-b1-01' };
  await expect(send(forgotten)).rejects.toThrow();
  const log = await (await fetch(`${url}/sandbox/requests`)).json();
  await send(forgotten);
  // With `forget` the key is deleted, so the repeat is handled anew and adds an entry to the log.
  expect(await (await fetch(`${url}/sandbox/requests`)).json()).toHaveLength(log.length + 1);
  await control('faults', { path: '/connect/token', drop: 'reply' });
  const lost = { traceparent: '00-a4-b1-01' };
  // A lost reply marks the call itself as cut, so the repeat fails as well, although the first try
  // has used up the fault.
  for (let times = 0; times < 2; times++) await expect(send(lost)).rejects.toThrow();
});

it('answers as the last time while the lender has not noticed what is new', async () => {
  const texts = async () =>
    (await fetch(`${url}/localizations/app/1`, { headers: { 'content-language': 'vi-VN' } })).json();
  const write = (written: object) =>
    fetch(`${url}/sandbox/texts/vi-VN`, { method: 'PUT', body: JSON.stringify(written) });
  await write({ title: 'old' });
  // This read has to come before the fault: a stale answer is the last one stored for the same
  // address, and without one the call would be handled as usual.
  const before = await texts();
  await write({ title: 'new' });
  await control('faults', { path: '/localizations/*', stale: true });
  expect(await texts()).toEqual(before);
  expect(await texts()).not.toEqual(before);
});

it('serves local pages only, errors included', async () => {
  const call = (Origin: string) => fetch(`${url}/users/current`, { headers: { Origin } });
  const local = await call('http://localhost:8081');
  // The header has to be on errors too, or the browser would hide the 401 from the page's script.
  expect([local.status, local.headers.get('Access-Control-Allow-Origin')]).toEqual([
    401,
    'http://localhost:8081',
  ]);
  // This host merely begins with `localhost`, so comparing beginnings would not be enough to
  // refuse it.
  const foreign = await call('https://localhost.example.com');
  expect([foreign.status, foreign.headers.get('Access-Control-Allow-Origin')]).toEqual([403, null]);
});
