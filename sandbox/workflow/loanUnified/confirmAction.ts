import { flag } from '../Field.ts';
import type { Step } from '../Journey.ts';

const terminateWorkflow = flag();

/** Who asks for another loan decides whether to finish the application that is under way. */
export const confirmAction: Step = {
  id: 'confirmAction',
  element: ({ say }) => ({
    '@name': 'confirmAction',
    id: 'confirmAction',
    currentProductName: say('Vay tiền mặt', 'Cash loan'),
    terminateWorkflow,
  }),
  next: ({ get, previous }) => (get(terminateWorkflow) ? otherLoan : previous),
};

/** The app starts anew with what the customer asked for. */
export const otherLoan: Step = {
  id: 'otherLoan',
  isEnd: true,
  element: ({ wanted, journey }) => ({
    '@name': 'workflowRedirection',
    id: 'otherLoan',
    workflowPath: journey.name,
    initItems: Object.entries(wanted).map(([key, value]) => ({ '@name': 'workflowInitItem', key, value })),
  }),
};
