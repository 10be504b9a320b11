/*
 * Ends the journey by sending the app on to the `loan-signature` workflow, with the number and
 * type of the new contract as its init items.
 */
import type { Step } from '../Journey.ts';

/** The customer goes on with the signature of the new contract. */
export const signing: Step = {
  id: 'signing',
  isEnd: true,
  element({ customer }) {
    // The last loan marked new counts. Without one, both items are still built, with undefined
    // values.
    const contract = customer.loans?.findLast(({ isNew }) => isNew);
    const initItems = { ApplicationCode: contract?.contractNumber, ProductType: contract?.type };
    return {
      '@name': 'workflowRedirection',
      id: 'signing',
      workflowPath: 'loan-signature',
      initItems: Object.entries(initItems).map(([key, value]) => ({
        '@name': 'workflowInitItem',
        key,
        value,
      })),
    };
  },
};
