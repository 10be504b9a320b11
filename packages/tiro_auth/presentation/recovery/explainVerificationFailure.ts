import type { SarvoCore } from 'sarvo_core';
import { showOtpDialog } from 'sarvo_otp/screen';
import type { UserVerificationFailure } from '../../domain/UserVerificationFailure.ts';
import type { AuthDialogName } from '../dialogs/authDialogs.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';

/**
 * Tells why a right code led nowhere. `notFound` is what to say where the code is what begins the session: then no
 * account belongs to it.
 */
export async function explainVerificationFailure(
  core: SarvoCore,
  { case: type }: UserVerificationFailure,
  notFound: AuthDialogName = 'tookTooLong',
): Promise<void> {
  if (type === 'sessionNotFoundOrExpired') await showAuthDialog(core, notFound);
  else if (type === 'insiderUserUsedForPublicAccount') await showAuthDialog(core, type);
  else await showOtpDialog(core.navigator, 'notAccepted');
}
