/*
 * Lets a customer change, add or remove their email address. The edited value carries the address
 * together with how it is known to be theirs: picked from the device, or confirmed by a code.
 * useProfileEdit holds that value, posts it and closes the screen, while confirm decides whether a
 * code has to be asked for first.
 */
import { IIdentityRepository } from 'sarvo_auth';
import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { OtpScreenArguments, OtpScreenType } from 'sarvo_otp';
import { showNotice } from 'sarvo_ui';
import { askForDeviceEmail } from 'tiro_auth/parts';
import { IEnvironmentConfigRepository } from 'tiro_config';
import type { PersonaInfoArguments } from '../../domain/screens.ts';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';
import { EmailAddressEditView } from './EmailAddressEditView.tsx';
import { useProfileEdit } from './useProfileEdit.ts';

interface EditedEmail {
  readonly email: string;
  /** It is one of the device's accounts, and so the customer's own. */
  readonly isScraped: boolean;
  /** Says that the customer has read a code sent there. */
  readonly otp?: string | undefined;
}

export function EmailAddressEditScreen({ personalInfo }: PersonaInfoArguments) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  // A profile without an email counts as an empty string, so an untouched empty field equals the
  // current value.
  const { email: current = '' } = personalInfo;
  const { emailRegex } = di.get(IEnvironmentConfigRepository).config.tiroIdentity;
  const { value, isLoading, change, save } = useProfileEdit({
    name: L10nTiroPersonal.tiroPersonalProfileMenuEmailAddress,
    initial: { email: current, isScraped: false } as EditedEmail,
    post: (edited) => di.get(IIdentityRepository).postChangeVerifiedEmail(edited),
    // The screen closes with the address that was sent, not with the server's reply.
    resultOf: (_, { email }) => email,
    explain: (failure, { email }) => {
      // An address that was removed can't belong to anybody else.
      if (failure.case !== 'invalid' || !email) return false;
      void showNotice(navigator, {
        title: L10nTiroPersonal.tiroPersonalProfileMenuEmailAlreadyToken,
        button: L10nTiroPersonal.tiroPersonalProfileMenuEmailTryAnother,
        dismissible: false,
      });
      // True tells useProfileEdit that the failure has been explained, which keeps its general
      // error dialog from following this notice.
      return true;
    },
  });
  const { email, isScraped } = value;

  useOnOpened(async () => {
    // A picked address is marked as scraped and needs no code. Typing afterwards sets the mark
    // back to false, so an edited address does need one.
    const picked = await askForDeviceEmail(navigator);
    if (picked) change({ email: picked, isScraped: true });
  });

  const confirm = async () => {
    // This check comes first: with no email before and none now, the screen closes instead of
    // posting a removal.
    if (email === current) return close();
    // An empty address is a removal, and there is no inbox to send a code to.
    if (email === '' || isScraped) return save(value);
    const otp = await navigator.pushTyped(OtpScreenType, {
      arguments: OtpScreenArguments(email, 'changeEmailTiro', { recipientType: 'email' }),
    });
    // Without a code nothing is sent and the typed address stays. The code goes into the posted
    // value but not into the state, so confirming again after a failure asks for a new one.
    if (otp !== undefined) save({ ...value, otp });
  };
  return (
    <EmailAddressEditView
      email={email}
      isValid={email === '' || emailRegex.test(email)}
      isLoading={isLoading}
      onChanged={(typed) => change({ email: typed, isScraped: false })}
      onConfirm={() => void confirm()}
    />
  );
}
