import type { Journey, Step } from '../Journey.ts';
import { readCardContract, signCardContract } from './cardContract.ts';
import { check } from './check.ts';
import { cancelled, completed } from './completed.ts';
import { loanOf } from './contract.ts';
import { newPictures } from './newPictures.ts';
import { sign } from './sign.ts';
import { summary } from './summary.ts';

const signing = [newPictures, check, summary, sign, readCardContract, signCardContract].map(
  (step): Step => ({
    ...step,
    isNeeded: (flow) => loanOf(flow)?.isNew === true && (step.isNeeded?.(flow) ?? true),
  }),
);

/** The contract is read and signed, unless the lender cancels it meanwhile. */
export const loanSignature: Journey = {
  name: 'loan-signature',
  steps: [cancelled, ...signing, completed],
  asides: [],
  interruption: (flow) => (loanOf(flow) ? undefined : cancelled),
};
