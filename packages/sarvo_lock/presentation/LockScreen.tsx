/*
 * Connects the lock's bloc with the view, the app's lifecycle and navigation. Events from the view
 * and the lifecycle go into `LockBloc`; its state comes back to `LockView`, and a new result in it
 * leads on. A success unlocks the app or, with a `confirmation`, runs its `onConfirmed`; a failure
 * goes to `explain`, which signs the customer out or shows a dialog. `ConfirmUserDisablingScreen`
 * is the same screen with such a confirmation, which ends in signing out.
 */
import { LocalAuthentication } from 'kub_platform';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { filter, firstValueFrom, map, startWith } from 'rxjs';
import { type AuthFailure, IIdentityRepository, IUserBiometricRepository } from 'sarvo_auth';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { type SarvoCore, useBackGuard, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IAppLock, useLifecycle } from 'sarvo_shared';
import { ICurrentUserRepository, useFeatureFlag } from 'sarvo_shared_core';
import type { SarvoIconName } from 'sarvo_ui';
import {
  AuthScreens,
  type ConfirmationScreenArguments,
  navigateToLogoutScreen,
  type PrefilledInfo,
} from 'tiro_auth';
import { authEvents, L10nTiroAuth, showAuthFailure } from 'tiro_auth/parts';
import { StartupMeasurementServiceToken, useTracking } from 'tiro_tracking';
import { LockBloc, LockEvent, type LockState } from '../application/LockBloc.ts';
import { noteDeletion } from '../application/noteDeletion.ts';
import { LockDraft } from '../domain/LockDraft.ts';
import { LockView } from './LockView.tsx';

interface LockScreenProps {
  /** What the customer confirms on an open app. Without it, they unlock the app. */
  readonly confirmation?: {
    readonly reason: string;
    readonly onConfirmed: (core: SarvoCore) => Promise<void>;
  };
}

/** Asks the customer to prove who they are. There is no way past it but that, and signing out. */
export function LockScreen({ confirmation }: LockScreenProps) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  // A confirmation gets a draft of its own, so that its text never mixes with a half-typed
  // password of the lock screen. It also gets no `isSeen`, and then the bloc asks for a finger
  // only when the button is pressed.
  const bloc = useOwnBloc(
    () =>
      new LockBloc({
        currentUser: di.get(ICurrentUserRepository),
        identity: di.get(IIdentityRepository),
        userBiometric: di.get(IUserBiometricRepository),
        device: LocalAuthentication,
        draft: confirmation ? { password: '' } : di.get(LockDraft),
        question: () => ({
          reason: confirmation?.reason ?? L10nTiroAuth.enableBiometricReason,
          refusal: L10nTiroAuth.enableBiometricDialogDismissButton,
        }),
        isSeen: confirmation ? undefined : isSeen(di.get(IAppLock)),
      }),
  );
  const state = useBloc(bloc);
  const { track } = useTracking(authEvents);
  const prefilledInfo = { maskedUsername: state.maskedUsername, username: state.username };
  // Decides only whether the button is shown; the bloc gets the device and the biometric setting
  // either way.
  const hasBiometricUnlock = useFeatureFlag('f_24380_biometric_unlock');
  const hasRecovery = useFeatureFlag('f_30029_password_recovery_v2');

  useEffect(() => {
    // Measuring is optional: where no such service is registered, nothing happens.
    di.getIfRegistered(StartupMeasurementServiceToken)?.stopMeasure('lockScreen');
    bloc.add(LockEvent.init());
  }, [di, bloc]);
  // The bloc needs both moments to judge an answer that comes late: one that finds the customer 3
  // s away still opens the app, one after 20 s doesn't.
  useLifecycle({
    onPaused: () => bloc.add(LockEvent.clear()),
    onResumed: () => bloc.add(LockEvent.comeBack()),
  });
  // Going back is let through on a confirmation only, where the app beneath is open anyway.
  useBackGuard(() => confirmation !== undefined);

  useBlocListener(bloc, (previous, { failureOrSuccess: result }) => {
    // Compared by identity, since later states, such as after a typed letter, may carry the same
    // result along. Without this, each of them would unlock or open the dialog again.
    if (result === undefined || result === previous.failureOrSuccess) return;
    if (result.isErr()) explain(core, result.error, prefilledInfo);
    else if (confirmation) void confirmation.onConfirmed(core);
    else di.get(IAppLock).unlock();
  });

  return (
    <LockView
      state={state}
      confirms={confirmation?.reason}
      biometricIcon={hasBiometricUnlock ? biometricIcon(state) : undefined}
      isUsernamePhone={useFeatureFlag('f_81457_support_processes_without_username')}
      onPasswordChanged={(password) => bloc.add(LockEvent.passwordChanged(password))}
      onSubmit={() => bloc.add(LockEvent.submit())}
      onBiometric={() => {
        track('authUnlockScreenOnBiometricsLoginClick');
        bloc.add(LockEvent.biometricPressed());
      }}
      onSwitchUser={() => {
        track('authUnlockScreenOnSwitchUserClick');
        navigateToLogoutScreen(core, 'userLogout');
      }}
      onForgotten={
        hasRecovery
          ? () =>
              void navigator.pushTyped(AuthScreens.PinPassRecoveryEntryScreen, {
                arguments: { prefilledInfo },
              })
          : undefined
      }
      onUnblock={() =>
        void navigator.pushTyped(AuthScreens.UnblockAccountEntryScreen, { arguments: { prefilledInfo } })
      }
      onUnblocked={() => bloc.add(LockEvent.refresh())}
    />
  );
}

