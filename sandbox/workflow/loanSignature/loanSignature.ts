import type { Journey, Step } from '../Journey.ts';
import { check } from './check.ts';
import { cancelled, completed } from './completed.ts';
import { loanOf } from './contract.ts';
import { sign } from './sign.ts';
import { summary } from './summary.ts';

/** Steps that the contract is signed in. The lender may cancel it meanwhile; nobody comes by here once it is signed. */
const signing = [check, summary, sign].map(
  (step): Step => ({
    ...step,
    isNeeded: (flow) => loanOf(flow)?.isNew === true,
    ...(step.isDone && { isDone: (flow) => !loanOf(flow) || step.isDone?.(flow) === true }),
    next: (flow) => (loanOf(flow) ? undefined : cancelled),
  }),
);

/** The contract is read and signed. */
export const loanSignature: Journey = {
  name: 'loan-signature',
  steps: [cancelled, ...signing, completed],
  asides: [],
  detour: (flow) => (loanOf(flow) ? undefined : cancelled),
};
