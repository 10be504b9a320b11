import { flag, oneOf } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Journey, Step } from '../Journey.ts';

const loanOf = ({ customer, initData }: Flow) =>
  customer.loans?.find((it) => it.contractNumber === initData.ApplicationCode);

/** The app signs through endpoints of its own, and asks by this id whether the lender has noticed. */
const sign: Step = {
  id: 'sign',
  element: ({ customer, initData }) => ({
    '@name': 'loanSignatureSign',
    id: 'LoanSignatureSignId',
    applicationCode: initData.ApplicationCode,
    loanType: 'CashLoan',
    otpPhoneNumber: customer.phoneNumber,
    isDone: flag(),
    status: oneOf('SignStatus', ['cancelled', 'success']),
  }),
  isDone: (flow) => !loanOf(flow)?.isNew,
};

const completed: Step = {
  id: 'completed',
  isEnd: true,
  element: ({ initData }) => ({
    '@name': 'loanSignatureApplicationCompleted',
    id: 'loanSignatureApplicationCompletedId',
    contractNumber: initData.ApplicationCode,
    loanType: 'CashLoan',
  }),
};

/** The contract is read and signed. */
export const loanSignature: Journey = {
  name: 'loan-signature',
  steps: [sign, completed],
  asides: [],
  isClosed: (flow) => !loanOf(flow),
};
