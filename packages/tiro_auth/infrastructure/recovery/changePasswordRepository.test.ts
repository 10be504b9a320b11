/*
 * Runs the change of a password against a sandbox back-end that loses requests or replies, or
 * fails, at chosen moments. Each test signs in a customer of its own app, sets a fault on the
 * change route and looks at what the repository makes of it. Tests that try twice use one
 * repository for both calls, since it remembers a change that got no clear answer.
 */
import { createSandbox } from 'sandbox';
import { createSignedInApp, TestBackEnd, testCustomer } from 'sarvo_auth/testing';
import { afterAll, expect, test } from 'vitest';
import { changePasswordRepository } from './changePasswordRepository.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
afterAll(() => backEnd.stop());

// In the first row the change is done and only its reply is lost, so the repository's check with
// the new password shows that it holds. In the second the request itself is lost, the check is
// refused, and the result is a failure.
test.each([
  ['was changed, though the reply got lost, is changed', 'reply', true],
  ['never reached the back-end stays, and that is told', 'request', false],
])('a password that %s', async (_, drop, isChanged) => {
  const { locator } = await createSignedInApp({ url: backEnd.url });
  const { changePasswordV2 } = changePasswordRepository(locator);
  const change = () => changePasswordV2(isChanged ? testCustomer.password : 'wrong', 'Another@2026');
  await backEnd.control('POST faults', { path: '/v2/users/change-password', drop });
  expect((await change()).isOk()).toBe(isChanged);
  await backEnd.reset();
});

test('a new password of which nobody knows for a while is no wrong one once it is tried again', async () => {
  const { locator } = await createSignedInApp({ url: backEnd.url });
  const { changePasswordV2 } = changePasswordRepository(locator);
  const change = () => changePasswordV2(testCustomer.password, 'Another@2026');
  // Two lost replies cover both the change and the check after it, so the first result stays
  // unanswered. The second try is refused for the old password, but it repeats the remembered
  // pair, so the new password is checked again and found to be in use.
  await backEnd.control('POST faults', { path: '/v2/users/change-password', drop: 'reply', times: 2 });
  expect((await change())._unsafeUnwrapErr().case).toBe('unanswered');
  expect((await change()).isOk()).toBe(true);
  await backEnd.reset();
});

test('nor is one that a slow back-end has taken only after it was asked about', async () => {
  const { locator } = await createSignedInApp({ url: backEnd.url });
  const { changePasswordV2 } = changePasswordRepository(locator);
  const change = () => changePasswordV2(testCustomer.password, 'Another@2026');
  await backEnd.control('POST faults', { path: '/v2/users/change-password', drop: 'request' });
  expect((await change()).isOk()).toBe(false);
  // Plays the late change: the password becomes the new one only after the check was refused.
  await backEnd.control(`PATCH accounts/${testCustomer.username}`, { password: 'Another@2026' });
  expect((await change()).isOk()).toBe(true);
  await backEnd.reset();
});

test('after a change that failed, wrong passwords count once each, and the last one tells of the lock', async () => {
  const { locator } = await createSignedInApp({ url: backEnd.url });
  const { changePasswordV2 } = changePasswordRepository(locator);
  await backEnd.control('POST faults', { path: '/v2/users/change-password', status: 500 });
  const failures = [];
  // The check after the 500 is the first wrong password and the four entries of 'wrong' are the
  // second to the fifth, which locks. A check after each of them would lock the account sooner.
  for (const password of [testCustomer.password, 'wrong', 'wrong', 'wrong', 'wrong'])
    failures.push((await changePasswordV2(password, 'Another@2026'))._unsafeUnwrapErr());
  expect(failures.map((failure) => failure.case)).toEqual([
    'unexpected',
    'forbiden',
    'forbiden',
    'forbiden',
    'locked',
  ]);
  expect(failures.at(-1)).toMatchObject({ authErrorResponse: { causedLock: true } });
  await backEnd.reset();
});
