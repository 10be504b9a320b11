/*
 * Sends a signed-in customer's current and new password through one order and turns its end into a
 * next screen, a dialog or a countdown. The three texts and the lock live in this component's
 * state, while ChangePasswordView draws them and reports each edit back. On confirm an old lock is
 * cleared first, then the change is submitted; a done order replaces this screen with the success
 * screen, and a refused one goes through asSignInFailure and the dialogs table. An end that is
 * neither done nor refused changes nothing more here.
 */
import { err } from 'neverthrow';
import { useState } from 'react';
import { AuthFailure, type SetPasswordFailure } from 'sarvo_auth';
import { useBackGuard, useEntry, useSarvoCore } from 'sarvo_core';
import { useOrder } from 'sarvo_shared/once';
import { IEnvironmentConfigRepository } from 'tiro_config';
import type { ResetPinPasswordRouteArguments } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { AuthScreens } from '../../domain/screens.ts';
import { timeToBlock } from '../../domain/timeToBlock.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { changePasswordRepository } from '../../infrastructure/recovery/changePasswordRepository.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import type { AuthDialogName } from '../dialogs/authDialogs.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { showAuthFailure } from '../dialogs/showAuthFailure.ts';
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
  const [timeLocked, setTimeLocked] = useState<number>();
  // It remembers a new password that may count by now: the current one is not wrong then, as it is sent again.
  const [{ changePasswordV2 }] = useState(() => changePasswordRepository(di));
  const { submit, isSending } = useOrder({
    kind: 'password',
    name: () => L10nTiroAuth.pinPassReset,
    send: (change: { readonly from: string; readonly to: string }) =>
      changePasswordV2(change.from, change.to),
  });

  // Back follows the same flag that decides whether the view's app bar shows an arrow, so the two
  // ways out stay in step.
  useBackGuard(() => canGoBack);
  const confirm = async () => {
    track('authChangePasswordScreenOnConfirmClick');
    // Without this the countdown of an earlier refusal would stay on screen while the new attempt
    // is under way.
    setTimeLocked(undefined);
    const end = await submit({ from: currentPassword, to: password });
    if (end.is === 'done') {
      void navigator.pushReplacementTyped(AuthScreens.PinPassSetSuccessScreen, { entry });
    } else if (end.is === 'refused') {
      // Set before the dialog opens and not after it closes, so the footer already reflects the
      // lock behind the dialog.
      setTimeLocked(timeToBlock(err(asSignInFailure(end.failure))));
      // Refusals about the new password have a dialog of their own; the rest are explained as at
      // the sign-in. A weakPassword shows unqualifiedPassword, while a locked has no entry and
      // goes to showAuthFailure.
      const dialog = dialogs[end.failure.case];
      void (dialog ? showAuthDialog(core, dialog) : showAuthFailure(core, asSignInFailure(end.failure)));
    }
  };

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
      isLoading={isSending}
      onConfirm={() => void confirm()}
      timeToBlock={timeLocked}
      onUnblocked={() => setTimeLocked(undefined)}
      onUnblock={() => void navigator.pushTyped(AuthScreens.UnblockAccountEntryScreen)}
    />
  );
}

/** A wrong current password counts as much as one at the sign-in. */
function asSignInFailure(failure: SetPasswordFailure): AuthFailure {
  // The response has to go along, since the kind of lock is read from it: with lockedUntil and
  // causedLock set and permanentLock false, the customer sees causedTemporaryBlock.
  if (failure.case === 'locked') return AuthFailure.unauthorized(failure.authErrorResponse);
  return failure.case === 'forbiden' ? AuthFailure.userPasswordIsNotValid() : AuthFailure.requestTimedOut();
}

/**
 * Partial on purpose of the lookup above: a case left out gives undefined and falls through to
 * showAuthFailure. It may stand below the component because it is read on confirm, when the module
 * has long been loaded.
 */
const dialogs: { readonly [C in SetPasswordFailure['case']]?: AuthDialogName } = {
  usedOldPassword: 'noOldPassword',
  usedDateOfBirth: 'noDateOfBirth',
  weakPassword: 'unqualifiedPassword',
  dailyLimitReached: 'dailyPasswordSetLimitReached',
};
