/*
 * Drives the cubit with a mocked repository through refused input, a failed save and a good one.
 */
import { err, ok } from 'neverthrow';
import { Failure, now } from 'sarvo_shared_core';
import { expect, it, vi } from 'vitest';
import { goldenFoo } from '../domain/GoldenFoo.ts';
import { GoldenFooEditCubit } from './GoldenFooEditCubit.ts';

it('says what was not saved, and never saves what the field does not show', async () => {
  const setFooModel = vi.fn();
  const cubit = new GoldenFooEditCubit(goldenFoo({ phoneNumber: '0912345678' }), { setFooModel });
  const today = now().toPlainDate();
  // Two days is under the limit of three, so the model stays without a date and can't be
  // submitted.
  expect(cubit.enterDate(today.add({ days: 2 }))).toBe(false);
  expect(await cubit.submit()).toBe('invalid');
  expect(cubit.enterDate(today.add({ days: 40 }))).toBe(true);

  // The model still holds 0912345678 here; it is the error flag that stops the submit.
  cubit.enterPhoneNumber('091');
  expect(await cubit.submit()).toBe('invalid');
  expect(setFooModel).not.toHaveBeenCalled();

  cubit.enterPhoneNumber('0987654321');
  setFooModel.mockResolvedValueOnce(err(Failure('unexpected')));
  expect(await cubit.submit()).toBe('failed');
  setFooModel.mockResolvedValueOnce(ok(undefined));
  expect(await cubit.submit()).toBe('submitted');
});
