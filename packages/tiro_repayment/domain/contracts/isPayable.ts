import type { RepaymentContract } from 'tiro_domain';

/** Accounts take money at any time; a loan only while something is owed. */
export const isPayable = (contract: RepaymentContract): boolean =>
  contract.contractType === 'rel' || contract.loanContract.totalOutstandingDebt?.gt(0) !== false;
