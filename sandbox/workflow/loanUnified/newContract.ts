import { flag, text } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Step } from '../Journey.ts';
import { amountOf, instalmentOf, interest, termOf } from './loanTerms.ts';

const tokenRefreshed = flag();
const contractNumber = text();

/** Whether the contract that came of the application waits for the customer's signature. */
export const isUnsigned = ({ customer, get }: Flow): boolean =>
  customer.loans?.some((it) => it.isNew && it.contractNumber === get(contractNumber)) ?? false;

/** Whoever has a contract is a client, and the app needs a token that says so. */
export const newContract: Step = {
  id: 'newContract',
  onEnter(flow) {
    const { customer } = flow;
    const number = `36${customer.phoneNumber.slice(-5)}${String(customer.loans?.length ?? 0).padStart(3, '0')}`;
    const amount = amountOf(flow);
    const term = termOf(flow);
    const instalment = instalmentOf(flow);
    const loan = { amount, instalment, interest, term, paid: 0, dueIn: 30, isNew: true } as const;
    customer.cuid ??= `9${customer.phoneNumber.slice(-7)}`;
    customer.loans = [
      ...(customer.loans ?? []),
      { contractNumber: number, type: 'cash', product: 'Vay tiền mặt', ...loan },
    ];
    flow.set(contractNumber, number);
  },
  element: { '@name': 'refreshUserAccessToken', id: 'newContract', tokenRefreshed },
  isDone: ({ get }) => get(tokenRefreshed) === true,
};
