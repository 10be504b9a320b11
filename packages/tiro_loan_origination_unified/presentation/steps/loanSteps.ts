/*
 * Gathers the steps in one list and looks up the screen of a step by its name. A step has to be in
 * the list to be found, and its screen name has to be unique, because the search stops at the
 * first match.
 */
import { cashoutMethod, repaymentMethod } from '../cashout/cashoutSteps.tsx';
import { incomeInformation } from '../income/incomeInformation.tsx';
import { occupationDetails } from '../income/occupationDetails.tsx';
import { contactReference } from '../profile/contactReference.tsx';
import { contactReferenceV2 } from '../profile/contactReferenceV2.tsx';
import { educationLevel } from '../profile/educationLevel.tsx';
import { housing } from '../profile/housing.tsx';
import { loanPurpose } from '../profile/loanPurpose.tsx';
import { maritalStatus } from '../profile/maritalStatus.tsx';
import { personalInformation } from '../profile/personalInformation.tsx';
import { securityQuestion } from '../profile/securityQuestion.tsx';
import { statementChannel } from '../profile/statementChannel.tsx';
import type { LoanStepParts } from './loanStep.tsx';

/** The parts of the application that have a screen of their own. */
export const loanSteps: readonly LoanStepParts[] = [
  cashoutMethod,
  contactReference,
  contactReferenceV2,
  educationLevel,
  housing,
  incomeInformation,
  loanPurpose,
  maritalStatus,
  occupationDetails,
  personalInformation,
  repaymentMethod,
  securityQuestion,
  statementChannel,
];

export function findStepScreen(name: string): LoanStepParts['Screen'] {
  const step = loanSteps.find(({ screen }) => screen === name);
  // An unknown name fails here with the name in the message, instead of giving the caller an
  // `undefined` that breaks later, at rendering.
  if (!step) throw new Error(`No step has the screen ${name}`);
  return step.Screen;
}
