import type { UserSecondIdType } from 'identityapi/common';
import type { VindarIdentifierPairingSessionResponse } from 'identityapi/pairing';
import type { LogoutReason, PasswordSignUpCompleteResponse } from 'sarvo_auth';
import { type ScreenArguments, screensOf, screenType } from 'sarvo_core';
import type { OtpScreenArguments } from 'sarvo_otp';
import type { PrefilledInfo } from './PrefilledInfo.ts';
import type { UserVerificationFailure } from './UserVerificationFailure.ts';

/** For the screens that signing in begins with. */
export interface AuthLandingScreenArguments extends ScreenArguments {
  /** Why the last session ended: explained when the customer arrives. */
  readonly logoutReason?: LogoutReason | undefined;
  readonly showsBackButton?: boolean;
  readonly prefilledUsername?: string | undefined;
}

export interface ConfirmationScreenArguments extends ScreenArguments {
  /** What the customer confirms. */
  readonly reason: string;
}

export interface LogoutScreenArguments extends ScreenArguments {
  readonly reason: LogoutReason;
}

/** For a known customer, who has only the password left to type. */
export interface PinScreenArguments extends ScreenArguments {
  readonly loginSessionId: string;
  /** What they were found by. */
  readonly username?: string | undefined;
}

/** The registration or recovery in which the password is set. */
export interface SetPasswordScreenArguments extends ScreenArguments {
  readonly sessionId: string;
}

export interface RegistrationUsernameGeneratorScreenArguments extends ScreenArguments {
  readonly response: PasswordSignUpCompleteResponse;
}

/** The session in which a customer links the contracts they have already. */
export interface SecondIdVindarPairingScreenArguments extends ScreenArguments {
  readonly pairing: VindarIdentifierPairingSessionResponse;
}

export interface HelpScreenArguments extends ScreenArguments {
  readonly prefilledInfo: PrefilledInfo;
}

export interface SecondIdVerificationScreenArguments extends HelpScreenArguments {
  readonly allowed2ndIds: readonly UserSecondIdType[];
  readonly sessionId: string;
}

export interface SecondIdNonVindarSetScreenArguments extends SecondIdVerificationScreenArguments {
  readonly signUpSessionId: string | undefined;
}

export interface SecondIdentifierScreenArguments extends SecondIdVerificationScreenArguments {
  readonly passwordLength: number | undefined;
  /** The customer may go on without proving one. */
  readonly canEscape: boolean;
}

export interface AuthenticateVerificationScreenArguments extends HelpScreenArguments {
  readonly secondIdType: UserSecondIdType;
  /** None when the customer left without a selfie. */
  readonly value: string | undefined;
  readonly sessionId: string;
  readonly passwordLength: number | undefined;
  /** Has them prove it once more, where that is not simply typed again. */
  readonly onRetry?: () => void;
}

const auth = screensOf('TiroAuth');

/** The package's screens, each with what it is opened with. */
export const AuthScreens = {
  AuthenticationInitialScreen: auth<AuthLandingScreenArguments | undefined>('AuthenticationInitialScreen'),
  AuthLandingScreen: auth<AuthLandingScreenArguments | undefined>('AuthLandingScreen'),
  CrossroadsScreen: auth('CrossroadsScreen'),
  PhoneIdentificationScreen: auth<AuthLandingScreenArguments | undefined>('PhoneIdentificationScreen'),
  LoginPinScreen: auth<PinScreenArguments>('LoginPinScreen'),
  LockScreen: auth('LockScreen'),
  ConfirmUserDisablingScreen: auth<ConfirmationScreenArguments>('ConfirmUserDisablingScreen'),
  LogoutScreen: auth<LogoutScreenArguments>('LogoutScreen'),
  LogoutIndicationScreen: auth('LogoutIndicationScreen'),

  RegistrationSetPasswordScreen: auth<SetPasswordScreenArguments>('RegistrationSetPasswordScreen'),
  RegistrationUsernameGeneratorScreen: auth<RegistrationUsernameGeneratorScreenArguments>(
    'RegistrationUsernameGeneratorScreen',
  ),
  SecondIdVindarPairingScreen: auth<SecondIdVindarPairingScreenArguments | undefined>(
    'SecondIdVindarPairingScreen',
  ),
  PinPassSetSuccessScreen: auth('PinPassSetSuccessScreen'),
  ChangeSecondIdNonVindarScreen: auth('ChangeSecondIdNonVindarScreen'),

  Authentication2ndIdentifierScreen: auth<SecondIdentifierScreenArguments>(
    'Authentication2ndIdentifierScreen',
  ),
  AuthenticateVerificationScreen: auth<AuthenticateVerificationScreenArguments>(
    'AuthenticateVerificationScreen',
  ),
  Login2ndIdScreen: auth<SecondIdVerificationScreenArguments>('Login2ndIdScreen'),
  RegistrationSecondIdNonVindarScreen: auth<SecondIdNonVindarSetScreenArguments>(
    'RegistrationSecondIdNonVindarScreen',
  ),

  ForgotUsernamePhoneScreen: auth('ForgotUsernamePhoneScreen'),
  PinPassRecoveryEntryScreen: auth<HelpScreenArguments | undefined>('PinPassRecoveryEntryScreen'),
  UnblockAccountEntryScreen: auth<HelpScreenArguments | undefined>('UnblockAccountEntryScreen'),
};

/** The code's screen, where its handler closes it with the reason why a right code led nowhere. */
export const CodeProofScreen = screenType<OtpScreenArguments, UserVerificationFailure>(
  'SarvoOtp',
  'OtpScreen',
);
