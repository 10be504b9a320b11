/*
 * Names the ways in which shared reads can fail, one union for each kind of read. Each name is
 * exported twice, as a value that holds the cases and as the type derived from it, so a case added
 * to the value reaches the type by itself.
 */
import { type CaseOf, union } from 'sarvo_bloc';

/**
 * The cases carry no data: which case it is says everything.
 */
const nothing = () => ({});

/** Reads that several products share. */
export const ResponseFailure = union('ResponseFailure', {
  noContent: nothing,
  notRegistered: nothing,
  unexpected: nothing,
});
export type ResponseFailure = CaseOf<typeof ResponseFailure>;

export const ContractFailure = union('ContractFailure', {
  unexpectedInstallmentFailure: nothing,
  notRegistered: nothing,
  noContent: nothing,
});
export type ContractFailure = CaseOf<typeof ContractFailure>;

export const ContentFailure = union('ContentFailure', {
  unexpected: nothing,
});
export type ContentFailure = CaseOf<typeof ContentFailure>;

export const ActionBeltFailure = union('ActionBeltFailure', { unexpected: nothing });
export type ActionBeltFailure = CaseOf<typeof ActionBeltFailure>;

/**
 * Two cases, so that a customer without a dashboard can be told from a read that failed.
 */
export const UserWidgetsFailure = union('UserWidgetsFailure', {
  /** The back-end has no dashboard for this customer. */
  none: nothing,
  unexpected: nothing,
});
export type UserWidgetsFailure = CaseOf<typeof UserWidgetsFailure>;

export const BankIFSCFailure = union('BankIFSCFailure', { unexpected: nothing });
export type BankIFSCFailure = CaseOf<typeof BankIFSCFailure>;
