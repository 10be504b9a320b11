import type { LoanElement } from 'tiro_loan_shared';
import { summaryElements } from './presentation/summary/summaryElements.ts';

/** What the forms of a signature consist of. Each folder has its own list. */
export const signatureElements: readonly LoanElement[] = [...summaryElements];
