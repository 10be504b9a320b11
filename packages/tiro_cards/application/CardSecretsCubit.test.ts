/*
 * Tests when the cubit shows a card's secrets and when it takes them away. The repository of each
 * test answers only once the test calls a stored resolver, so the test decides when and in what
 * order replies come. Timers and the date are faked, which lets three minutes pass at once.
 */
import { err, ok, type Result } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { CardFailure } from '../domain/CardFailure.ts';
import type { CardSecrets } from '../domain/CardSecrets.ts';
import { CardSecretsCubit } from './CardSecretsCubit.ts';

const secrets = { pcid: '12', number: '5200001234564018', cvv: '123' };

function open() {
  const replies: ((reply: Result<CardSecrets, CardFailure>) => void)[] = [];
  const customer = { looks: true };
  const cubit = new CardSecretsCubit({
    repository: { reveal: () => new Promise((resolve) => replies.push(resolve)) },
    isSeen: () => customer.looks,
  });
  return { cubit, replies, customer };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('number and CVV go three minutes after they came, also on a device that has slept', async () => {
  const { cubit, replies } = open();
  const revealed = cubit.reveal('12', 'token');
  expect(cubit.state.isLoading).toBe(true);
  replies[0]?.(ok(secrets));
  await revealed;
  expect(cubit.state).toEqual({ isLoading: false, shown: secrets });
  await vi.advanceTimersByTimeAsync(100_000);
  expect(cubit.state.shown).toEqual(secrets);
  // Moves the date but fires no timer, as sleep does. With the 100 seconds before, the 180 are
  // over, and the next one-second tick hides the secrets.
  vi.setSystemTime(Date.now() + 80_000);
  await vi.advanceTimersByTimeAsync(1000);
  expect(cubit.state.shown).toBeUndefined();
  expect(vi.getTimerCount()).toBe(0);
});

test('a reply shows nothing to a customer who looks elsewhere by now, has asked again or has left', async () => {
  const { cubit, replies, customer } = open();
  // Each call runs up to its await at once, so the three resolvers are there in the order of
  // asking.
  const asked = [cubit.reveal('12', 'token'), cubit.reveal('13', 'token'), cubit.reveal('12', 'token')];
  replies[0]?.(ok(secrets));
  await asked[0];
  // The first reply is outdated and changes nothing: the third request is still loading.
  expect(cubit.state).toEqual({ isLoading: true, shown: undefined });
  customer.looks = false;
  // This one is the latest, so only `isSeen` keeps it from being shown.
  replies[2]?.(ok(secrets));
  await asked[2];
  expect(cubit.state).toEqual({ isLoading: false, shown: undefined });

  customer.looks = true;
  const late = cubit.reveal('12', 'token');
  cubit.close();
  // Closing has begun a newer turn, which makes this reply outdated.
  replies[3]?.(ok(secrets));
  await late;
  expect(cubit.state.shown).toBeUndefined();
});

test('a refusal is given to whoever asked', async () => {
  const { cubit, replies } = open();
  const revealed = cubit.reveal('12', 'token');
  replies[0]?.(err(Failure('cardNotFound')));
  expect(await revealed).toEqual(Failure('cardNotFound'));
  expect(cubit.state.isLoading).toBe(false);
});
