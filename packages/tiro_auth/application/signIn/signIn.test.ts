/*
 * Checks `AuthLandingBloc` against a faked identity service that gives one fixed answer. `open`
 * returns a bloc to which the name `mai` and a password were already added, so a test adds just
 * the events it is about and awaits `settled()` before looking. The cases cover what stays of the
 * password after an attempt, how long a lock is told to last and what clears it.
 */
import { err, ok, type Result } from 'neverthrow';
import { AuthErrorResponse, AuthFailure, type AuthTokens } from 'sarvo_auth';
import { CurrentUser, now } from 'sarvo_shared_core';
import { settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { AuthLandingBloc, AuthLandingEvent } from './AuthLandingBloc.ts';

type Answer = Result<AuthTokens, AuthFailure>;

/**
 * Without an argument `lockedUntil` is `undefined`, so the refusal carries no lock; the rest is
 * the same each time.
 */
const refusal = (lockedSeconds?: number) =>
  AuthErrorResponse({
    lockedUntil: lockedSeconds === undefined ? undefined : now().add({ seconds: lockedSeconds }),
    permanentLock: false,
    causedLock: true,
    deviceLimitReached: false,
    unlockedWithBiometric: false,
  });

function open(answer: Answer) {
  const connectWithCredentials = vi.fn(async () => answer);
  const bloc = new AuthLandingBloc({
    currentUser: async () => ok(CurrentUser({ id: 'guest-1' })),
    connectWithCredentials,
  });
  bloc.add(AuthLandingEvent.init('mai'));
  bloc.add(AuthLandingEvent.passwordChanged('Tiro@2026'));
  return { bloc, connectWithCredentials };
}

test.each<[string, Answer, { keepsPassword: boolean; lockedMinutes?: number }]>([
  ['tokens', ok({}), { keepsPassword: true }],
  ['a code is asked for', err(AuthFailure.verificationRequired(refusal())), { keepsPassword: true }],
  ['a wrong password', err(AuthFailure.unauthorized(refusal())), { keepsPassword: false }],
  ['no connection', err(AuthFailure.requestTimedOut()), { keepsPassword: false }],
  ['a lock', err(AuthFailure.unauthorized(refusal(300))), { keepsPassword: false, lockedMinutes: 5 }],
])('%s', async (_, answer, { keepsPassword, lockedMinutes }) => {
  const { bloc } = open(answer);
  bloc.add(AuthLandingEvent.submit());
  await settled();
  const { username, password, timeToBlockAccount } = bloc.state;
  expect({ username, password }).toEqual({ username: 'mai', password: keepsPassword ? 'Tiro@2026' : '' });
  // An `undefined` time passes through the `&&` and matches a row without `lockedMinutes`. The 300
  // seconds begin to run when the table is built, so slightly less than 300,000 ms remain, which
  // rounds to 5 minutes.
  expect(timeToBlockAccount && Math.round(timeToBlockAccount / 60_000)).toBe(lockedMinutes);
});

test('a double tap signs in once, in the name of the guest before', async () => {
  const { bloc, connectWithCredentials } = open(ok({}));
  bloc.add(AuthLandingEvent.submit('token-1'));
  bloc.add(AuthLandingEvent.submit('token-1'));
  await settled();
  expect(connectWithCredentials.mock.calls).toEqual([
    [{ username: 'mai', password: 'Tiro@2026', otpCode: 'token-1', anonymousUserId: 'guest-1' }],
  ]);
});

test('a name that a password manager fills in as the page opens stays', async () => {
  const { bloc } = open(ok({}));
  bloc.add(AuthLandingEvent.usernameChanged('lan'));
  // `init()` brings an empty name, and the one in the state is no longer empty, so it is left
  // alone.
  bloc.add(AuthLandingEvent.init());
  await settled();
  expect(bloc.state.username).toBe('lan');
});

test('a lock is that of one account', async () => {
  const { bloc } = open(err(AuthFailure.unauthorized(refusal(300))));
  bloc.add(AuthLandingEvent.submit());
  // Typing a password leaves the lock in place; the change of name below clears it.
  bloc.add(AuthLandingEvent.passwordChanged('x'));
  await settled();
  expect(bloc.state.timeToBlockAccount).toBeGreaterThan(0);
  bloc.add(AuthLandingEvent.usernameChanged('nam'));
  await settled();
  expect(bloc.state.timeToBlockAccount).toBeUndefined();
});
