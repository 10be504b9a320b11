import type { NavigatorEntry, SarvoCore } from 'sarvo_core';
import { type FixedDocumentType, Screens } from 'tiro_domain';
import { SignInCallbacks } from '../domain/SignInCallbacks.ts';
import { AuthScreens } from '../domain/screens.ts';

/** The customer is signed in: on to what they signed in for, or home. */
export async function onAuthComplete(core: SarvoCore): Promise<void> {
  const { onComplete } = core.di.get(SignInCallbacks);
  if (onComplete) await onComplete();
  else void core.navigator.toMainScreen();
}

/** A journey beside signing in is over, such as a change of the password. */
export function onSupportiveProcessFinished({ navigator }: SarvoCore): void {
  void navigator.toMainScreen();
}

/** Lets go of what a guest was to sign in for. */
export async function onContinueAsGuest({ di }: SarvoCore): Promise<void> {
  await di.get(SignInCallbacks).onContinueAsGuest?.();
}

/** `entry` is the dialog or screen that makes room, where one does. */
export function onContactUs({ navigator }: SarvoCore, entry?: NavigatorEntry): void {
  void (entry
    ? navigator.pushReplacementTyped(Screens.ContactUsScreen, { entry })
    : navigator.pushTyped(Screens.ContactUsScreen));
}

/** The account that was to be created is there already. */
export function onDuplicateAccount({ navigator }: SarvoCore, entry: NavigatorEntry): void {
  void navigator.pushReplacementTyped(AuthScreens.LogoutScreen, {
    arguments: { reason: 'duplicateAccount' },
    entry,
  });
}

export function openDocument({ navigator }: SarvoCore, type: FixedDocumentType): void {
  void navigator.pushTyped(Screens.FixedDocumentScreen, { arguments: { type, showCloseButton: true } });
}
