/*
 * Holds the two typed passwords, sends the confirmed one to the bloc and acts on the result. While
 * a request runs, the fields may give way to a waiting view and Back is blocked. A success goes to
 * the caller along with the password that was sent; a failure opens a dialog, whose answer decides
 * whether to retry, leave or stay. The typed text lives here and not in the view, so it survives
 * the view being swapped out and mounted again.
 */
import { useState } from 'react';
import type { SetPasswordFailure } from 'sarvo_auth';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { type SarvoCore, useBackGuard, useSarvoCore, useStepOfWay } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { IEnvironmentConfigRepository } from 'tiro_config';
import { type SetPasswordBloc, SetPasswordEvent } from '../../application/setPassword/SetPasswordBloc.ts';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { toAuthLandingReplace } from '../../navigation/signIn.ts';
import type { AuthDialogName } from '../dialogs/authDialogs.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import type { TypedPassword } from './NewPasswordFields.tsx';
import { type SetPasswordTexts, SetPasswordView } from './SetPasswordView.tsx';

interface SetPasswordScreenProps<T> {
  readonly bloc: SetPasswordBloc<T>;
  readonly texts: SetPasswordTexts;
  /** Covers the fields while the password is set, in place of progress on the button. */
  readonly hasWaitingView: boolean;
  readonly onSuccess: (value: T, password: string) => void;
  /** For analytics. */
  readonly onUsed?: (what: TypedPassword | 'confirm' | 'goBack') => void;
}

/** The last step of every journey that gives an account a new password. */
export function SetPasswordScreen<T>({ bloc, texts, hasWaitingView, ...props }: SetPasswordScreenProps<T>) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  const rules = core.di.get(IEnvironmentConfigRepository).config.tiroIdentity;
  const { isLoading } = useBloc(bloc);
  const [password, setPassword] = useState('');
  const [repeatedPassword, setRepeatedPassword] = useState('');
  useStepOfWay();

  useBlocListener(bloc, (previous, { failureOrSuccess, password: sent }) => {
    // A state that carries the same result object as the one before is skipped, so a result is
    // handled once even if other parts of the state change.
    if (failureOrSuccess === undefined || failureOrSuccess === previous.failureOrSuccess) return;
    if (failureOrSuccess.isOk()) {
      // Passes on the password held in the bloc's state, which belongs to this result, and not the
      // current content of the field.
      props.onSuccess(failureOrSuccess.value, sent);
      // Comes after the caller has received the value and the password, both already read from the
      // state.
      bloc.add(SetPasswordEvent.clear());
    } else void explain(core, bloc, failureOrSuccess.error);
  });

  useBackGuard(() => {
    // Leaving now would drop the answer to a running request, so the step back is refused and not
    // reported to analytics either.
    if (isLoading) return false;
    props.onUsed?.('goBack');
    return true;
  });

  // Replaces the whole view, which unmounts the fields; on return they start from the strings kept
  // above.
  if (isLoading && hasWaitingView) {
    return (
      <SarvoScaffold
        testID="__setPasswordScaffoldVnWaiting__"
        body={<WaitingScreen title={l10n.pleaseWaitDescription} />}
      />
    );
  }
  return (
    <SetPasswordView
      texts={texts}
      rules={rules}
      username={core.di.get(RegistrationLegalLogData).verifiedIdentifier}
      password={password}
      repeatedPassword={repeatedPassword}
      onPasswordChanged={setPassword}
      onRepeatedPasswordChanged={setRepeatedPassword}
      onTyped={(what) => props.onUsed?.(what)}
      isLoading={isLoading}
      onConfirm={() => {
        props.onUsed?.('confirm');
        bloc.add(SetPasswordEvent.setPassword(password));
      }}
    />
  );
}

/**
 * The Record type demands an entry for every failure case, so a new case does not compile until it
 * has a dialog. Several cases may share one.
 */
const dialogs: Record<SetPasswordFailure['case'], AuthDialogName> = {
  usedOldPassword: 'noOldPassword',
  usedDateOfBirth: 'noDateOfBirth',
  weakPassword: 'unqualifiedPassword',
  invalid: 'unqualifiedPassword',
  dailyLimitReached: 'dailyPasswordSetLimitReached',
  sessionExpired: 'tookTooLong',
  reachedMaximumAccountAllowed: 'maximumAccountAllowed',
  forbiden: 'existingAccount',
  locked: 'passwordNotSent',
  unexpected: 'passwordNotSent',
};

async function explain<T>(core: SarvoCore, bloc: SetPasswordBloc<T>, failure: SetPasswordFailure) {
  const isConfirmed = await showAuthDialog(core, dialogs[failure.case]);
  // Closing the dialog without confirming leaves the customer at the fields, whatever the failure
  // was.
  if (!isConfirmed) return;
  // No password is passed along, so the retry rests on what the bloc still holds. The other
  // failures need a different password or end with the dialog.
  if (failure.case === 'unexpected') bloc.add(SetPasswordEvent.submitAgain());
  // The account is there, but has to be used on another device.
  if (failure.case === 'reachedMaximumAccountAllowed') toAuthLandingReplace(core);
}
