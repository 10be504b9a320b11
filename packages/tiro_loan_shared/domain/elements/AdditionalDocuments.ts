/*
 * Defines the documents that can be offered and the form elements that offer them and hold the
 * choice. One list of names feeds the type, the single value and the list of values, so a new
 * document is added in one place.
 */
import { boolean, children, element, integer, listOf, oneOf, settable, text } from 'dynamic_forms';
import { CompletedElement } from './CompletedElement.ts';
import { SelectionItemBase } from './SelectionItemBase.ts';

/**
 * `as const` keeps the literal names. Without it `AdditionalDocumentType` would be just `string`.
 */
const additionalDocumentTypes = [
  'billAny',
  'labContract',
  'paySlipAny',
  'bankStatement3',
  'medicalInsCard',
  'socialInsurance',
] as const;
export type AdditionalDocumentType = (typeof additionalDocumentTypes)[number];

const documentType = oneOf('AdditionalDocumentType', additionalDocumentTypes);

/**
 * Adds the document's type to the code, picture and text that an answer has from its base.
 */
export class AdditionalDocumentSelectionItem extends element(
  'additionalDocumentSelectionItem',
  { additionalDocumentType: documentType },
  SelectionItemBase,
) {}

/** What else the customer can bring to the shop, to be judged better. */
export class AdditionalDocuments extends element(
  'additionalDocuments',
  {
    countryCode: settable(integer),
    documentCode: settable(text),
    documents: children(AdditionalDocumentSelectionItem),
    provideMedicalInsurance: boolean,
    selectedDocument: documentType,
    selectedDocuments: settable(listOf('AdditionalDocumentType', additionalDocumentTypes)),
  },
  CompletedElement,
) {}
