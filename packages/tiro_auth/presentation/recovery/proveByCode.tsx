import type { Result } from 'neverthrow';
import type { EntryHandle, SarvoCore } from 'sarvo_core';
import type { OtpScreenArguments } from 'sarvo_otp';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { CodeProofScreen } from '../../domain/screens.ts';
import type { UserVerificationFailure } from '../../domain/UserVerificationFailure.ts';

interface CodeProof<T> {
  /** The phone number or user name that the customer typed. */
  readonly identifier: string;
  readonly codeScreen: OtpScreenArguments;
  /** Begins with the code's token what the code is for. */
  readonly begin: (token: string) => Promise<Result<T, UserVerificationFailure>>;
  /** Puts the next screen in the place of the code's. */
  readonly goOn: (value: T, codeScreen: EntryHandle, token: string) => void;
}

/** Has the customer read a one-time code. Gives the reason when a right one led nowhere. */
export function proveByCode<T>(
  { di, navigator }: SarvoCore,
  { identifier, begin, goOn, ...proof }: CodeProof<T>,
) {
  const codeScreen: OtpScreenArguments = {
    ...proof.codeScreen,
    otpTokenHandler: {
      onTokenRecieved: async (token, { screen }) => {
        di.get(RegistrationLegalLogData).verifiedIdentifier = identifier;
        const begun = await begin(token);
        if (begun.isErr()) screen.close(begun.error);
        else goOn(begun.value, screen, token);
      },
    },
  };
  return navigator.pushTyped(CodeProofScreen, { arguments: codeScreen });
}
