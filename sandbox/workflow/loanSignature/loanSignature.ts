import type { Flow } from '../Flow.ts';
import type { Journey } from '../Journey.ts';
import { check } from './check.ts';
import { cancelled, completed } from './completed.ts';
import { loanOf } from './contract.ts';
import { sign } from './sign.ts';
import { summary } from './summary.ts';

const isUnsigned = (flow: Flow) => loanOf(flow)?.isNew === true;

/** The contract is read and signed, unless the lender cancels it meanwhile. */
export const loanSignature: Journey = {
  name: 'loan-signature',
  steps: [cancelled, ...[check, summary, sign].map((step) => ({ ...step, isNeeded: isUnsigned })), completed],
  asides: [],
  interruption: (flow) => (loanOf(flow) ? undefined : cancelled),
};
