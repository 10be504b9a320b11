/*
 * Joins the shared OTP screen to the form: the OtpBloc gets a repository whose methods dispatch
 * form events rather than call a service. A typed code and a request for another both pass through
 * submit, which changes otpVerifyCode and then continues the form. The verdict on an earlier code
 * comes in as otpError, which decides the dialog shown on opening and whether typed codes are
 * still submitted.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { err, ok } from 'neverthrow';
import { useState } from 'react';
import { useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { OtpFailure, OtpResponse, OtpScreenArguments } from 'sarvo_otp';
import { OtpBloc, OtpEvent, OtpScreen, otpServices, showOtpDialog } from 'sarvo_otp/screen';
import { useTracking } from 'tiro_tracking';
import { codeExpiry, codeSession } from '../../domain/signing/codeSession.ts';
import type { LoanSignatureSignOtp } from '../../domain/signing/signingElements.ts';
import { showTestCode } from '../../infrastructure/showTestCode';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';

/** The back-end has sent the code already, and checks it when the form comes back. */
export function SignOtpView({ element, dispatch }: ElementProps<LoanSignatureSignOtp>) {
  const { di, navigator } = useSarvoCore();
  const { track } = useTracking(signatureEvents);
  const { otpDebugCode, otpError, otpPhoneNumber = '' } = element;
  const isExpired = otpError === 'Expired';
  const [screenArguments] = useState(() => OtpScreenArguments(otpPhoneNumber, 'loanOrigination'));
  const submit = (code: string) => {
    dispatch(FormElementEvent.changeValue(changeOf(element, 'otpVerifyCode', code)));
    dispatch(FormElementEvent.continue({ onlyChangedValues: false, stayLoaded: false }));
  };
  const bloc = useOwnBloc(() => {
    // All three repository methods answer with this one session, so asking for another code does
    // not renew it here.
    const session = codeSession(codeExpiry());
    return new OtpBloc({
      ...otpServices(di),
      repository: {
        otpSessionStatus: async () => session,
        async generateOtp() {
          // Without a code, the back-end sends another.
          submit('');
          return ok(session);
        },
        async validateOtpCode({ code }) {
          track('loanOriginationContractOtpEnterClick');
          // A code known to be expired is refused on the spot, without a dispatch; the attempt has
          // been tracked by then. For a code that is submitted, ok means just that the form was
          // told, not that the code is right.
          if (isExpired) return err(OtpFailure.otpExpired(new OtpResponse()));
          submit(code);
          return ok(session);
        },
      },
    });
  });
  useOnOpened(() => {
    void showTestCode(otpDebugCode);
    // 'Expired' picks the dialog on validity; another error, such as 'Invalid', picks 'incorrect'.
    if (otpError) void showOtpDialog(navigator, isExpired ? 'validityExpired' : 'incorrect');
    // The customer can have another one at once. Only the back-end knows whether they may still try this one.
    bloc.add(OtpEvent.onResendTimerFinished());
  });
  return <OtpScreen bloc={bloc} screenArguments={screenArguments} />;
}
