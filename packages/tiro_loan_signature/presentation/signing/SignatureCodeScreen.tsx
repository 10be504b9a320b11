import { useState } from 'react';
import { useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { OtpScreenArguments } from 'sarvo_otp';
import { OtpBloc, OtpScreen, otpServices } from 'sarvo_otp/screen';
import type { SignatureCodeArguments } from '../../domain/SignatureScreens.ts';
import { signatureTracking } from '../../infrastructure/LoanSignatureTrackingService.ts';

const typedEvents = {
  signatureContract: 'loanOriginationContractOtpEnterClick',
  signatureEService: 'loanOriginationEserviceOtpFilledClick',
} as const;

/** Who types the code has signed. */
export function SignatureCodeScreen({ phoneNumber, requestType, codes }: SignatureCodeArguments) {
  const { di } = useSarvoCore();
  const tracking = signatureTracking(di);
  const [screenArguments] = useState(() => OtpScreenArguments(phoneNumber, requestType));
  const bloc = useOwnBloc(() => new OtpBloc({ ...otpServices(di), repository: codes }));
  useBlocListener(bloc, (previous, { validateState }) => {
    if (validateState === 'isLoading' && previous.validateState !== 'isLoading')
      tracking.track(typedEvents[requestType]);
  });
  return <OtpScreen bloc={bloc} screenArguments={screenArguments} />;
}
