/*
 * Takes the cubit through a whole visit: `init` offers the portal's address, and `refreshUser`
 * finds out what the visit changed. Both rows go the same way, and just the answer of `isInsider`
 * decides the last status.
 */
import { ok } from 'neverthrow';
import { expect, test } from 'vitest';
import { InsiderLogoutCubit } from './InsiderLogoutCubit.ts';

test.each([
  [true, 'isCompleted'],
  [false, 'isUnexpectedError'],
])('a visit to the portal that made the guest an insider: %s', async (isInsider, status) => {
  // Both fakes write into one list, so the final check also covers the order: tokens first, then
  // flags.
  const calls: string[] = [];
  const cubit = new InsiderLogoutCubit({
    baseUrl: 'https://insider.tiro.example/',
    currentUser: { userId: async () => 'guest 1', isInsider: async () => isInsider },
    identity: {
      refreshToken: async (options) => {
        calls.push(`tokens, claims anew: ${options?.updateClaims}`);
        return ok(undefined);
      },
    },
    flags: { onUserChanged: async () => void calls.push('flags') },
  });
  await cubit.init();
  expect(cubit.state).toMatchObject({
    status: 'isCompletedButNeedMore',
    portalUrl: 'https://insider.tiro.example/?userId=guest%201',
  });
  await cubit.refreshUser();
  expect(cubit.state.status).toBe(status);
  expect(calls).toEqual(['tokens, claims anew: true', 'flags']);
});
