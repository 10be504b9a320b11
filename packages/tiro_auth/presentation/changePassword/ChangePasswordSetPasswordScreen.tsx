import { useState } from 'react';
import { AuthFailure, type SetPasswordFailure } from 'sarvo_auth';
import { Submission, useBloc, useBlocListener } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IEnvironmentConfigRepository } from 'tiro_config';
import type { ResetPinPasswordRouteArguments } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { AuthScreens } from '../../domain/screens.ts';
import { timeToBlock } from '../../domain/timeToBlock.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { changePasswordRepository } from '../../infrastructure/recovery/changePasswordRepository.ts';
import type { AuthDialogName } from '../dialogs/authDialogs.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { explain } from '../dialogs/showAuthFailure.ts';
import { ChangePasswordView } from './ChangePasswordView.tsx';

/** Lets a signed-in customer choose another password. */
export function ChangePasswordSetPasswordScreen({ canGoBack }: ResetPinPasswordRouteArguments) {
  const core = useSarvoCore();
  const { track } = useTracking(authEvents);
  const { di, navigator } = core;
  const { entry } = useEntry();
  const [currentPassword, setCurrentPassword] = useState('');
  const [password, setPassword] = useState('');
  const [repeatedPassword, setRepeatedPassword] = useState('');
  const change = useOwnBloc(() => {
    const repository = changePasswordRepository(di);
    return new Submission(async (current: string, next: string) => {
      const changed = await repository.changePasswordV2(current, next);
      return { changed, timeToBlock: timeToBlock(changed.mapErr(asSignInFailure)) };
    });
  });
  const { isLoading, result } = useBloc(change);

  useBackGuard(() => canGoBack);
  useBlocListener(change, (previous, { result: next }) => {
    if (next === undefined || next === previous.result) return;
    if (next.changed.isErr()) void showAuthDialog(core, dialogOf(next.changed.error));
    else void navigator.pushReplacementTyped(AuthScreens.PinPassSetSuccessScreen, { entry });
  });

  return (
    <ChangePasswordView
      canGoBack={canGoBack}
      rules={di.get(IEnvironmentConfigRepository).config.tiroIdentity}
      currentPassword={currentPassword}
      password={password}
      repeatedPassword={repeatedPassword}
      onCurrentPasswordChanged={setCurrentPassword}
      onPasswordChanged={setPassword}
      onRepeatedPasswordChanged={setRepeatedPassword}
      isLoading={isLoading}
      onConfirm={() => {
        void change.submit(currentPassword, password);
        track('authChangePasswordScreenOnConfirmClick');
      }}
      timeToBlock={result?.timeToBlock}
      onUnblocked={() => change.refresh()}
      onUnblock={() => void navigator.pushTyped(AuthScreens.UnblockAccountEntryScreen)}
    />
  );
}

/** A wrong current password counts as much as one at the sign-in. */
const asSignInFailure = (failure: SetPasswordFailure): AuthFailure =>
  failure.case === 'locked' ? AuthFailure.unauthorized(failure.authErrorResponse) : AuthFailure.unexpected();

const dialogs: { readonly [C in SetPasswordFailure['case']]?: AuthDialogName } = {
  usedOldPassword: 'noOldPassword',
  usedDateOfBirth: 'noDateOfBirth',
  weakPassword: 'unqualifiedPassword',
  dailyLimitReached: 'dailyPasswordSetLimitReached',
  forbiden: 'incorrect',
};
const dialogOf = (failure: SetPasswordFailure): AuthDialogName =>
  dialogs[failure.case] ?? explain(asSignInFailure(failure));
