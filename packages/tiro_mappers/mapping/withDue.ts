import type { RepaymentData } from 'tiro_domain';

interface Reply {
  readonly repaymentData?: RepaymentData;
}

/** Adds what is due: by `repaymentData` where payments are split, else by the reply's own fields, given as `own`. */
export const withDue = <R extends Reply>(reply: R, isPaymentSplit: boolean, own: RepaymentData) => ({
  ...reply,
  due: isPaymentSplit ? (reply.repaymentData ?? {}) : own,
});

export interface Due {
  readonly due: RepaymentData;
}
