/*
 * Joins the phone number form to its bloc: typing adds setValue, confirming adds postValue, and
 * the resulting state is drawn by PhoneIdentificationView. usePhoneSteps receives the bloc and a
 * function that makes a token handler for a session, so each handler works with the phone number
 * and session id it was made for.
 */
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { PhoneIdentificationBloc } from '../../application/phone/PhoneIdentificationBloc.ts';
import { PhoneWithVerificationEvent } from '../../application/phone/PhoneWithVerificationBloc.ts';
import { clearLegalLogData, RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import type { AuthLandingScreenArguments } from '../../domain/screens.ts';
import { userVerificationRepository } from '../../infrastructure/userVerificationRepository.ts';
import { usePhoneSteps } from '../phone/usePhoneSteps.ts';
import { useArrival } from '../useArrival.ts';
import { PhoneIdentificationOtpTokenHandler } from './PhoneIdentificationOtpTokenHandler.ts';
import { PhoneIdentificationView } from './PhoneIdentificationView.tsx';

/** A new customer tells their phone number. */
export function PhoneIdentificationScreen(screenArguments: AuthLandingScreenArguments) {
  const core = useSarvoCore();
  const { di } = core;
  const phone = di.get(PhoneNumberConfig);
  const bloc = useOwnBloc(() => new PhoneIdentificationBloc(userVerificationRepository(di)));
  const state = useBloc(bloc);

  useArrival(screenArguments, (phoneNumber) => {
    // Clears what an earlier journey may have left before this one starts, so that its identifiers
    // don't end up in the log of another customer's registration.
    clearLegalLogData(di.get(RegistrationLegalLogData));
    bloc.add(PhoneWithVerificationEvent.initialize(phoneNumber));
  });
  usePhoneSteps(
    bloc,
    (session) => new PhoneIdentificationOtpTokenHandler(core, userVerificationRepository(di), session),
  );

  // onConfirm exists only while the number matches the configured pattern. It is worked out again
  // on each render, so it comes and goes as the customer types, and postValue is not added for a
  // number that doesn't match.
  return (
    <PhoneIdentificationView
      state={state}
      onChanged={(phoneNumber) => bloc.add(PhoneWithVerificationEvent.setValue(phoneNumber))}
      onConfirm={
        phone.phoneNumberPattern.test(state.phoneNumber)
          ? () => bloc.add(PhoneWithVerificationEvent.postValue())
          : undefined
      }
    />
  );
}
