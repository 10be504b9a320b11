import type { AdditionalDocumentType } from './elements/AdditionalDocuments.ts';

type Documents = readonly AdditionalDocumentType[];

/** An insurance says enough alone. */
const hasInsurance = (chosen: Documents) =>
  chosen.includes('medicalInsCard') || chosen.includes('socialInsurance');

export const areDocumentsEnough = (chosen: Documents): boolean => chosen.length > 1 || hasInsurance(chosen);

/** What the customer has to know about the choice, by its text. */
export function documentsAlert(chosen: Documents): 'alertUtilityBill' | 'alertMissingDocs' | undefined {
  if (chosen.length > 1 && chosen.includes('billAny')) return 'alertUtilityBill';
  return chosen.length === 1 && !hasInsurance(chosen) ? 'alertMissingDocs' : undefined;
}
