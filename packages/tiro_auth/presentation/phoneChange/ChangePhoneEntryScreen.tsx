/*
 * Asks for a user name or the current phone number and posts it within the session that the screen
 * was opened with. useIdentifierField says which of the two it is, and that one value picks the
 * texts, the events, the help button and, for a phone number, a further way on. leadOn runs after
 * the customer continues: it posts, checks that the screen is still on top, and then explains a
 * failure, turns to the sign-in entry point or pushes the screen for the second ID.
 */
import { useEntry, useSarvoCore, whenOnTop } from 'sarvo_core';
import { type ChangePhoneScreenArguments, RecoveryScreens } from '../../domain/recovery/screens.ts';
import type { UserVerificationFailureType } from '../../domain/UserVerificationFailure.ts';
import { changePhoneRepository } from '../../infrastructure/recovery/changePhoneRepository.ts';
import { navigateToAuthEntryPoint } from '../../navigation/signIn.ts';
import type { AuthDialogName } from '../dialogs/authDialogs.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { IdentifierScreen, type IdentifierStep } from '../recovery/IdentifierScreen.tsx';
import { type IdentifierField, useIdentifierField } from '../recovery/useIdentifierField.ts';

/**
 * Shared by both steps; the one for the user name adds an ID for its input.
 */
const testIDs = { screen: '__changePhoneEntryScreen__', button: '__changePhoneEntryContinueButton__' };

/**
 * The Record type demands a step for each kind of field, so a new kind doesn't compile until it
 * has one here.
 */
const steps: Readonly<Record<IdentifierField, IdentifierStep>> = {
  username: {
    texts: (l10n) => ({
      title: l10n.changePhoneUsernameTitle,
      heading: l10n.changePhoneUsernameHeadingTitle,
      subtitle: l10n.changePhoneUsernameHeadingSubtitle,
    }),
    testIDs: { ...testIDs, field: '__changePhoneUsernameField__' },
    events: {
      goBack: 'authChangePhoneNumberEnterUsernameOnGoBackClick',
      goOn: 'authChangePhoneNumberEnterUsernameOnContinueClick',
    },
  },
  phoneNumber: {
    texts: (l10n) => ({
      title: l10n.changePhoneCurrentPhoneTitle,
      heading: l10n.changePhoneCurrentPhoneHeadingTitle,
      subtitle: l10n.changePhoneCurrentPhoneHeadingSubtitle,
    }),
    testIDs,
    events: {
      goBack: 'authChangePhoneNumberEnterCurrentNumberOnGoBackClick',
      goOn: 'authChangePhoneNumberEnterCurrentNumberOnContinueClick',
    },
  },
};

/**
 * Failures with a dialog chosen for them. Those left out become 'unexpectedError' in leadOn. An
 * expired session reads the same as an invalid identifier: 'incorrect'.
 */
const explanations: { readonly [T in UserVerificationFailureType]?: AuthDialogName } = {
  invalid: 'incorrect',
  sessionNotFoundOrExpired: 'incorrect',
  insiderUserUsedForPublicAccount: 'insiderUserUsedForPublicAccount',
};

/** Someone who can't read codes any more tells whose phone number it is that has to change. */
export function ChangePhoneEntryScreen({ sessionId }: ChangePhoneScreenArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry } = useEntry();
  const field = useIdentifierField();
  const leadOn = async (username: string): Promise<void> => {
    const found = await changePhoneRepository(di).postUsername(sessionId, username);
    // A reply that comes after the customer has left must neither show a dialog nor navigate.
    if (!(await whenOnTop(navigator, entry))) return;
    if (found.isErr()) {
      await showAuthDialog(core, explanations[found.error.case] ?? 'unexpectedError');
      return;
    }
    const { available2ndIds: allowed2ndIds, usernameVerificationSessionId } = found.value;
    // Whoever has yet to sign in for the first time does that instead. By user name, somebody has.
    if (field === 'phoneNumber' && usernameVerificationSessionId !== undefined)
      return navigateToAuthEntryPoint(core);
    // The identifier travels as username whatever its kind: where the field took a phone number,
    // '0912345678' arrives as prefilledInfo.username.
    await navigator.pushTyped(RecoveryScreens.ChangePhone2ndIdScreen, {
      arguments: { allowed2ndIds, sessionId, prefilledInfo: { username } },
    });
  };
  return (
    <IdentifierScreen
      step={steps[field]}
      field={field}
      forgottenTestID={field === 'username' ? '__changePhoenForgotUsernameButton__' : undefined}
      onContinue={leadOn}
    />
  );
}
