import { IIdentityRepository } from 'sarvo_auth';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { OtpScreenArguments, OtpScreenType } from 'sarvo_otp';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { StartupMeasurementServiceToken, useTracking } from 'tiro_tracking';
import { AuthLandingBloc, AuthLandingEvent } from '../../application/signIn/AuthLandingBloc.ts';
import { type AuthLandingScreenArguments, AuthScreens } from '../../domain/screens.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import {
  onAuthComplete,
  onContinueAsGuest,
  onSupportiveProcessFinished,
} from '../../navigation/journeyEnds.ts';
import { navigateToLogoutScreen } from '../../navigation/signIn.ts';
import { showAuthFailure } from '../dialogs/showAuthFailure.ts';
import { withPhoneChange } from '../phoneChange/withPhoneChange.tsx';
import { useArrival } from '../useArrival.ts';
import { showAuthHelp } from './AuthHelpSheet.tsx';
import { AuthLandingView } from './AuthLandingView.tsx';

/** Signs a customer in by user name and password. */
export function AuthLandingScreen(screenArguments: AuthLandingScreenArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const entry = useEntry();
  const bloc = useOwnBloc(() => new AuthLandingBloc(di.get(IIdentityRepository)));
  const state = useBloc(bloc);
  const { track } = useTracking(authEvents);
  const prefilledInfo = { username: state.username };

  useArrival(screenArguments, (username) => {
    di.getIfRegistered(StartupMeasurementServiceToken)?.stopMeasure('lockScreen');
    bloc.add(AuthLandingEvent.init(username));
  });

  const askForCode = async (sessionId: string, phoneNumber: string | undefined) => {
    const token = await navigator.pushTyped(OtpScreenType, {
      arguments: withPhoneChange(
        OtpScreenArguments(sessionId, 'loginTiro', { recipientType: 'sessionId', phoneNumber }),
      ),
    });
    if (token !== undefined) bloc.add(AuthLandingEvent.submit(token));
  };

  useBlocListener(bloc, (previous, { failureOrSuccess: result }) => {
    if (result === undefined || result === previous.failureOrSuccess) return;
    if (result.isOk()) return void onAuthComplete(core);
    const { error } = result;
    const response = error.case === 'verificationRequired' ? error.authErrorResponse : undefined;
    if (response) void askForCode(response.otpSessionId ?? '', response.phoneNumber);
    else void showAuthFailure(core, error, prefilledInfo);
  });

  const continueAsGuest = async () => {
    track('authAccountLoginScreenOnContinueAsGuestClick');
    if (!(await di.get(ICurrentUserRepository).isCurrentUserAnonymous()))
      return navigateToLogoutScreen(core, 'guestLoginWhenLoggedIn');
    await onContinueAsGuest(core);
    if (navigator.canPop()) entry.close();
    else await onAuthComplete(core);
  };

  return (
    <AuthLandingView
      state={state}
      onGoBack={screenArguments.showsBackButton ? () => onSupportiveProcessFinished(core) : undefined}
      onUsernameChanged={(username) => bloc.add(AuthLandingEvent.usernameChanged(username))}
      onPasswordChanged={(password) => bloc.add(AuthLandingEvent.passwordChanged(password))}
      onLogin={() => {
        track('authAccountLoginScreenOnLoginClick');
        bloc.add(AuthLandingEvent.submit());
      }}
      onUnblocked={() => bloc.add(AuthLandingEvent.refresh())}
      onUnblock={() =>
        void navigator.pushTyped(AuthScreens.UnblockAccountEntryScreen, { arguments: { prefilledInfo } })
      }
      onContinueAsGuest={() => void continueAsGuest()}
      onCreateAccount={() => {
        track('authAccountLoginScreenOnCreateAccountClick');
        void navigator.pushTyped(AuthScreens.PhoneIdentificationScreen);
      }}
      onForgotten={() => {
        track('authAccountLoginScreenOnForgotUserPasswordClick');
        showAuthHelp(core, prefilledInfo);
      }}
    />
  );
}
