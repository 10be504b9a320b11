/*
 * Takes a new phone number, has a one-time code prove it and asks the back-end to make the change.
 * leadOn posts the number first and then submits an order, whose prove step gets the code's token
 * and whose send step passes it to verifyOtp. When the outcome of that call is unclear, findEnd
 * works out whether the number was changed. The boolean that results decides between the fail
 * screen, the success screen and closing with the new number.
 */
import { ISimService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import { IIdentityRepository } from 'sarvo_auth';
import { useEntry, useSarvoCore, useStepOfWay, whenOnTop } from 'sarvo_core';
import type { Unanswered } from 'sarvo_http';
import { OtpScreenArguments } from 'sarvo_otp';
import { useOrder } from 'sarvo_shared/once';
import { Failure, ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { type ChangePhoneNewPhoneScreenArguments, RecoveryScreens } from '../../domain/recovery/screens.ts';
import type { UserVerificationFailure } from '../../domain/UserVerificationFailure.ts';
import { changePhoneRepository } from '../../infrastructure/recovery/changePhoneRepository.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { explainVerificationFailure } from '../recovery/explainVerificationFailure.ts';
import { IdentifierScreen, type IdentifierStep } from '../recovery/IdentifierScreen.tsx';
import { proveByCode } from '../recovery/proveByCode.tsx';

const step: IdentifierStep = {
  texts: (l10n) => ({
    title: l10n.changePhoneNewPhoneTitle,
    heading: l10n.changePhoneNewPhoneHeadingTitle,
  }),
  testIDs: { screen: '__changePhoneNewPhoneScreen__', button: '__changePhoneNewPhoneContinueButton__' },
  events: {
    goBack: 'authChangePhoneNumberEnterNewNumberOnGoBackClick',
    goOn: 'authChangePhoneNumberEnterNewNumberOnContinueClick',
  },
};

/** Takes the new phone number, which a code to it must prove. */
export function ChangePhoneNewPhoneScreen({
  sessionId,
  showSuccessScreen,
}: ChangePhoneNewPhoneScreenArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry, close } = useEntry();
  const repository = changePhoneRepository(di);
  useStepOfWay();

  /** Asks the back-end anew: the number may have been changed since, here or elsewhere. */
  const isOwnNumber = async (phoneNumber: string): Promise<boolean> => {
    // The claims are refreshed before the user is read; the other way round, a change made a
    // moment ago could be missed.
    await di.get(IIdentityRepository).refreshToken({ updateClaims: true });
    const user = await di.get(ICurrentUserRepository).getCurrentUser();
    // The account's number is normalized first, so that a different way of writing it doesn't make
    // it look like another number. Without a user or a number, null goes in.
    return di.get(ISimService).normalizePhone(user?.phoneNumber ?? null) === phoneNumber;
  };

  // Gives the name of the dialog to show. Only 'invalid' needs the extra requests of isOwnNumber;
  // the other cases are settled by their type.
  const whyRefused = async (phoneNumber: string, { case: type }: UserVerificationFailure) => {
    if (type === 'sessionNotFoundOrExpired') return 'tookTooLong';
    if (type !== 'invalid') return 'unexpectedError';
    // The back-end refuses the customer's own number and that of somebody else alike.
    return (await isOwnNumber(phoneNumber)) ? 'newPhoneSameAsCurrent' : 'newPhoneTaken';
  };

  type Change = Result<boolean, UserVerificationFailure | Unanswered>;

  /** What became of a change whose reply got lost. Who is not signed in sees it by a number that is free no more. */
  const findEnd = async (phoneNumber: string): Promise<Change> => {
    // The number is already the customer's own, so the change went through and only its reply is
    // missing.
    if (await isOwnNumber(phoneNumber)) return ok(true);
    // Posting the number again serves as a probe. If it is accepted, it is still free, so nothing
    // was changed and the failure stands.
    const postedAgain = await repository.postNewPhoneNumber(phoneNumber, sessionId);
    if (postedAgain.isOk()) return err(Failure('unexpected'));
    // A refusal as 'invalid' means that the number now belongs to someone, which is taken as the
    // change having worked. With another error the question stays open, and 'unanswered' says so.
    return postedAgain.error.case === 'invalid' ? ok(true) : err(Failure('unanswered'));
  };

  const { submit } = useOrder({
    kind: 'phone number',
    mayRepeat: true,
    name: (_phoneNumber: string) => L10nTiroAuth.changePhoneUsernameTitle,
    async prove(phoneNumber) {
      // Set only in goOn, so prove returns undefined when the code's screen ends before that.
      let proof: string | undefined;
      await proveByCode(core, {
        identifier: phoneNumber,
        codeScreen: OtpScreenArguments(phoneNumber, 'changePhoneTiro', { secret: sessionId }),
        // No request is made at this point: the token itself is the result, kept for verifyOtp in
        // send.
        begin: async (token) => ok(token),
        goOn: (token, codeScreen) => {
          proof = token;
          codeScreen.close();
        },
      });
      return proof;
    },
    async send(phoneNumber, token): Promise<Change> {
      const hasSelfieStep = di
        .get(IFeatureFlagRepository)
        .isEnabledCached('us_56879_change_phone_selfie_step');
      const changed = await repository.verifyOtp(token, hasSelfieStep, sessionId);
      // Only 'unexpected' leaves open whether the change was made. Other errors are plain answers
      // and pass through unchanged.
      const isUnclear = changed.isErr() && changed.error.case === 'unexpected';
      return isUnclear ? findEnd(phoneNumber) : changed;
    },
    isPending: (isChanged) => !isChanged,
  });

  const leadOn = async (phoneNumber: string): Promise<void> => {
    const posted = await repository.postNewPhoneNumber(phoneNumber, sessionId);
    // The reason is worked out before the check below, because isOwnNumber makes requests of its
    // own and the customer may leave during those, too.
    const refusal = posted.isErr() ? await whyRefused(phoneNumber, posted.error) : undefined;
    if (!(await whenOnTop(navigator, entry))) return;
    if (refusal) {
      await showAuthDialog(core, refusal);
      return;
    }
    const end = await submit(phoneNumber);
    if (end.is === 'refused') return explainVerificationFailure(core, end.failure);
    // An end that is neither refused nor done leaves the customer on this screen without a word.
    if (end.is !== 'done') return;
    // A reply of false leads to the fail screen. Otherwise showSuccessScreen decides: unset, the
    // screen closes and hands the number to its opener; set, the success screen follows. Both
    // result screens replace this one, so that going back doesn't return to the input.
    const { ChangePhoneFailScreen, ChangePhoneSuccessScreen } = RecoveryScreens;
    // It takes a selfie, too, which this app doesn't ask for.
    if (end.reply === false) void navigator.pushReplacementTyped(ChangePhoneFailScreen, { entry });
    else if (!showSuccessScreen) close(phoneNumber);
    else void navigator.pushReplacementTyped(ChangePhoneSuccessScreen, { arguments: { phoneNumber }, entry });
  };

  return <IdentifierScreen step={step} field="phoneNumber" onContinue={leadOn} />;
}
