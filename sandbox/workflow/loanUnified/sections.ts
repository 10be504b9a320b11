import type { Flow } from '../Flow.ts';
import { contactReference } from './contactReference.ts';
import { addressProof } from './profile/addressProof.ts';
import { cashoutMethod, repaymentMethod } from './profile/cashout.ts';
import { contactReferenceV2 } from './profile/contactReferenceV2.ts';
import { educationLevel } from './profile/educationLevel.ts';
import { housing } from './profile/housing.ts';
import { idCard } from './profile/idCard.ts';
import { incomeInformation } from './profile/incomeInformation.ts';
import { loanPurpose } from './profile/loanPurpose.ts';
import { maritalStatus } from './profile/maritalStatus.ts';
import { occupationDetails } from './profile/occupationDetails.ts';
import { personalInformation } from './profile/personalInformation.ts';
import type { Section } from './profile/section.ts';
import { securityQuestion } from './profile/securityQuestion.ts';
import { selfie } from './profile/selfie.ts';
import { statementChannel } from './profile/statementChannel.ts';

const profile = [loanPurpose, maritalStatus, educationLevel, securityQuestion, statementChannel];
/** What lenders in other markets ask too. */
const abroad = [
  housing,
  personalInformation,
  contactReferenceV2,
  addressProof,
  cashoutMethod,
  repaymentMethod,
  incomeInformation,
  occupationDetails,
];

/** What the customer tells of himself, each part in a file of its own. Whoever has a contract told most of it before, as test customers did. */
export function sectionsOf({ customer: { application, loans = [] } }: Flow): readonly Section[] {
  if (application?.asksEverything) return [...profile, ...abroad, selfie];
  if (application?.lacksCard) return [idCard];
  const isKnown = application !== undefined || loans.length > 0;
  return isKnown ? [contactReference] : [idCard, incomeInformation, ...profile, contactReference, selfie];
}
