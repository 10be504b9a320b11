import type { LoanElement } from 'tiro_loan_shared';
import { checkElements } from './presentation/check/checkElements.ts';
import { completionElements } from './presentation/completion/completionElements.ts';
import { signingElements } from './presentation/signing/signingElements.ts';
import { summaryElements } from './presentation/summary/summaryElements.ts';
import { visitElements } from './presentation/visit/visitElements.tsx';

/** What the forms of a signature consist of. Each folder has its own list. */
export const signatureElements: readonly LoanElement[] = [
  ...checkElements,
  ...completionElements,
  ...visitElements,
  ...signingElements,
  ...summaryElements,
];
