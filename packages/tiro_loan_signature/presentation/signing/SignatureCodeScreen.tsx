/*
 * Shows the shared OTP screen for codes that the caller handles: the codes argument serves as the
 * bloc's repository, and this screen adds the tracking by listening to the bloc.
 */
import { useState } from 'react';
import { useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { OtpScreenArguments } from 'sarvo_otp';
import { OtpBloc, OtpScreen, otpServices } from 'sarvo_otp/screen';
import { useTracking } from 'tiro_tracking';
import type { SignatureCodeArguments } from '../../domain/SignatureScreens.ts';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';

/**
 * Has to hold an event for each requestType the arguments allow, since the type is used as the
 * key.
 */
const typedEvents = {
  signatureContract: 'loanOriginationContractOtpEnterClick',
  signatureEService: 'loanOriginationEserviceOtpFilledClick',
} as const;

/** Who types the code has signed. */
export function SignatureCodeScreen({ phoneNumber, requestType, codes }: SignatureCodeArguments) {
  const { di } = useSarvoCore();
  const { track } = useTracking(signatureEvents);
  const [screenArguments] = useState(() => OtpScreenArguments(phoneNumber, requestType));
  const bloc = useOwnBloc(() => new OtpBloc({ ...otpServices(di), repository: codes }));
  // Compares with the previous state so that one check is tracked once, even if more loading
  // states follow; a new check after a failed one is tracked again.
  useBlocListener(bloc, (previous, { validateState }) => {
    if (validateState === 'isLoading' && previous.validateState !== 'isLoading')
      track(typedEvents[requestType]);
  });
  return <OtpScreen bloc={bloc} screenArguments={screenArguments} />;
}
