import { ISimService } from 'kub_platform';
import { ok } from 'neverthrow';
import { IIdentityRepository } from 'sarvo_auth';
import { useEntry, useSarvoCore, whenOnTop } from 'sarvo_core';
import { OtpScreenArguments } from 'sarvo_otp';
import { tellDone } from 'sarvo_shared/once';
import { ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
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

  /** Asks the back-end anew: the number may have been changed since, here or elsewhere. */
  const isOwnNumber = async (phoneNumber: string): Promise<boolean> => {
    await di.get(IIdentityRepository).refreshToken({ updateClaims: true });
    const user = await di.get(ICurrentUserRepository).getCurrentUser();
    return di.get(ISimService).normalizePhone(user?.phoneNumber ?? null) === phoneNumber;
  };

  const whyRefused = async (phoneNumber: string, { case: type }: UserVerificationFailure) => {
    if (type === 'sessionNotFoundOrExpired') return 'tookTooLong';
    if (type !== 'invalid') return 'unexpectedError';
    // The back-end refuses the customer's own number and that of somebody else alike.
    return (await isOwnNumber(phoneNumber)) ? 'newPhoneSameAsCurrent' : 'newPhoneTaken';
  };

  /** Whether a change holds whose reply got lost. Who is not signed in sees it by a number that is free no more. */
  const isDone = async (phoneNumber: string): Promise<boolean> => {
    if (await isOwnNumber(phoneNumber)) return true;
    const postedAgain = await repository.postNewPhoneNumber(phoneNumber, sessionId);
    return postedAgain.isErr() && postedAgain.error.case === 'invalid';
  };

  const leadOn = async (phoneNumber: string): Promise<void> => {
    const posted = await repository.postNewPhoneNumber(phoneNumber, sessionId);
    const refusal = posted.isErr() ? await whyRefused(phoneNumber, posted.error) : undefined;
    if (!(await whenOnTop(navigator, entry))) return;
    if (refusal) {
      await showAuthDialog(core, refusal);
      return;
    }
    const failure = await proveByCode(core, {
      identifier: phoneNumber,
      codeScreen: OtpScreenArguments(phoneNumber, 'changePhoneTiro', { secret: sessionId }),
      begin: async (token) => {
        const hasSelfieStep = di
          .get(IFeatureFlagRepository)
          .isEnabledCached('us_56879_change_phone_selfie_step');
        const changed = await repository.verifyOtp(token, hasSelfieStep, sessionId);
        const isUnclear = changed.isErr() && changed.error.case === 'unexpected';
        const end = isUnclear && (await isDone(phoneNumber)) ? ok(true) : changed;
        const isGone = !navigator.stack.entries.includes(entry);
        if (isGone && end.unwrapOr(false)) void tellDone(core, L10nTiroAuth.changePhoneUsernameTitle);
        return end;
      },
      goOn: (isChanged, codeScreen) => {
        const { entry } = codeScreen;
        if (!isChanged) {
          // It takes a selfie, too, which this app doesn't ask for.
          void navigator.pushReplacementTyped(RecoveryScreens.ChangePhoneFailScreen, { entry });
        } else if (showSuccessScreen) {
          void navigator.pushReplacementTyped(RecoveryScreens.ChangePhoneSuccessScreen, {
            arguments: { phoneNumber },
            entry,
          });
        } else {
          codeScreen.close();
          close(phoneNumber);
        }
      },
    });
    if (failure) await explainVerificationFailure(core, failure);
  };

  return <IdentifierScreen step={step} field="phoneNumber" onContinue={leadOn} />;
}
