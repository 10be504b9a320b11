import type { Journey } from '../Journey.ts';
import { completed } from './completed.ts';
import { loanOf } from './contract.ts';
import { sign } from './sign.ts';

/** The contract is read and signed. */
export const loanSignature: Journey = {
  name: 'loan-signature',
  steps: [sign, completed],
  asides: [],
  isClosed: (flow) => !loanOf(flow),
};