/** An app that locked while it was away may open by itself as the customer comes back: by then, that is known. */
const isSeen = ({ state, transitions }: IAppLock): Promise<unknown> =>
  firstValueFrom(
    transitions.pipe(
      map(({ next }) => next),
      startWith(state),
      filter(({ locked, isCovered }) => locked && !isCovered),
    ),
  );

function explain(core: SarvoCore, failure: AuthFailure, prefilledInfo: PrefilledInfo): void {
  // Not every failure has a response, a timeout for one, so the field is looked for before it is
  // read.
  const response = 'authErrorResponse' in failure ? failure.authErrorResponse : undefined;
  // `unauthorized` alone may be just a mistyped password, which the customer can correct here.
  // Only with `unlockedWithBiometric` does it mean that the session is gone.
  const isSessionOver =
    failure.case === 'verificationRequired' ||
    (failure.case === 'unauthorized' && response?.unlockedWithBiometric);
  if (isSessionOver) navigateToLogoutScreen(core, 'signedInOnOtherDevice');
  else if (failure.case === 'phoneUpdated') navigateToLogoutScreen(core, 'phoneUpdated');
  else void showAuthFailure(core, failure, prefilledInfo);
}

function biometricIcon({ biometrics }: LockState): SarvoIconName | undefined {
  if (biometrics.length === 0) return undefined;
  // Face goes first where a device has both: `['fingerprint', 'face']` gives `faceid_ios_outline`
  // on iOS. Platforms other than iOS get the Android drawing.
  const kind = biometrics.includes('face') ? 'faceid' : 'fingerprint';
  return `${kind}_${Platform.OS === 'ios' ? 'ios' : 'android'}_outline`;
}

/** Stands between the customer and the deletion of the account. */
export function ConfirmUserDisablingScreen({ reason }: ConfirmationScreenArguments) {
  const onConfirmed = async (core: SarvoCore) => {
    // Awaited, so that the note is kept before signing out begins and an app closed midway can
    // still tell of the deletion.
    await noteDeletion(core.di, reason);
    navigateToLogoutScreen(core, 'userDisabling');
  };
  return <LockScreen confirmation={{ reason, onConfirmed }} />;
}
