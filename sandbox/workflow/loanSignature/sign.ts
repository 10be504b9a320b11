import { flag, oneOf } from '../Field.ts';
import type { Step } from '../Journey.ts';
import { loanOf, loanTypeOf } from './contract.ts';

/** The app signs through endpoints of its own, and asks by this id whether the lender has noticed. */
export const sign: Step = {
  id: 'sign',
  isNeeded: (flow) => !loanOf(flow)?.card,
  element: (flow) => ({
    '@name': 'loanSignatureSign',
    id: 'LoanSignatureSignId',
    applicationCode: flow.initData.ApplicationCode,
    loanType: loanTypeOf(flow),
    otpPhoneNumber: flow.customer.phoneNumber,
    isDone: flag(),
    status: oneOf('SignStatus', ['cancelled', 'success']),
  }),
  isDone: (flow) => !loanOf(flow)?.isNew,
};
