import { text } from '../Field.ts';
import type { Step } from '../Journey.ts';

const otpFlowValidationToken = text();

/** By typing a code, the customer allows the lender to ask others about them. */
export const scoringConsent: Step = {
  id: 'scoringConsent',
  element: {
    '@name': 'otpFlow',
    id: 'scoringConsent',
    otpFlowRequestType: 'loanScoring',
    minLength: 6,
    maxLength: 6,
    otpFlowValidationToken,
  },
  check: ({ get, isProvenBy }) =>
    isProvenBy(get(otpFlowValidationToken))
      ? []
      : [
          [
            otpFlowValidationToken,
            'Mã xác thực đã hết hiệu lực. Vui lòng nhập mã mới.',
            'This code is no longer valid. Please type a new one.',
          ],
        ],
};
