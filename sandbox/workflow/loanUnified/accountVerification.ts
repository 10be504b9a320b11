/*
 * Asks for further details and pictures when the amount is high enough for `bringsDocuments`. Both
 * the element and the check take their sections from `sectionsOf`, so complaints concern only what
 * the customer can see.
 */
import { flag, text } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import { elementOf } from '../form.ts';
import type { Step } from '../Journey.ts';
import { bringsDocuments } from './additionalDocuments.ts';
import { housing } from './profile/housing.ts';
import { signatureCard } from './profile/idCard.ts';
import { maritalStatus } from './profile/maritalStatus.ts';
import type { Section } from './profile/section.ts';
import { selfie } from './profile/selfie.ts';

function sectionsOf({ customer: { application } }: Flow): readonly Section[] {
  // A missing card goes before `asksEverything`: the customer is then asked for the card alone.
  if (application?.lacksCard) return [signatureCard];
  // A customer without an `application` gets the two shorter sections as well.
  return application?.asksEverything ? [maritalStatus, housing, selfie] : [maritalStatus, housing];
}

/** It is an employee's, who advises nobody any more. */
const retiredCode = 'TARVEL02';
const consentAgreed = flag();
const referalCode = text();

/** Whoever wants much tells more before there is a contract. */
export const accountVerification: Step = {
  id: 'accountVerification',
  isNeeded: bringsDocuments,
  element: (flow) => ({
    '@name': 'accountVerification',
    id: 'accountVerification',
    consentAgreed,
    items: sectionsOf(flow).map((section) => elementOf(section, flow)),
    referalCode,
  }),
  check: (flow) => {
    const missing = sectionsOf(flow).flatMap(({ check }) => check?.(flow) ?? []);
    // The code is optional: leaving it out is fine, and only the retired one is refused. Its
    // complaint joins those of the sections, so the customer sees them together.
    if (flow.get(referalCode) !== retiredCode) return missing;
    return [
      ...missing,
      [referalCode, 'Mã nhân viên không còn hiệu lực', "This employee's code is no longer valid"],
    ];
  },
};
