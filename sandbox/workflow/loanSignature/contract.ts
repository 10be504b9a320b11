import type { Flow } from '../Flow.ts';

/** The loan whose contract is to be signed. */
export const loanOf = ({ customer, initData }: Flow) =>
  customer.loans?.find((it) => it.contractNumber === initData.ApplicationCode);

/** As the signature's elements name kinds of loans. */
export function loanTypeOf(flow: Flow): string {
  const loan = loanOf(flow);
  if (loan?.card) return 'PersonalCard';
  return loan?.type === 'cash' ? 'CashLoan' : 'ProductLoan';
}
