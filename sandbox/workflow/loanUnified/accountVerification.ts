import { flag, text } from '../Field.ts';
import { elementOf } from '../form.ts';
import type { Step } from '../Journey.ts';
import { contactReference } from './contactReference.ts';

/** By employees of the lender. */
const referralCodes = ['TARVEL01', 'TARVEL02'];
const consentAgreed = flag();
const referalCode = text();

/** Whom the lender does not know yet confirms once more what the contract will say. */
export const accountVerification: Step = {
  id: 'accountVerification',
  isNeeded: ({ customer }) => customer.cuid === undefined,
  element: (flow) => ({
    '@name': 'accountVerification',
    id: 'accountVerification',
    consentAgreed,
    items: [elementOf(contactReference, flow)],
    referalCode,
  }),
  check: ({ get }) => {
    const code = get(referalCode);
    return !code || referralCodes.includes(code)
      ? []
      : [[referalCode, `Mã nhân viên ${code} không tồn tại`, `There is no employee with the code ${code}`]];
  },
};
