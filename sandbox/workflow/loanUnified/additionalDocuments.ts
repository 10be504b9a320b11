/*
 * Decides by the amount whether an application needs more papers, and has the customer choose
 * which. Exactly 50,000,000 needs none; anything above does. `accountVerification` goes by the
 * same rule, so the two steps are needed together or not at all.
 */
import { flag, integer, listOf, text } from '../Field.ts';
import type { Step } from '../Journey.ts';
import { amountOf } from './loanTerms.ts';

/**
 * The choices on the screen and the values of the answer both come from this list, so they can't
 * drift apart.
 */
const types = [
  'billAny',
  'labContract',
  'paySlipAny',
  'bankStatement3',
  'medicalInsCard',
  'socialInsurance',
] as const;

export const selectedDocuments = listOf('AdditionalDocumentType', types);

/** Whoever wants much brings papers to a shop. */
export const bringsDocuments: Step['isNeeded'] = (flow) => amountOf(flow) > 50_000_000;

export const additionalDocuments: Step = {
  id: 'additionalDocuments',
  isNeeded: bringsDocuments,
  element: {
    '@name': 'additionalDocuments',
    id: 'additionalDocuments',
    isCompleted: flag(),
    countryCode: integer(),
    documentCode: text(),
    documents: types.map((additionalDocumentType) => ({
      '@name': 'additionalDocumentSelectionItem',
      additionalDocumentType,
    })),
    selectedDocuments,
  },
  // No answer and an empty choice are treated alike.
  check: ({ get }) =>
    get(selectedDocuments)?.length
      ? []
      : [[selectedDocuments, 'Vui lòng chọn giấy tờ', 'Please choose papers']],
};
