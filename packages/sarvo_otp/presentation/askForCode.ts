import type { SarvoCore, SarvoNavigator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import type { OtpRequestType } from '../domain/OtpRequestType.ts';
import { OtpScreenArguments, type OtpScreenOptions, OtpScreenType } from '../domain/OtpScreenArguments.ts';

/** Proves that the customer has entered a one-time code that went to this phone number. */
export interface CodeProof {
  readonly signedToken: string;
  readonly recipient: string;
}

/** Has the customer enter a one-time code. Gives nothing where they left, or have no phone number: they read that. */
export async function askForCode(
  { di, navigator }: Pick<SarvoCore, 'di' | 'navigator'>,
  purpose: OtpRequestType,
  options: OtpScreenOptions = {},
): Promise<CodeProof | undefined> {
  const recipient = (await di.get(ICurrentUserRepository).getCurrentUser())?.phoneNumber;
  if (!recipient) {
    await showNoPhoneNumber(navigator);
    return undefined;
  }
  const signedToken = await navigator.pushTyped(OtpScreenType, {
    arguments: OtpScreenArguments(recipient, purpose, options),
  });
  return signedToken ? { signedToken, recipient } : undefined;
}

async function showNoPhoneNumber(navigator: SarvoNavigator): Promise<void> {
  const { showOtpDialog } = await import('./otpDialogs.ts');
  await Messages.ready();
  await showOtpDialog(navigator, 'noPhoneNumber');
}
