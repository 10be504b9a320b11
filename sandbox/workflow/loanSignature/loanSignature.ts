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
  /** Whoever names no contract means the one that waits for them, or the last that they signed. */
  complete: (initData, { loans }) => {
    const contract = loans?.findLast(({ isNew }) => isNew) ?? loans?.at(-1);
    return { ...(contract && { ApplicationCode: contract.contractNumber }), ...initData };
  },
  interruption: (flow) => (loanOf(flow) ? undefined : cancelled),
};
