import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';

export const SalesNetworkFailure = union('SalesNetworkFailure', {
  networkIssue: () => ({}),
  unexpected: () => ({}),
});
export type SalesNetworkFailure = CaseOf<typeof SalesNetworkFailure>;

/** The people who advise customers, in the lender's own shops and in others. */
export interface ISalesNetworkRepository {
  /** Whether the code is somebody's. */
  validateCode(code: string): Promise<Result<boolean, SalesNetworkFailure>>;
}
