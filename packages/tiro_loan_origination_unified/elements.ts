import type { LoanElement } from 'tiro_loan_shared';

/** The steps of the application, and what they hold. */
export const journeyElements: readonly LoanElement[] = [];
