import { AccountVerification } from './elements/AccountVerification.ts';
import type { CompletedElement } from './elements/CompletedElement.ts';

/** Among what is missing before the contract, and not in the application itself. */
export const isInVerification = (part: CompletedElement): boolean =>
  part.getFirstParentOfType(AccountVerification) !== undefined;
