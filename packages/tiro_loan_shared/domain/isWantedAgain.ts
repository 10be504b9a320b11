import { AccountVerification } from './elements/AccountVerification.ts';
import type { CapturedElement } from './elements/CapturedElement.ts';

/** The lender has asked for new pictures, and has none yet: the customer can't keep the old ones. */
export const isWantedAgain = (part: CapturedElement): boolean =>
  !part.isCompleted && part.getFirstParentOfType(AccountVerification)?.reuploadDocuments === true;
