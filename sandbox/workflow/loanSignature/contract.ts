import type { Flow } from '../Flow.ts';

/** The loan whose contract is to be signed. */
export const loanOf = ({ customer, initData }: Flow) =>
  customer.loans?.find((it) => it.contractNumber === initData.ApplicationCode);

/** As the signature's elements name kinds of loans. */
export const loanTypeOf = (flow: Flow): string => (loanOf(flow)?.type === 'cash' ? 'CashLoan' : 'ProductLoan');
