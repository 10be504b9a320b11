/*
 * Asks for pictures of the identity card again before the signature, if the customer is marked for
 * it. Element and check both come from the loan application's `signatureCard`, so the same demands
 * hold in both journeys.
 */
import { flag, text } from '../Field.ts';
import { elementOf } from '../form.ts';
import type { Step } from '../Journey.ts';
import { signatureCard } from '../loanUnified/profile/idCard.ts';

const consentAgreed = flag();
const referalCode = text();

export const newPictures: Step = {
  id: 'newPictures',
  isNeeded: ({ customer }) => customer.mustRenewPictures === true,
  element: (flow) => ({
    '@name': 'accountVerification',
    id: 'newPictures',
    consentAgreed,
    hideReferalCode: true,
    items: [elementOf(signatureCard, flow)],
    referalCode,
    reuploadDocuments: true,
  }),
  check: (flow) => signatureCard.check?.(flow) ?? [],
};
