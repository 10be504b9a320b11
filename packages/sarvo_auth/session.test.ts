// @vitest-environment node

import { UserApi } from 'identityapi/user';
import { createSandbox } from 'sandbox';
import { HttpError } from 'sarvo_http';
import { afterAll, beforeEach, describe, expect, test } from 'vitest';
import { IIdentityRepository } from './domain/session/IIdentityRepository.ts';
import { createTestApp, decision } from './testing/startTestApp.ts';
import { TestBackEnd } from './testing/TestBackEnd.ts';
import { TestDisk } from './testing/TestDisk.ts';

/**
 * One back-end serves the whole run; the top-level `await` makes sure it is listening before any
 * test asks for its URL.
 */
const backEnd = new TestBackEnd(await createSandbox().listen());
// The tests compare exact numbers of token requests, so those of an earlier test must not be
// counted.
beforeEach(() => backEnd.reset());
afterAll(() => backEnd.stop());

const customer = { username: 'nam.bui02', password: 'Tiro@2026' };

/**
 * Starts an app and signs the customer in, after its start decision has settled. The check inside
 * makes a failed sign-in show up here and not as a puzzling result later. By default each call
 * gets a disk of its own.
 */
async function signedIn(disk = new TestDisk(), deviceId = 'phone-1') {
  const app = createTestApp({ url: backEnd.url, disk, deviceId });
  await decision(app.locator);
  const outcome = await app.locator.get(IIdentityRepository).connectWithCredentials(customer);
  expect(outcome.isOk()).toBe(true);
  return app;
}
type App = Awaited<ReturnType<typeof signedIn>>;

/** As many calls at once; the names of those who answered. */
async function callAtOnce({ locator }: App, times: number): Promise<readonly unknown[]> {
  const users = locator.get(UserApi);
  const calls = Array.from({ length: times }, async () => {
    try {
      return (await users.usersCurrentGet()).username;
    } catch (error) {
      // Errors become answers, so that `Promise.all` waits for every call and a comparison shows
      // what went wrong: a refused call appears as 401, one without a status as its kind.
      return error instanceof HttpError ? (error.status ?? error.kind) : error;
    }
  });
  return Promise.all(calls);
}
const fifty = (answer: unknown) => new Array(50).fill(answer);

test('the first start gets an anonymous session, and later ones keep it', async () => {
  // Both apps share this disk, which is how the second one stands for a later start of the same
  // installation.
  const disk = new TestDisk();
  const first = createTestApp({ url: backEnd.url, disk, isFirstStart: true });
  expect((await decision(first.locator)).redirect).toBe('onboardingScreen');
  const later = createTestApp({ url: backEnd.url, disk });
  expect((await decision(later.locator)).redirect).toBe('mainScreen');
  // Still 1 after two starts: the second reused the stored session.
  expect(await backEnd.grants('anonymous')).toBe(1);
});

describe('a session', () => {
  test('outlives its token: 50 calls at once lead to one refresh and 50 answers', async () => {
    const app = await signedIn();
    await backEnd.expireTokens();
    expect(await callAtOnce(app, 50)).toEqual(fifty(customer.username));
    // The count is the point of the test: were each call to refresh for itself, the answers could
    // be right and the number as high as 50.
    expect(await backEnd.grants('refresh_token')).toBe(1);
  });
});
