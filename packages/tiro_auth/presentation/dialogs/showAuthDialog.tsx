/*
 * Opens a dialog from the authDialogs table and answers whether it was closed by its main button.
 * Each button is built by one function, which either closes the dialog with a result or hands the
 * dialog's entry to a function in the leave table.
 */
import type { EntryHandle, SarvoCore } from 'sarvo_core';
import { PrimaryButton, SarvoText, SecondaryButton, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';
import type { PrefilledInfo } from '../../domain/PrefilledInfo.ts';
import { AuthScreens } from '../../domain/screens.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onContactUs } from '../../navigation/journeyEnds.ts';
import { toAuthLandingReplace } from '../../navigation/signIn.ts';
import { toFirstStep } from '../../navigation/toFirstStep.ts';
import { type AuthDialog, type AuthDialogName, authDialogs } from './authDialogs.ts';

/**
 * Tells the customer something about signing in. Gives `true` when they closed the dialog by its main button.
 * `prefilledInfo` goes along to the screen that its buttons lead to.
 */
export async function showAuthDialog(
  core: SarvoCore,
  name: AuthDialogName,
  prefilledInfo?: PrefilledInfo,
): Promise<boolean> {
  // Widened to AuthDialog because the table keeps exact types, in which an entry without a
  // secondary button has no such property to take out.
  const dialogOf: AuthDialog = authDialogs[name];
  const { title, body, primary, secondary, tertiary, isDismissible = false, testID } = dialogOf;
  // The testID here is the button's own and hides the dialog's, which is used further down.
  const buttonOf = ({ text, leadsTo, testID }: AuthDialog['primary'], dialog: EntryHandle) => ({
    text: L10nTiroAuth[text],
    testID,
    onPressed: () => {
      if (leadsTo) leave[leadsTo](core, dialog, prefilledInfo);
      else dialog.close(text === primary.text);
    },
  });
  const isConfirmed = await showSarvoOverlay<boolean>(
    core.navigator,
    (dialog) => <PrimaryButton {...buttonOf(primary, dialog)} />,
    {
      title: L10nTiroAuth[title],
      body: body && <SarvoText.body2 textAlign="center">{L10nTiroAuth[body]}</SarvoText.body2>,
      dismissible: isDismissible,
      secondaryButtonBuilder: secondary && ((dialog) => <SecondaryButton {...buttonOf(secondary, dialog)} />),
      tertiaryButtonBuilder: tertiary && ((dialog) => <TertiaryButton {...buttonOf(tertiary, dialog)} />),
      ...(testID && { testID }),
    },
  );
  // Whatever else the overlay ends with, such as nothing at all, counts as not confirmed.
  return isConfirmed === true;
}

type Leave = (core: SarvoCore, dialog: EntryHandle, prefilledInfo: PrefilledInfo | undefined) => void;

/**
 * The Record asks for a function for each destination, so a new one in DialogButton does not
 * compile until it is handled here.
 */
const leave: Record<NonNullable<AuthDialog['primary']['leadsTo']>, Leave> = {
  contacts: (core, { entry }) => onContactUs(core, entry),
  firstStep: toFirstStep,
  home: ({ navigator }) => void navigator.toMainScreen(),
  // Passes on the username alone, and undefined if nobody is known.
  signIn: (core, _, prefilledInfo) =>
    toAuthLandingReplace(core, prefilledInfo && { prefilledUsername: prefilledInfo.username }),
  forgottenPassword: ({ navigator }, { entry }, prefilledInfo) =>
    void navigator.pushReplacementTyped(AuthScreens.PinPassRecoveryEntryScreen, {
      arguments: prefilledInfo && { prefilledInfo },
      entry,
    }),
  unblockAccount: ({ navigator }, { entry }, prefilledInfo) =>
    void navigator.pushReplacementTyped(AuthScreens.UnblockAccountEntryScreen, {
      arguments: prefilledInfo && { prefilledInfo },
      entry,
    }),
};
