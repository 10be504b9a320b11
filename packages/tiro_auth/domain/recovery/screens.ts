import { type ScreenArguments, screensOf } from 'sarvo_core';
import type {
  HelpScreenArguments,
  SecondIdVerificationScreenArguments,
  SetPasswordScreenArguments,
} from '../screens.ts';

export interface PinPassRecoverySuccessScreenArguments extends ScreenArguments {
  /** In which the customer signs in with the new password; none where they have to do so themselves. */
  readonly loginSessionId: string | undefined;
  readonly newPassword: string;
}

export interface ForgotUsername2ndIdScreenArguments extends SecondIdVerificationScreenArguments {
  /** Proves that the customer reads the codes for the phone number. */
  readonly otpToken: string;
}

export interface UsernameScreenArguments extends ScreenArguments {
  readonly username: string;
}

export interface ChangePhoneScreenArguments extends ScreenArguments {
  readonly sessionId: string;
}

export interface ChangePhonePinScreenArguments extends ChangePhoneScreenArguments {
  /** Whom the customer said to be. */
  readonly username: string;
}

export interface ChangePhoneNewPhoneScreenArguments extends ChangePhoneScreenArguments {
  /** Otherwise the screen closes with the new number. */
  readonly showSuccessScreen: boolean;
}

export interface ChangePhoneSuccessScreenArguments extends ScreenArguments {
  readonly phoneNumber: string;
}

const auth = screensOf('TiroAuth');

/** The screens that lead back into an account, after those that the journeys begin with. */
export const RecoveryScreens = {
  UnblockAccount2ndIdScreen: auth<SecondIdVerificationScreenArguments>('UnblockAccount2ndIdScreen'),
  UnblockAccountSuccessScreen: auth<HelpScreenArguments>('UnblockAccountSuccessScreen'),

  PinPassRecovery2ndIdScreen: auth<SecondIdVerificationScreenArguments>('PinPassRecovery2ndIdScreen'),
  PasswordRecoverySetPasswordScreen: auth<SetPasswordScreenArguments>('PasswordRecoverySetPasswordScreen'),
  PinPassRecoverySuccessScreen: auth<PinPassRecoverySuccessScreenArguments>('PinPassRecoverySuccessScreen'),

  ForgotUsername2ndIdScreen: auth<ForgotUsername2ndIdScreenArguments>('ForgotUsername2ndIdScreen'),
  ForgotUsernameUsernameGeneratorScreen: auth<UsernameScreenArguments>(
    'ForgotUsernameUsernameGeneratorScreen',
  ),

  ChangePhoneEntryScreen: auth<ChangePhoneScreenArguments>('ChangePhoneEntryScreen'),
  ChangePhone2ndIdScreen: auth<SecondIdVerificationScreenArguments>('ChangePhone2ndIdScreen'),
  ChangePhonePinScreen: auth<ChangePhonePinScreenArguments>('ChangePhonePinScreen'),
  ChangePhoneNewPhoneScreen: auth<ChangePhoneNewPhoneScreenArguments, string>('ChangePhoneNewPhoneScreen'),
  ChangePhoneSuccessScreen: auth<ChangePhoneSuccessScreenArguments>('ChangePhoneSuccessScreen'),
  ChangePhoneFailScreen: auth('ChangePhoneFailScreen'),
};
