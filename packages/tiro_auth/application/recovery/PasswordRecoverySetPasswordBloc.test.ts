/*
 * Runs a recovery whose first reply is lost and whose second says that the password was used
 * before, once with a sign-in that works and once with one that fails. The first must end in
 * success, the second in the refusal, and after that a further try must not sign in again.
 */
import { err } from 'neverthrow';
import { SetPasswordFailure } from 'sarvo_auth';
import { settled } from 'sarvo_shared_core/testing';
import { vietnam } from 'tiro_config';
import { expect, test, vi } from 'vitest';
import type { ResetPasswordRepository } from '../../infrastructure/recovery/resetPasswordRepository.ts';
import { SetPasswordEvent } from '../setPassword/SetPasswordBloc.ts';
import { PasswordRecoverySetPasswordBloc } from './PasswordRecoverySetPasswordBloc.ts';

test.each([
  ['was replaced, though the reply got lost, is replaced', true],
  ['was not replaced, by one of long ago, is told so', false],
])('a forgotten password that %s', async (_, isReplaced) => {
  const completeSession = vi.fn<ResetPasswordRepository['completeSession']>(async () =>
    err(SetPasswordFailure.usedOldPassword()),
  );
  // Answers the first call alone; later calls fall back to `usedOldPassword` above.
  completeSession.mockResolvedValueOnce(err(SetPasswordFailure.unexpected()));
  const signIn = vi.fn(async () => isReplaced);
  const bloc = new PasswordRecoverySetPasswordBloc({
    environment: { config: vietnam.environmentConfigSeed },
    passwordLength: { getPasswordLength: async () => 4 },
    repository: { completeSession },
    signIn,
    tracking: { track: () => {} },
  });
  bloc.add(SetPasswordEvent.setPassword('Xuan@2026'));
  await settled();
  expect(bloc.state.failureOrSuccess).toMatchObject({ error: { case: 'unexpected' } });
  bloc.add(SetPasswordEvent.submitAgain());
  await settled();
  expect(bloc.state.failureOrSuccess?.isOk()).toBe(isReplaced);
  if (isReplaced) return;
  // The refusal emptied the stored password, so `submitAgain` would send nothing: the password has
  // to be given anew to reach `post` a third time.
  bloc.add(SetPasswordEvent.setPassword('Xuan@2026'));
  await settled();
  expect(signIn, 'wrong passwords lock the account').toHaveBeenCalledOnce();
});
