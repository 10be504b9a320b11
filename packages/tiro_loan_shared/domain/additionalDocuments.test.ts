/*
 * Checks both answers about one choice of documents together, row by row.
 */
import { expect, test } from 'vitest';
import { areDocumentsEnough, documentsAlert } from './additionalDocuments.ts';
import type { AdditionalDocumentType } from './elements/AdditionalDocuments.ts';

// 'billAny' alone is one document without insurance, hence 'alertMissingDocs'. With 'labContract'
// there are two: enough, but the bill brings its own alert.
test.each<[AdditionalDocumentType[], boolean, string | undefined]>([
  [[], false, undefined],
  [['medicalInsCard'], true, undefined],
  [['socialInsurance'], true, undefined],
  [['paySlipAny'], false, 'alertMissingDocs'],
  [['billAny'], false, 'alertMissingDocs'],
  [['labContract', 'billAny'], true, 'alertUtilityBill'],
  [['paySlipAny', 'bankStatement3'], true, undefined],
])('who brings %j can go on: %s, and hears %s', (chosen, isEnough, alert) => {
  expect([areDocumentsEnough(chosen), documentsAlert(chosen)]).toEqual([isEnough, alert]);
});
