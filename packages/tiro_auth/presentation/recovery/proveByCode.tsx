import type { Result } from 'neverthrow';
import type { UserVerificationFailure } from 'sarvo_auth';
import type { NavigatorEntry, SarvoCore } from 'sarvo_core';
import { OtpScreenArguments, OtpScreenType } from 'sarvo_otp';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { ChangePhoneButton } from '../phoneChange/ChangePhoneButton.tsx';

/** Where a code goes: to a phone number, or to a session that knows the number. */
export type CodeRecipient = Pick<OtpScreenArguments, 'entityToVerify' | 'recipientType' | 'phoneNumber'>;

interface CodeProof<T> {
  /** The phone number or user name that the customer typed. */
  readonly identifier: string;
  readonly recipient: CodeRecipient;
  readonly requestType: OtpScreenArguments['requestType'];
  /** Begins with the code's token what the code is for. */
  readonly begin: (token: string) => Promise<Result<T, UserVerificationFailure>>;
  /** Opens the next screen in the place of the code's. */
  readonly goOn: (value: T, codeScreen: NavigatorEntry, token: string) => void;
}

/** Has the customer read a code. Gives the reason when a right one led nowhere. */
export function proveByCode<T>({ di, navigator }: SarvoCore, proof: CodeProof<T>) {
  const { identifier, recipient, requestType, begin, goOn } = proof;
  const screenArguments = OtpScreenArguments(recipient.entityToVerify, requestType, {
    ...recipient,
    otpTokenHandler: {
      onTokenRecieved: async (token, { screen }) => {
        di.get(RegistrationLegalLogData).verifiedIdentifier = identifier;
        const begun = await begin(token);
        if (begun.isErr()) screen.close(begun.error);
        else goOn(begun.value, screen.entry, token);
      },
    },
  });
  const withHelp: OtpScreenArguments = {
    ...screenArguments,
    customTertiaryButton: <ChangePhoneButton trackingCategory={screenArguments.eventCategory} />,
  };
  return navigator.pushFromPackage<UserVerificationFailure>({ ...OtpScreenType, arguments: withHelp });
}
