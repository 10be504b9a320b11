/*
 * Names the ways in which reading the contracts can fail; callers branch on the case.
 */
import { type CaseOf, union } from 'sarvo_bloc';

export const ContractFailure = union('ContractFailure', {
  unexpectedInstallmentFailure: () => ({}),
  notRegistered: () => ({}),
  noContent: () => ({}),
});
export type ContractFailure = CaseOf<typeof ContractFailure>;
