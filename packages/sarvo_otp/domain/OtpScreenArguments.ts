import type { OtpRecipientType } from 'mobilecommonapi';
import type { ReactElement } from 'react';
import { type ScreenArguments, screenType } from 'sarvo_core';
import { DefaultOtpTokenHandler, type IOtpTokenHandler, type OtpScreenContext } from './IOtpTokenHandler.ts';
import { type OtpRequestType, otpEventCategories } from './OtpRequestType.ts';

export interface OtpScreenOptions {
  /** Stands below the screen's own buttons. */
  readonly customTertiaryButton?: ReactElement | undefined;
  /** What `entityToVerify` is; a phone number when left out. */
  readonly recipientType?: OtpRecipientType;
  /** Without lengths, a code has 4 digits by e-mail and 6 otherwise. */
  readonly codeMinLength?: number | undefined;
  readonly codeMaxLength?: number | undefined;
  /** The caller's own, sent along with the code. */
  readonly secret?: string | undefined;
  /** Shown, masked, where `entityToVerify` is not the number itself. */
  readonly phoneNumber?: string | undefined;
  /** Shown once, while the first code is asked for. */
  readonly initialDialog?: ((context: OtpScreenContext) => Promise<void> | void) | undefined;
  /** In place of closing the screen. */
  readonly onBackPressed?: (() => void) | undefined;
  readonly otpTokenHandler?: IOtpTokenHandler;
}

export interface OtpScreenArguments extends ScreenArguments, OtpScreenOptions {
  readonly entityToVerify: string;
  readonly requestType: OtpRequestType;
  readonly recipientType: OtpRecipientType;
  readonly eventCategory: string;
  readonly otpTokenHandler: IOtpTokenHandler;
}

/** `entityToVerify` is a phone number, an e-mail address or the id of a session that knows where to send the code. */
export function OtpScreenArguments(
  entityToVerify: string,
  requestType: OtpRequestType,
  options: OtpScreenOptions = {},
): OtpScreenArguments {
  const eventCategory = otpEventCategories[requestType];
  return {
    recipientType: 'phoneNumber',
    otpTokenHandler: new DefaultOtpTokenHandler(),
    ...options,
    entityToVerify,
    requestType,
    eventCategory,
    analyticsScreenName: eventCategory,
  };
}

/**
 * Asks for a one-time code, whoever it goes to: `pushTyped(OtpScreenType, { arguments: OtpScreenArguments(…) })`.
 * `askForCode` does so for the signed-in customer.
 * Gives the token, or nothing when the customer left. Handlers of their own may close it with something else.
 */
export const OtpScreenType = screenType<OtpScreenArguments, string>('SarvoOtp', 'OtpScreen');
