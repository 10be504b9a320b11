import type { Step } from '../Journey.ts';
import { loanTypeOf } from './contract.ts';

export const completed: Step = {
  id: 'completed',
  isEnd: true,
  element: (flow) => ({
    '@name': 'loanSignatureApplicationCompleted',
    id: 'loanSignatureApplicationCompletedId',
    contractNumber: flow.initData.ApplicationCode,
    loanType: loanTypeOf(flow),
    components: [],
  }),
};
