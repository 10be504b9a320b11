/*
 * Connects the phone number form with its bloc and with the steps that follow. A known or typed
 * number goes into the bloc, confirming posts it, and usePhoneSteps takes over from the bloc's
 * state. Each session then gets a token handler that decides what comes after the code.
 */
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { AuthenticationBloc } from '../../application/phone/AuthenticationBloc.ts';
import { PhoneWithVerificationEvent } from '../../application/phone/PhoneWithVerificationBloc.ts';
import type { AuthLandingScreenArguments } from '../../domain/screens.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { authenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { useArrival } from '../useArrival.ts';
import { AuthenticationInitialView } from './AuthenticationInitialView.tsx';
import { AuthenticationOtpTokenHandler } from './AuthenticationOtpTokenHandler.ts';
import { usePhoneSteps } from './usePhoneSteps.ts';

/** Takes a phone number, from which customers sign in and everybody else registers. */
export function AuthenticationInitialScreen(screenArguments: AuthLandingScreenArguments) {
  const core = useSarvoCore();
  const { track } = useTracking(authEvents);
  const { di, navigator } = core;
  const phone = di.get(PhoneNumberConfig);
  const bloc = useOwnBloc(() => new AuthenticationBloc(authenticationRepository(di)));
  const state = useBloc(bloc);

  useArrival(screenArguments, (username = '') => {
    // Some have a name that is no number.
    const phoneNumber = phone.phoneNumberPattern.test(username) ? username : undefined;
    // Sent even when there is no usable number; the bloc then starts from undefined and the
    // customer types one.
    bloc.add(PhoneWithVerificationEvent.initialize(phoneNumber));
  });
  // The handler is made per session, because it keeps the session's id and phone number for
  // checking the code.
  usePhoneSteps(
    bloc,
    (session) => new AuthenticationOtpTokenHandler(core, authenticationRepository(di), session),
  );

  // The view gets this only while the number fits the configured pattern, so a number that can't
  // be right is never posted from here.
  const onConfirm = () => {
    track('authAccountLoginScreenOnLoginClick');
    bloc.add(PhoneWithVerificationEvent.postValue());
  };
  return (
    <AuthenticationInitialView
      state={state}
      onChanged={(phoneNumber) => bloc.add(PhoneWithVerificationEvent.setValue(phoneNumber))}
      onConfirm={phone.phoneNumberPattern.test(state.phoneNumber) ? onConfirm : undefined}
      onLogoTapped={() => void navigator.pushTyped(Screens.AboutUsScreen)}
    />
  );
}
