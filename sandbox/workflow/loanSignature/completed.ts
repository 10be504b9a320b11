/*
 * Ends the signature in one of two ways: without a loan for the contract number, or with the
 * contract signed.
 */
import { flag } from '../Field.ts';
import type { Step } from '../Journey.ts';
import { afterSigning, openCardAccount } from './afterSigning.ts';
import { loanOf, loanTypeOf } from './contract.ts';

/** There is no such contract, or none any more. */
export const cancelled: Step = {
  id: 'cancelled',
  isEnd: true,
  // This step is the journey's first, so a flow without a loan begins and ends here.
  isNeeded: (flow) => !loanOf(flow),
  element: { '@name': 'error', id: 'cancellation', errorType: 'cancellation', terminate: flag() },
};

export const completed: Step = {
  id: 'completed',
  isEnd: true,
  onEnter(flow) {
    const loan = loanOf(flow);
    if (!loan?.isNew) return;
    // Coming here again finds the mark gone, so no second card account is opened.
    loan.isNew = undefined;
    openCardAccount(flow);
  },
  element: (flow) => ({
    '@name': 'loanSignatureApplicationCompleted',
    id: 'loanSignatureApplicationCompletedId',
    contractNumber: flow.initData.ApplicationCode,
    loanType: loanTypeOf(flow),
    components: afterSigning(flow),
  }),
};
