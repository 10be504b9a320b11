/*
 * Takes a phone number, proves it by a one-time code and learns which kinds of second ID the
 * customer may give next. leadOn hands proveByCode the code's screen, a begin that trades the
 * token for those kinds, and a goOn that opens the next screen with them. A failure comes back as
 * proveByCode's result and is explained from here.
 */
import type { UserSecondIdType } from 'identityapi/common';
import { useSarvoCore } from 'sarvo_core';
import { OtpScreenArguments } from 'sarvo_otp';
import { RecoveryScreens } from '../../domain/recovery/screens.ts';
import { forgotUsernameRepository } from '../../infrastructure/recovery/forgotUsernameRepository.ts';
import { withPhoneChange } from '../phoneChange/withPhoneChange.tsx';
import { explainVerificationFailure } from './explainVerificationFailure.ts';
import { IdentifierScreen, type IdentifierStep } from './IdentifierScreen.tsx';
import { proveByCode } from './proveByCode.tsx';

const step: IdentifierStep = {
  texts: (l10n) => ({
    title: l10n.forgotUsernamePhoneTitle,
    heading: l10n.forgotUsernamePhoneHeadingTitle,
    subtitle: l10n.forgotUsernamePhoneHeadingSubtitle,
  }),
  testIDs: { screen: '__forgotUsernamePhoneScreen__', button: '__forgotUsernamePhoneContinueButton__' },
  events: {
    goBack: 'authForgotUsernameEnterPhoneNumberOnGoBackClick',
    goOn: 'authForgotUsernameEnterPhoneNumberOnContinueClick',
  },
};

/** Someone who forgot their user name proves their phone number. */
export function ForgotUsernamePhoneScreen() {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const leadOn = async (username: string) => {
    // The phone number plays the part of the user name throughout: '0912345678' is the identifier,
    // the second argument of getSecondIds and the next screen's prefilledInfo.username.
    const failure = await proveByCode<readonly UserSecondIdType[]>(core, {
      identifier: username,
      codeScreen: withPhoneChange(OtpScreenArguments(username, 'forgotUsernameTiro')),
      begin: (token) => forgotUsernameRepository(di).getSecondIds(token, username),
      // The entry is that of the code's screen, which is replaced so that going back doesn't lead
      // to a code already used. The token goes along with the allowed kinds.
      goOn: (allowed2ndIds, { entry }, otpToken) =>
        void navigator.pushReplacementTyped(RecoveryScreens.ForgotUsername2ndIdScreen, {
          arguments: { allowed2ndIds, sessionId: '', otpToken, prefilledInfo: { username } },
          entry,
        }),
    });
    if (failure) await explainVerificationFailure(core, failure, 'invalidCredentials');
  };
  return <IdentifierScreen step={step} field="phoneNumber" onContinue={leadOn} />;
}
