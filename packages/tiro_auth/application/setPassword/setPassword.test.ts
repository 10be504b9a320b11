/*
 * Drives `RegistrationSetPasswordBloc` through its events with faked services and checks state,
 * calls and tracked events. `register` builds a bloc for each test, with the answers that its
 * sign-up call is to give, in order. After adding events the tests await `settled()` before they
 * look, because the handlers work asynchronously.
 */
import { err, ok, type Result } from 'neverthrow';
import {
  AuthFailure,
  type PasswordSignUpCompleteResponse,
  SetPasswordFailure,
  SignUpFailure,
} from 'sarvo_auth';
import { settled } from 'sarvo_shared_core/testing';
import { vietnam } from 'tiro_config';
import { expect, test, vi } from 'vitest';
import { RegistrationSetPasswordBloc } from './RegistrationSetPasswordBloc.ts';
import { SetPasswordEvent } from './SetPasswordBloc.ts';

type Answer = Result<PasswordSignUpCompleteResponse, SignUpFailure>;

function register(...answers: Answer[]) {
  // When the queued answers run out, the account is created, so a second sending after one failure
  // succeeds. `created` stands further down, which works because it is read when the function is
  // called and not when it is defined.
  const complete = vi.fn(async (_password: string, _sessionId: string) => answers.shift() ?? created);
  const onboarding = vi.fn(async () => created);
  const flags = new Set<string>();
  const events: string[] = [];
  const bloc = new RegistrationSetPasswordBloc({
    environment: { config: vietnam.environmentConfigSeed },
    passwordLength: { getPasswordLength: async () => 4 },
    identity: { signUpV5Complete: complete },
    authentication: { authenticationSetPassword: onboarding },
    flags: { isEnabledCached: (key) => flags.has(key) },
    tracking: { track: (event) => events.push(event) },
  });
  // `post` takes the session from the state, so the `session-1` expected in the calls below shows
  // that `init` took effect before the password was sent.
  bloc.add(SetPasswordEvent.init('session-1'));
  return { bloc, complete, onboarding, flags, events };
}

const created: Answer = ok({ newUserName: '0912345678' });

// The last column is true just where the told case is `unexpected`, the failure after which the
// password is kept.
test.each<[string, SignUpFailure, SetPasswordFailure['case'], boolean]>([
  ['no connection', SignUpFailure.unexpected(), 'unexpected', true],
  ['too many attempts', SignUpFailure.tooManyRequests(), 'unexpected', true],
  [
    'an old password',
    SignUpFailure.setPasswordFailed(SetPasswordFailure.usedOldPassword()),
    'usedOldPassword',
    false,
  ],
  [
    'a weak password',
    SignUpFailure.setPasswordFailed(SetPasswordFailure.weakPassword()),
    'weakPassword',
    false,
  ],
  [
    'an account without a sign-in',
    SignUpFailure.loginFailed(AuthFailure.requestTimedOut()),
    'forbiden',
    false,
  ],
  [
    'a device that is full',
    SignUpFailure.loginFailed(AuthFailure.reachedMaximumAccountAllowed()),
    'reachedMaximumAccountAllowed',
    false,
  ],
])('%s: told as %s; the same password is sent again: %s', async (_, failure, told, isSentAgain) => {
  const { bloc, complete } = register(err(failure));
  bloc.add(SetPasswordEvent.setPassword('Xuan@2026'));
  await settled();
  expect(bloc.state).toMatchObject({ isLoading: false, failureOrSuccess: { error: { case: told } } });
  bloc.add(SetPasswordEvent.submitAgain());
  await settled();
  const sent = ['Xuan@2026', 'session-1'];
  // After a refusal the stored password is empty, so `submitAgain` adds nothing and the first call
  // stays alone.
  expect(complete.mock.calls).toEqual(isSentAgain ? [sent, sent] : [sent]);
});

test('who created an account, though the reply got lost, is told that it exists', async () => {
  const { bloc } = register(err(SignUpFailure.unexpected()), err(SignUpFailure.sessionNotFound()));
  bloc.add(SetPasswordEvent.setPassword('Xuan@2026'));
  await settled();
  bloc.add(SetPasswordEvent.submitAgain());
  await settled();
  expect(bloc.state.failureOrSuccess).toMatchObject({ error: { case: 'forbiden' } });
});

test('a double tap creates one account, and the screen waits until it leaves', async () => {
  const { bloc, complete, events } = register();
  bloc.add(SetPasswordEvent.setPassword('Xuan@2026'));
  bloc.add(SetPasswordEvent.setPassword('Xuan@2026'));
  await settled();
  expect(complete).toHaveBeenCalledTimes(1);
  expect(events).toEqual(['authAccountCreationSetupPinOnReenterPinEvent']);
  // `clear` touches the password alone: the result stays, and so does `isLoading`, which a success
  // leaves on.
  bloc.add(SetPasswordEvent.clear());
  await settled();
  expect(bloc.state).toMatchObject({ isLoading: true, failureOrSuccess: created, password: '' });
  expect(String(bloc.state)).not.toContain('Xuan');
});

test('who began with a phone number ends the session that this opened', async () => {
  const { bloc, complete, onboarding, flags } = register();
  // Works after the bloc is built, because `post` asks for the flag at each call.
  flags.add('f_85614_onboarding_v4');
  bloc.add(SetPasswordEvent.setPassword('Xuan@2026'));
  await settled();
  expect(onboarding).toHaveBeenCalledWith('Xuan@2026', 'session-1');
  expect(complete).not.toHaveBeenCalled();
});

test('a PIN is typed digit by digit, up to its length', async () => {
  const { bloc } = register();
  // With a length of 4 the fifth digit is dropped, leaving `1233`. That PIN is expected to count
  // as succeeding but, despite its double 3, not as repeating.
  for (const digit of [1, 2, 3, 3, 3]) bloc.add(SetPasswordEvent.addDigit(digit));
  await settled();
  expect(bloc.state).toMatchObject({
    password: '1233',
    hasSucceedingDigits: true,
    hasRepeatingDigits: false,
  });
  bloc.add(SetPasswordEvent.backspace());
  await settled();
  expect(bloc.state.password).toBe('123');
});
