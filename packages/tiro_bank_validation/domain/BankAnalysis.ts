import type { BankAnalysisDto } from 'selfcareapi/accountValidation';
import type { CheckedAccount } from './AccountCheck.ts';

export const validationModes = ['netbankingFetch', 'statement'] as const;
/** How another firm gets to see the statements of an account. */
export type BankValidationMode = (typeof validationModes)[number];

/** What has come of it so far. */
export type BankAnalysis =
  | { readonly status: 'verified'; readonly account: CheckedAccount }
  | { readonly status: Exclude<BankAnalysisDto['status'], 'verified'> };
