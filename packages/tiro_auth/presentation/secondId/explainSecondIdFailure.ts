import type { SarvoCore } from 'sarvo_core';
import type {
  UserVerificationFailure,
  UserVerificationFailureType,
} from '../../domain/UserVerificationFailure.ts';
import type { AuthDialogName } from '../dialogs/authDialogs.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';

interface Refusals {
  /** By which failure this journey tells that there were too many wrong answers. */
  readonly blockedBy: UserVerificationFailureType;
  readonly blocked?: AuthDialogName;
  readonly invalid?: AuthDialogName;
  /** Nothing was begun that could have ended meanwhile: "not found" is about the answer. */
  readonly hasNoSession?: boolean | undefined;
  /** For analytics: the customer is told that the value was wrong, and has read it. */
  readonly onRefused?: (step: 'told' | 'read') => void;
}

/** Tells the customer why what they proved did not help. */
export async function explainSecondIdFailure(
  core: SarvoCore,
  { case: type }: UserVerificationFailure,
  {
    blockedBy,
    blocked = 'blockedBySecondId',
    invalid = 'invalidSecondId',
    hasNoSession,
    onRefused,
  }: Refusals,
): Promise<void> {
  if (type === blockedBy) await showAuthDialog(core, blocked);
  else if (type === 'insiderUserUsedForPublicAccount') await showAuthDialog(core, type);
  else if (type === 'sessionNotFoundOrExpired' && !hasNoSession) await showAuthDialog(core, 'tookTooLong');
  else if (type === 'unexpected') await showAuthDialog(core, 'unexpectedError');
  else if (type === 'sessionStartsRateExceeded') await showAuthDialog(core, 'errorOnOurSide');
  else {
    onRefused?.('told');
    await showAuthDialog(core, invalid);
    onRefused?.('read');
  }
}
