/*
 * Tests the ID card flow from the pictures handed to read() to the step, messages and deletions
 * that follow. The cubit runs with the real readings and attempt counter, while the back-end
 * answers from a scripted list of replies. Each test calls setUp() for a cubit and storage of its
 * own, then checks the state along with the recorded messages, deleted pictures and request paths.
 */
import { KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { HttpError, parseJson } from 'sarvo_http';
import { ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { settled, testFlags } from 'sarvo_shared_core/testing';
import { testServices } from 'tiro_api/testing';
import type { InnovatricsIdCardArguments } from 'tiro_domain';
import { afterEach, expect, test, vi } from 'vitest';
import { type DocumentTypeItem, usualCard } from '../../domain/cards/CardReading.ts';
import { cardAttempts } from '../../infrastructure/CaptureAttempts.ts';
import { cardReadings } from '../../infrastructure/cards/cardReadings.ts';
import { IdCardCubit } from './IdCardCubit.ts';

/**
 * The spaces around the name let the first test show that they are trimmed.
 */
const readable = { imageId: 'new', idNumber: '079188000003', fullName: ' Trịnh Ngọc Lan ', statusCode: 200 };
/**
 * This statusCode is part of the body and independent of the HTTP status, which is 422 in
 * `refused`.
 */
const blurred = { imageId: 'blurred', statusCode: 404, statusMessage: 'Ảnh bị mờ' };
const front = 'data:image/jpeg,front';
const bothSides = [front, 'data:image/jpeg,back'];

/**
 * The detour over JSON drops keys that are undefined, so `statusCode: undefined` gives a reply
 * without that key.
 */
const reply = (status: number, body: object) => ({ status, body: parseJson(JSON.stringify(body)) });
const ok = reply(200, readable);
const refused = reply(422, blurred);

/**
 * Replies are used up in order, one per request. `journey` overrides the defaults, and `onlyKind`
 * stands for a flow that accepts a single kind of document.
 */
function setUp(
  replies: (typeof ok | 'offline' | 'silent')[],
  journey: Partial<InnovatricsIdCardArguments> = {},
  onlyKind?: DocumentTypeItem,
) {
  const told: (string | undefined)[] = [];
  const deleted: string[] = [];
  const { di, backEnd, logger } = testServices(async (request) => {
    // Once the list is used up, further requests succeed.
    const next = replies.shift() ?? ok;
    if (next === 'offline') throw new HttpError('connection', request);
    if (next !== 'silent') return next;
    // A silent back-end settles only when the caller aborts the request, which is how a timeout
    // shows.
    await new Promise((resolve) => request.signal?.addEventListener('abort', resolve));
    throw new HttpError('cancel', request);
  });
  di.registerSingleton(KubStorageProvider, new ReactiveInMemoryStorageProvider(logger));
  di.registerSingleton(ICurrentUserRepository, { isInsider: async () => false } as ICurrentUserRepository);
  const flags = testFlags({ us_67687_to_screen_loading: undefined });
  di.registerSingleton(IFeatureFlagRepository, flags.repository);
  const cubit = new IdCardCubit(
    { flowInstanceId: 'loan', flowStage: 'BOD', ...journey },
    {
      readings: cardReadings(di),
      attempts: cardAttempts(di),
      patience: 3,
      onlyKind,
      keepsPictures: false,
      deletePicture: async (picture) => void deleted.push(picture),
      tell: async (message) => {
        // Each message is recorded, and the answer is that the customer tries again, so a refused
        // card leads back to "capture".
        told.push(message);
        return true;
      },
    },
  );
  return { cubit, told, deleted, paths: () => backEnd.mock.calls.map(([{ path }]) => path) };
}

// Keeps the fake clock of one test from reaching the next, even when that test fails.
afterEach(() => vi.useRealTimers());

test('what was read is shown, and no picture stays on the device', async () => {
  const { cubit, deleted } = setUp([ok]);
  await cubit.read(bothSides);
  const card = { fullName: 'Trịnh Ngọc Lan', gender: undefined };
  expect(cubit.state).toMatchObject({ step: 'details', card });
  // The details don't keep the pictures here, so both are deleted as soon as the card is shown.
  expect(deleted).toEqual(bothSides);
});

test('a blurred card is photographed again twice, then the customer fills in what is missing', async () => {
  const { cubit, told } = setUp([refused, refused, refused]);
  for (let times = 0; times < 2; times++) {
    await cubit.read(bothSides);
    expect(cubit.state.step).toBe('capture');
  }
  // The third refusal meets the patience of 3, so the details open without another message; `told`
  // holds two.
  await cubit.read(bothSides);
  expect(cubit.state.step).toBe('details');
  expect(told).toEqual(['Ảnh bị mờ', 'Ảnh bị mờ']);
});

// Without a statusCode only the classic way accepts the reading at once. Any other way asks the
// attempt count, and one attempt is below the patience of 3.
test.each([
  ['classic', 'details'],
  [undefined, 'capture'],
] as const)('a reading without a verdict leads the %s way to %s', async (way, step) => {
  const { cubit } = setUp([reply(200, { ...readable, statusCode: undefined })], { way });
  await cubit.read(bothSides);
  expect(cubit.state.step).toBe(step);
});

test('before a signature, a single picture must be readable, however often it takes', async () => {
  const { cubit } = setUp(Array(5).fill(refused), { flowStage: 'Signature' });
  // A single picture gets through unread only after more than 3 attempts and outside "Signature",
  // so even the fifth refusal leads back to the camera.
  for (let times = 0; times < 5; times++) await cubit.read([front]);
  expect(cubit.state.step).toBe('capture');
});

test('pictures outlive a lost connection, which is no attempt, and are sent again', async () => {
  // The fourth request is the first that the back-end judges. Had the three lost ones counted, the
  // patience of 3 would be used up and the details would open instead of "capture".
  const { cubit, told, deleted, paths } = setUp(['offline', 'offline', 'offline', refused, ok]);
  await cubit.read(bothSides);
  for (let times = 0; times < 3; times++) {
    expect([cubit.state.step, deleted]).toEqual(['unsent', []]);
    await cubit.readAgain();
  }
  expect(told).toEqual(['Ảnh bị mờ']);
  expect(paths()).toHaveLength(4);
  expect(cubit.state.step).toBe('capture');
  // The refusal deletes the pictures, since the customer is to take new ones; while they were
  // unsent none was deleted.
  expect(deleted).toEqual(bothSides);
});

test.each([429, 503])(
  'pictures that meet a back-end with %i are kept too, and are no attempt',
  async (status) => {
    // An empty body with 429 or 503 is no verdict on the card, so nobody is told of a bad picture
    // and the same pictures wait for readAgain().
    const { cubit, told, deleted } = setUp([...Array(3).fill(reply(status, {})), refused]);
    await cubit.read(bothSides);
    for (let times = 0; times < 3; times++) {
      expect(cubit.state).toMatchObject({ step: 'unsent', isUnavailable: true });
      expect([told, deleted]).toEqual([[], []]);
      await cubit.readAgain();
    }
    expect(told).toEqual(['Ảnh bị mờ']);
    expect(cubit.state.step).toBe('capture');
  },
);

test('a poor network has two minutes to send both sides, then the customer is told', async () => {
  // The clock has to be replaced before the request starts, or its time limit would run on the
  // real one.
  vi.useFakeTimers();
  const { cubit } = setUp(['silent', ok]);
  void cubit.read(bothSides);
  // Still reading after 154 seconds and unsent at 155, so the limit falls within that last second.
  await vi.advanceTimersByTimeAsync(154_000);
  expect(cubit.state.step).toBe('reading');
  await vi.advanceTimersByTimeAsync(1000);
  expect(cubit.state.step).toBe('unsent');
});

test('a card that is photographed anew takes the place of the former one', async () => {
  const { cubit, paths } = setUp([ok, ok], { imageId: 'old/one' });
  await cubit.read(bothSides);
  cubit.retake();
  await cubit.read(bothSides);
  const retake = '/biometric-document/v1/ocr/document-process/retake/';
  // The first path takes the imageId of the journey, with its slash encoded; the second takes the
  // id of the card just read, which goes before the journey's.
  expect(paths()).toEqual([`${retake}old%2Fone`, `${retake}new`]);
});

test('where only one kind of card counts, nobody is asked for it, and another try begins with the camera', async () => {
  const { cubit, paths } = setUp([ok], {}, usualCard);
  expect(cubit.state.step).toBe('instruction');
  await cubit.read(bothSides);
  cubit.retake();
  // The only kind is set again along with the camera step, so neither the selection nor the
  // introduction comes back.
  expect(cubit.state).toMatchObject({ step: 'capture', document: usualCard });
  // Only read() sent something; retake() by itself makes no request.
  expect(paths()).toHaveLength(1);
});

test('a reply that makes no sense ends the waiting', async () => {
  const { cubit, told } = setUp([reply(200, { ...readable, gender: 'MALE' })]);
  await cubit.read(bothSides);
  // The unknown gender makes the whole reply a failure without a text for the customer, so tell()
  // is called once with undefined.
  expect(told).toEqual([undefined]);
});

test('whoever leaves while the card is read leaves no picture behind', async () => {
  const { cubit, deleted } = setUp([ok]);
  const reading = cubit.read(bothSides);
  // Closing deletes the pictures while the request is under way. The reading then finds the cubit
  // closed and stops, so each picture is deleted just once.
  cubit.close();
  await reading;
  await settled();
  expect(deleted).toEqual(bothSides);
});
