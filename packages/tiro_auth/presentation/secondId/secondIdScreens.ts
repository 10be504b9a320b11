/*
 * Defines the second id step of five journeys by giving secondIdScreen their request, next screen
 * and events. Each post takes what it needs from the screen arguments and calls the repository of
 * its journey; onSuccess then carries the session or the answer on to the next screen. The layout,
 * the choice and the handling of failures are shared and are not repeated here.
 */
import type { SecondIdentifierVerificationResponse } from 'identityapi/usernameVerification';
import type { ForgotUsername2ndIdScreenArguments } from '../../domain/recovery/screens.ts';
import { RecoveryScreens } from '../../domain/recovery/screens.ts';
import { AuthScreens, type SecondIdVerificationScreenArguments } from '../../domain/screens.ts';
import { changePhoneRepository } from '../../infrastructure/recovery/changePhoneRepository.ts';
import { forgotUsernameRepository } from '../../infrastructure/recovery/forgotUsernameRepository.ts';
import { resetPasswordRepository } from '../../infrastructure/recovery/resetPasswordRepository.ts';
import { unblockAccountRepository } from '../../infrastructure/recovery/unblockAccountRepository.ts';
import { userVerificationRepository } from '../../infrastructure/userVerificationRepository.ts';
import { secondIdScreen } from './SecondIdVerificationScreen.tsx';

/**
 * The one journey marked for existing customers, so its way out leads to registration and not to
 * submitting 'none'.
 */
export const Login2ndIdScreen = secondIdScreen<
  SecondIdVerificationScreenArguments,
  SecondIdentifierVerificationResponse
>({
  isExistingCustomer: true,
  post: (di, { sessionId }, kind, value) =>
    userVerificationRepository(di).usernameVerify2ndId(kind, sessionId, value),
  // The next screen gets the loginSessionId from the answer, not the sessionId with which this
  // step was opened.
  onSuccess: ({ navigator }, { prefilledInfo: { username } }, { loginSessionId }) =>
    void navigator.pushTyped(AuthScreens.LoginPinScreen, { arguments: { loginSessionId, username } }),
  events: {
    goBack: ['login2ndIdBackButtonClick'],
    submitted: ['login2ndIdConfirmClick'],
    notCustomer: ['login2ndIdIAmNotQziCustomerClick'],
    entered: ['login2ndIdSecondIdEnter'],
    refused: ['login2ndIdOverlay2ndIdInvalidCredentialsView'],
    refusalRead: ['login2ndIdOverlay2ndIdOkGotItClick'],
  },
});

/**
 * Serves both PIN and password recovery, so each moment sends a pair of events. The confirm events
 * hang on 'proven' and are therefore sent after a successful answer, not at the tap.
 */
export const PinPassRecovery2ndIdScreen = secondIdScreen({
  post: (di, { sessionId }, kind, value) => resetPasswordRepository(di).postSecondId(kind, sessionId, value),
  // The answer itself is not used: the same session goes on to the screen that sets the password.
  onSuccess: ({ navigator }, { sessionId }) =>
    void navigator.pushTyped(RecoveryScreens.PasswordRecoverySetPasswordScreen, { arguments: { sessionId } }),
  events: {
    goBack: [
      'authForgotPinSecondIdentifierrOnGoBackClick',
      'authForgotPasswordSecondIdentifierOnGoBackClick',
    ],
    proven: [
      'authForgotPinSecondIdentifierrOnConfirmClick',
      'authForgotPasswordSecondIdentifierOnConfirmClick',
    ],
  },
});

export const ChangePhone2ndIdScreen = secondIdScreen({
  // This repository takes the session before the kind, unlike the postSecondId of the two other
  // recovery repositories here. Mind the order when copying a journey.
  post: (di, { sessionId }, kind, value) => changePhoneRepository(di).postSecondId(sessionId, kind, value),
  onSuccess: ({ navigator }, { sessionId, prefilledInfo: { username } }) =>
    void navigator.pushTyped(RecoveryScreens.ChangePhonePinScreen, { arguments: { sessionId, username } }),
  events: {
    goBack: ['authChangePhoneNumberSecondIdentifierOnGoBackClick'],
    proven: ['authChangePhoneNumberSecondIdentifierOnConfirmClick'],
  },
});

/**
 * Its confirm event hangs on 'submitted', so it is sent at each attempt, also at those that are
 * then refused.
 */
export const UnblockAccount2ndIdScreen = secondIdScreen({
  post: (di, { sessionId }, kind, value) => unblockAccountRepository(di).postSecondId(kind, sessionId, value),
  // pushAlone is used where the other journeys use pushTyped. The success screen gets the
  // prefilled info and no session.
  onSuccess: ({ navigator }, { prefilledInfo }) =>
    void navigator.pushAlone(RecoveryScreens.UnblockAccountSuccessScreen, { arguments: { prefilledInfo } }),
  events: {
    goBack: ['authUnblockAccountVerificationScreenOnGoBackClick'],
    submitted: ['authUnblockAccountVerificationScreenOnConfirmClick'],
  },
});

/**
 * The answer is the username as a string. No session exists yet, so "not found" is explained as a
 * wrong value and not as a timeout.
 */
export const ForgotUsername2ndIdScreen = secondIdScreen<ForgotUsername2ndIdScreenArguments, string>({
  hasNoSession: true,
  // The phone number comes from prefilledInfo.username, which in this journey holds the number the
  // customer gave. Together with the otpToken it takes the place of a session id.
  post: (di, { otpToken, prefilledInfo }, kind, value) =>
    forgotUsernameRepository(di).forgotUsername(
      { otpToken, phoneNumber: prefilledInfo.username },
      kind,
      value,
    ),
  // The arguments of this step are not needed any more; only the username found goes on.
  onSuccess: ({ navigator }, _, username) =>
    void navigator.pushTyped(RecoveryScreens.ForgotUsernameUsernameGeneratorScreen, {
      arguments: { username },
    }),
  events: {
    goBack: ['authForgotUsernameSecondIdentifierOnGoBackClick'],
    proven: ['authForgotUsernameSecondIdentifierOnConfirmClick'],
  },
});
