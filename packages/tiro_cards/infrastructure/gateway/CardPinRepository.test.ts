/*
 * Changes a PIN through the real repository and gateway wrapper, over a client that answers in the
 * test. A GET gets the key and the other request gets an empty body, each with a status of its
 * own, so either stage can be made to fail alone. The tests then compare how the change ended and
 * how many requests went out.
 */
import { parseJson } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { CardPinRepository } from './CardPinRepository.ts';
import { cardGateway } from './cardGateway.ts';

const baseUrls = { prod: 'https://cards.test/', insider: 'https://test-cards.test/' };

async function change({ keyStatus = 200, status = 200, publicKey = 'key' }) {
  const { client, backEnd } = testClient(({ method }) =>
    method === 'GET'
      ? { status: keyStatus, body: parseJson(JSON.stringify({ publicKey })) }
      : { status, body: '' },
  );
  const repository = new CardPinRepository({
    gateway: cardGateway({ client, baseUrls, users: { isInsider: async () => false } }),
    encryption: {
      // Writes the key into its result, so that the body sent later shows which key was used:
      // '2580' and 'key' give '2580 for key'.
      encryption: async (pin, key) => ({ encryptedPin: `${pin} for ${key}`, encryptedZpk: 'zpk' }),
    },
    logger: recordingLogger(),
  });
  const result = await repository.change('12', 'token', '2580');
  return { end: result.isOk() ? 'done' : result.error.case, requests: backEnd.mock.calls.map(([it]) => it) };
}

test('the PIN goes out encrypted by the key that was given for this one change', async () => {
  const { end, requests } = await change({});
  expect(end).toBe('done');
  expect(requests).toHaveLength(2);
  for (const { headers } of requests) expect(headers['x-otp-token']).toBe('token');
  // The first request asks for the key one segment below the path to which the second sends the
  // PIN.
  expect(`${requests[1]?.path}/sessionKey`).toBe(requests[0]?.path);
  expect(requests[1]?.body).toMatchObject({
    value: { pcid: 12, encryptedPinBlock: '2580 for key', sessionZpkKey: 'zpk', supressFee: true },
  });
});

// The last column counts requests: 1 means that the change stopped before the PIN was sent, 2 that
// the gateway refused it afterwards.
test.each([
  ['no key', { publicKey: '' }, 'unexpected', 1],
  ['no such card', { keyStatus: 404 }, 'cardNotFound', 1],
  ['no such card in the end', { status: 404 }, 'cardNotFound', 2],
  ['a gateway that gives no key now', { keyStatus: 500 }, 'unexpected', 1],
])('%s leaves the PIN as it was, and says so', async (_, answers, end, requests) => {
  const changed = await change(answers);
  expect([changed.end, changed.requests.length]).toEqual([end, requests]);
});

test('nobody knows which PIN is valid after a gateway has failed in the end', async () =>
  expect((await change({ status: 500 })).end).toBe('unanswered'));
