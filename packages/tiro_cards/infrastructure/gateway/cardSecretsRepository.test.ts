/*
 * Tests revealing card data and changing a PIN, with the repository built from a service locator
 * as in the app. The back-end is a function in the test that sees each request and chooses the
 * answer. For revealing, it encrypts by the key it was sent, so the whole way there and back is
 * run. For the PIN, it answers the GET for a key and the request after it separately, and the
 * number of requests shows how far a change got.
 */
import { constants, createPublicKey, generateKeyPairSync, publicEncrypt } from 'node:crypto';
import { parseJson } from 'sarvo_http';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { testServices } from 'tiro_api/testing';
import { expect, test, vi } from 'vitest';
import { CardsSettingsToken } from '../../domain/CardsSettings.ts';
import { cardSecretsRepository } from './cardSecretsRepository.ts';
import { createAnswerKey as createOnPhone } from './createAnswerKey.ts';
import { createAnswerKey as createInBrowser } from './createAnswerKey.web.ts';

// It has the same interface as Node's own.
vi.mock('react-native-quick-crypto', () => import('node:crypto'));
// The repository imports this module itself and isn't handed it, so it has to be replaced here.
// Vitest moves the call above the imports, which is why it works from this place.
vi.mock('sarvo_auth/pinEncryption', () => ({
  pinEncryption: {
    // The result names the key, so that a test can tell by which one the PIN was encrypted.
    encryption: async (pin: string, key: string) => ({
      encryptedPin: `${pin} for ${key}`,
      encryptedZpk: 'zpk',
    }),
  },
}));

const baseUrls = { prod: 'https://cards.test/', insider: 'https://test-cards.test/' };

/**
 * Registers what the repository looks up when it opens the gateway: the addresses, and whether the
 * user is staff. Both objects hold just the members that are used, hence the casts.
 */
function services(respond: Parameters<typeof testServices>[0], isInsider = false) {
  const { di, backEnd } = testServices(respond);
  di.registerSingleton(CardsSettingsToken, { cmsgBaseUrl: baseUrls } as never);
  di.registerSingleton(ICurrentUserRepository, { isInsider: async () => isInsider } as never);
  return { di, backEnd };
}

/**
 * Does what the gateway has to do: decode the Base64, read it as a DER key in SPKI form, and
 * encrypt with the padding that the key makers expect.
 */
