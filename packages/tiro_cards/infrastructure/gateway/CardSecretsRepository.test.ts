/*
 * Plays the gateway's side of revealing card data: it takes the public key out of the request,
 * encrypts number and CVV by it, and lets the repository decrypt them. Both ways of making a key
 * run through the same test, the phone's on Node's crypto. Further tests cover the address for
 * staff and the answers that must end as failures.
 */
import { constants, createPublicKey, generateKeyPairSync, publicEncrypt } from 'node:crypto';
import { parseJson } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { CardSecretsRepository } from './CardSecretsRepository.ts';
import { cardGateway } from './cardGateway.ts';
import { createAnswerKey as createOnPhone } from './createAnswerKey.ts';
import { createAnswerKey as createInBrowser } from './createAnswerKey.web.ts';

// It has the same interface as Node's own.
vi.mock('react-native-quick-crypto', () => import('node:crypto'));

const baseUrls = { prod: 'https://cards.test/', insider: 'https://test-cards.test/' };

/**
 * Reads the key as Base64 of DER in SPKI form, which both key makers must therefore produce. The
 * padding must be the one they decrypt with.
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
  const { client, backEnd } = testClient(({ body }) => {
    // Without a JSON body there is no key, and `answer` gets an empty string instead.
    const sent = body?.kind === 'json' ? (body.value as { base64EncodedPublicKey: string }) : undefined;
    return { status, body: parseJson(JSON.stringify(answer(sent?.base64EncodedPublicKey ?? ''))) };
  });
  const gateway = cardGateway({ client, baseUrls, users: { isInsider: async () => isInsider } });
  const repository = new CardSecretsRepository({ gateway, createKey, logger: recordingLogger() });
  return { backEnd, reveal: () => repository.reveal('12', 'token') };
}

const secrets = (key: string) => ({ pan: encryptFor(key, '5200001234564018'), cvv: encryptFor(key, '123') });

/**
 * Only the public half is used. What is encrypted by it can't be read with the key that the
 * repository makes.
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
    // The body holds nothing but the public key, so two different bodies prove that the second
    // call made a new pair.
    expect(first?.body).not.toEqual(second?.body);
    // Checks only that it fails, since decrypting by the wrong key may either throw or give
    // nonsense.
    expect((await open(() => secrets(foreignKey), { createKey }).reveal()).isErr()).toBe(true);
  },
);

test('staff ask the gateway for tests', async () => {
  const { reveal, backEnd } = open(secrets, { isInsider: true });
  await reveal();
  expect(backEnd.mock.calls[0]?.[0].baseUrl).toBe(baseUrls.insider);
});

// The two answers with status 404 differ only in the name of the error, and just one of them means
// that the card is unknown.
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
