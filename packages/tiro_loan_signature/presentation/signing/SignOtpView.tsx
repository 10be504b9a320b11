import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { err, ok } from 'neverthrow';
import { useState } from 'react';
import { useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { OtpFailure, OtpResponse, OtpScreenArguments } from 'sarvo_otp';
import { OtpBloc, OtpScreen, otpServices, showOtpDialog } from 'sarvo_otp/screen';
import { codeExpiry, codeSession } from '../../domain/signing/codeSession.ts';
import type { LoanSignatureSignOtp } from '../../domain/signing/signingElements.ts';
import { signatureTracking } from '../../infrastructure/LoanSignatureTrackingService.ts';
import { showTestCode } from '../../infrastructure/showTestCode';

/** The back-end has sent the code already, and checks it when the form comes back. */
export function SignOtpView({ element, dispatch }: ElementProps<LoanSignatureSignOtp>) {
  const { di, navigator } = useSarvoCore();
  const { otpDebugCode, otpError, otpPhoneNumber = '' } = element;
  const [screenArguments] = useState(() => OtpScreenArguments(otpPhoneNumber, 'loanOrigination'));
  const submit = (code: string) => {
    dispatch(FormElementEvent.changeValue(changeOf(element, 'otpVerifyCode', code)));
    dispatch(FormElementEvent.continue({ onlyChangedValues: false, stayLoaded: false }));
  };
  const bloc = useOwnBloc(() => {
    const session = codeSession(codeExpiry());
    const opened: OtpBloc = new OtpBloc({
      ...otpServices(di),
      repository: {
        otpSessionStatus: async () => session,
        async generateOtp() {
          submit(opened.state.code);
          return ok(session);
        },
        async validateOtpCode({ code }) {
          signatureTracking(di).track('loanOriginationContractOtpEnterClick');
          if (otpError === 'Expired') return err(OtpFailure.otpExpired(new OtpResponse()));
          submit(code);
          return ok(session);
        },
      },
    });
    return opened;
  });
  useOnOpened(() => {
    void showTestCode(otpDebugCode);
    if (otpError) void showOtpDialog(navigator, otpError === 'Expired' ? 'validityExpired' : 'incorrect');
  });
  return <OtpScreen bloc={bloc} screenArguments={screenArguments} />;
}
