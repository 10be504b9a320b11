import type { ReactNode } from 'react';
import type { AuthFailure } from 'sarvo_auth';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useSarvoCore } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { type PasswordBloc, PasswordEvent } from '../../application/signIn/PasswordBloc.ts';
import { AuthScreens } from '../../domain/screens.ts';
import { showAuthFailure } from '../dialogs/showAuthFailure.ts';
import { PasswordView } from './PasswordView.tsx';

interface PasswordScreenProps<T> {
  /** The screen's own. */
  readonly bloc: PasswordBloc<T>;
  /** Whose password it is, for password managers. */
  readonly username: string | undefined;
  /** Stands above the field. */
  readonly upperContent: ReactNode;
  readonly title?: string;
  readonly onSuccess: (value: T) => void;
  /** In place of a dialog that says why the customer was not signed in. */
  readonly onFailure?: (failure: AuthFailure) => void;
  /** In place of the way to a new password. */
  readonly onForgotten?: () => void;
}

/** Takes the password of a customer who is known already. */
export function PasswordScreen<T>({
  bloc,
  username,
  upperContent,
  title,
  onSuccess,
  onFailure,
  onForgotten,
}: PasswordScreenProps<T>) {
  const core = useSarvoCore();
  const { navigator } = core;
  const state = useBloc(bloc);
  const hasRecovery = useFeatureFlag('f_30029_password_recovery_v2');
  const help = username === undefined ? undefined : { prefilledInfo: { username } };
  const recover = () => void navigator.pushTyped(AuthScreens.PinPassRecoveryEntryScreen, { arguments: help });

  useBlocListener(bloc, (previous, { failureOrSuccess: result }) => {
    if (result === undefined || result === previous.failureOrSuccess) return;
    if (result.isOk()) onSuccess(result.value);
    else if (onFailure) onFailure(result.error);
    else void showAuthFailure(core, result.error, help?.prefilledInfo);
  });

  return (
    <PasswordView
      state={state}
      username={username}
      upperContent={upperContent}
      title={title}
      onPasswordChanged={(password) => bloc.add(PasswordEvent.passwordChanged(password))}
      onLogin={() => bloc.add(PasswordEvent.submit())}
      onUnblocked={() => bloc.add(PasswordEvent.refresh())}
      onUnblock={() => void navigator.pushTyped(AuthScreens.UnblockAccountEntryScreen, { arguments: help })}
      onForgotten={onForgotten ?? (hasRecovery ? recover : undefined)}
    />
  );
}
