/*
 * Turns the application into a loan of the customer, then waits until the app reports a refreshed
 * token. On entry the loan is built from the choices that earlier steps left in the flow and added
 * to customer.loans. Its number is kept in the flow, where isUnsigned looks it up later.
 */
import type { Loan } from '../../customers/Contract.ts';
import { flag, text } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Step } from '../Journey.ts';
import { cardOf } from './cardOffer.ts';
import { payoutOf } from './disbursement.ts';
import { amountOf, instalmentOf, interest, servicesOf, termOf } from './loanTerms.ts';

const tokenRefreshed = flag();
const contractNumber = text();

/** Whether the contract that came of the application waits for the customer's signature. */
export const isUnsigned = ({ customer, get }: Flow): boolean =>
  customer.loans?.some((it) => it.isNew && it.contractNumber === get(contractNumber)) ?? false;

function contractFrom(flow: Flow, number: string): Loan {
  const card = cardOf(flow);
  return {
    contractNumber: number,
    type: 'cash',
    product: card ? 'Thẻ tín dụng' : 'Vay tiền mặt',
    amount: amountOf(flow),
    instalment: instalmentOf(flow),
    interest,
    term: termOf(flow),
    paid: 0,
    dueIn: 30,
    signedDaysAgo: 0,
    services: servicesOf(flow),
    ...payoutOf(flow),
    ...(card && { card }),
    isNew: true,
  };
}

/** Whoever has a contract is a client, and the app needs a token that says so. */
export const newContract: Step = {
  id: 'newContract',
  onEnter(flow) {
    const { customer } = flow;
    // A phone number ending in 12345 and two earlier loans give 3612345002. The count is taken
    // before the new loan is added, so a first contract ends in 000.
    const number = `36${customer.phoneNumber.slice(-5)}${String(customer.loans?.length ?? 0).padStart(3, '0')}`;
    // Who already has a cuid keeps it.
    customer.cuid ??= `9${customer.phoneNumber.slice(-7)}`;
    customer.loans = [...(customer.loans ?? []), contractFrom(flow, number)];
    flow.set(contractNumber, number);
  },
  element: { '@name': 'refreshUserAccessToken', id: 'newContract', tokenRefreshed },
  isDone: ({ get }) => get(tokenRefreshed) === true,
};