function encryptFor(publicKey: string, secret: string): string {
  const key = createPublicKey({ key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' });
  return publicEncrypt({ key, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(secret)).toString('base64');
}

/** A gateway that answers with what `answer` makes of the key that was sent. */
function open(
  answer: (publicKey: string) => object,
  { status = 200, isInsider = false, createKey = createInBrowser } = {},
) {
  const { di, backEnd } = services(({ body }) => {
    const sent = body?.kind === 'json' ? (body.value as { base64EncodedPublicKey: string }) : undefined;
    // The key goes to `answer` as it came, or as an empty string if the request had no JSON body.
    return { status, body: parseJson(JSON.stringify(answer(sent?.base64EncodedPublicKey ?? ''))) };
  }, isInsider);
  return { backEnd, reveal: () => cardSecretsRepository(di, createKey).reveal('12', 'token') };
}

/**
 * Number and CVV are encrypted separately, as the repository decrypts them one by one.
 */
const secrets = (key: string) => ({ pan: encryptFor(key, '5200001234564018'), cvv: encryptFor(key, '123') });

/**
 * Nobody here holds the private half, so this key serves for answers that were meant for somebody
 * else.
 */
const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const foreignKey = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');

test.each([
  ['phones', createOnPhone],
  ['browsers', createInBrowser],
])(
  'on %s, holders read what was encrypted for them alone, by a key that is made for each answer',
  async (_, createKey) => {
    const { reveal, backEnd } = open(secrets, { createKey });
    expect((await reveal())._unsafeUnwrap()).toEqual({ pcid: '12', number: '5200001234564018', cvv: '123' });
    await reveal();
    const [first, second] = backEnd.mock.calls.map(([request]) => request);
    expect(first).toMatchObject({ baseUrl: baseUrls.prod, headers: { 'x-otp-token': 'token' } });
    // Card and token are the same in both calls, and the body carries only the public key. If the
    // bodies differ, the key was made anew.
    expect(first?.body).not.toEqual(second?.body);
    // Whether the wrong key throws or yields unreadable text is left open, as either must end in a
    // failure.
    expect((await open(() => secrets(foreignKey), { createKey }).reveal()).isErr()).toBe(true);
  },
);

test('staff ask the gateway for tests', async () => {
  const { reveal, backEnd } = open(secrets, { isInsider: true });
  await reveal();
  expect(backEnd.mock.calls[0]?.[0].baseUrl).toBe(baseUrls.insider);
});

// The columns are the answer, its status and the expected failure. A 404 becomes 'cardNotFound'
// only with the matching error name, and a 200 without CVV is still a failure.
test.each([
  ['without CVV', (key: string) => ({ pan: secrets(key).pan }), 200, 'unexpected'],
  ['no card by that number', () => ({ error: 'CardNotFoundException' }), 404, 'cardNotFound'],
  [
    'not found for another reason',
    () => ({ error: 'MethodArgumentTypeMismatchException' }),
    404,
    'unexpected',
  ],
  ['a refused code', () => ({ error: 'KubOtpValidationException' }), 403, 'unexpected'],
])('an answer %s is a failure', async (_, answer, status, failure) => {
  expect((await open(answer, { status }).reveal())._unsafeUnwrapErr().case).toBe(failure);
});

/**
 * `keyStatus` is for the question for a key and `status` for the change itself, so that each can
 * fail while the other succeeds.
 */
async function changePin({ pcid = '12', keyStatus = 200, status = 200, publicKey = 'key' }) {
  const { di, backEnd } = services(({ method }) =>
    method === 'GET'
      ? { status: keyStatus, body: parseJson(JSON.stringify({ publicKey })) }
      : { status, body: '' },
  );
  const result = await cardSecretsRepository(di).changePin(pcid, 'token', '2580');
  // A failure is told by its case, and the requests are kept to be counted.
  return { end: result.isOk() ? 'done' : result.error.case, requests: backEnd.mock.calls.map(([it]) => it) };
}

test('the PIN goes out encrypted by the key that was given for this one change', async () => {
  const { end, requests } = await changePin({});
  expect(end).toBe('done');
  expect(requests).toHaveLength(2);
  // The gateway wants it, though the question has no body.
  expect(requests[0]?.headers['content-type']).toBe('application/json');
  for (const { headers } of requests) expect(headers['x-otp-token']).toBe('token');
  // Pins down both the order and the paths: first the key, from a path below the change's own,
  // then the change.
  expect(`${requests[1]?.path}/sessionKey`).toBe(requests[0]?.path);
  // The identifier was passed as the text '12' but goes out as the number 12.
  expect(requests[1]?.body).toMatchObject({
    value: { pcid: 12, encryptedPinBlock: '2580 for key', sessionZpkKey: 'zpk', supressFee: true },
  });
});

// The last column is the number of requests. '12a' is turned down before anything is sent, a
// missing key stops the change after 1, and a refused change has used 2.
test.each([
  ["a card that the gateway can't know", { pcid: '12a' }, 'unexpected', 0],
  ['no key', { publicKey: '' }, 'unexpected', 1],
  ['no such card', { keyStatus: 404 }, 'cardNotFound', 1],
  ['no such card in the end', { status: 404 }, 'cardNotFound', 2],
  ['a gateway that gives no key now', { keyStatus: 500 }, 'unexpected', 1],
])('%s leaves the PIN as it was, and says so', async (_, answers, end, requests) => {
  const changed = await changePin(answers);
  expect([changed.end, changed.requests.length]).toEqual([end, requests]);
});

// The key was given here, so the PIN was on its way when the gateway failed. That must not be
// reported like a change that never left.
test('nobody knows which PIN is valid after a gateway has failed in the end', async () =>
  expect((await changePin({ status: 500 })).end).toBe('unanswered'));
