import { flag } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Step } from '../Journey.ts';
import { rejected } from './endings.ts';
import { owesMoney } from './offerMenu.ts';

const secondsToDecide = 20;
const update = flag();

const isDone = ({ secondsInStep }: Flow) => secondsInStep >= secondsToDecide;

/** The lender looks at the application, and the app asks when it is done. Who owes something gets nothing. */
export const decision: Step = {
  id: 'decision',
  element: (flow) => ({
    '@name': 'waitingForm',
    id: 'decision',
    update,
    updateIntervalSecs: 3,
    waitingActive: !isDone(flow),
    waitingType: 'basic',
  }),
  secondsToWait: secondsToDecide,
  isDone,
  next: (flow) => (owesMoney(flow) ? rejected : undefined),
};
