/*
 * Exercises CodeCheckCubit with a mocked validateCode that accepts a code unless a test queues
 * another reply. The cases cover trimming, an empty code, and replies that differ in kind or come
 * too late.
 */
import { err, ok } from 'neverthrow';
import { expect, test, vi } from 'vitest';
import { SalesNetworkFailure } from '../domain/codes/SalesNetworkFailure.ts';
import type { SalesNetworkRepository } from '../infrastructure/salesNetworkRepository.ts';
import { CodeCheckCubit } from './CodeCheckCubit.ts';

function open(code = '') {
  const validateCode = vi.fn<SalesNetworkRepository['validateCode']>(async () => ok(true));
  return { validateCode, cubit: new CodeCheckCubit({ validateCode }, code) };
}

test('a code keeps its zeros, and loses its blanks', async () => {
  const { validateCode, cubit } = open();
  cubit.change(' 0042 ');
  await cubit.check();
  expect(validateCode).toHaveBeenCalledWith('0042');
  expect(cubit.state).toMatchObject({ code: '0042', isAccepted: true });
});

test('no code needs no check', async () => {
  const { validateCode, cubit } = open('sa1234');
  cubit.change('');
  await cubit.check();
  expect(validateCode).not.toHaveBeenCalled();
  expect(cubit.state).toMatchObject({ code: '', isAccepted: true });
});

test('a refusal and a failure are two things, and hold for the code that was sent', async () => {
  const { validateCode, cubit } = open('sa1234');
  validateCode.mockResolvedValueOnce(ok(false));
  await cubit.check();
  expect(cubit.state).toMatchObject({ isRefused: true, failure: undefined });
  validateCode.mockResolvedValueOnce(err(SalesNetworkFailure.networkIssue()));
  await cubit.check();
  // isRefused is false again because check clears the earlier verdict before it asks.
  expect(cubit.state).toMatchObject({ isRefused: false, failure: SalesNetworkFailure.networkIssue() });
  // check reads the code and sets isChecking before its first await, so the change falls into a
  // pending request. The reply is for sa1234 and is dropped; isChecking is false because change
  // has reset it.
  const checking = cubit.check();
  cubit.change('sa1235');
  await checking;
  expect(cubit.state).toMatchObject({ code: 'sa1235', isAccepted: false, isChecking: false });
});
