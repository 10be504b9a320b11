/*
 * Declares the step in which a customer proves a residential and a correspondence address with
 * documents, and a function that puts an address in one line. Both addresses use the same element,
 * which ties the address to its image, document type and number.
 */
import {
  boolean,
  child,
  children,
  dateTimeAs,
  element,
  oneOf,
  optional,
  settable,
  text,
} from 'dynamic_forms';
import { Address, CompletedElement, Image } from 'tiro_loan_shared/forms';

const documentType = oneOf('DocumentType', [
  'onlineKyc',
  'aadhaarXml',
  'aadhaarCard',
  'drivingLicence',
  'passport',
  'voterId',
]);

export class DocumentData extends element('documentData', { documentType, imageId: text }) {}

/** An address with the document that proves it. */
export class AddressProofData extends element('addressProofData', {
  address: child(Address),
  documentExpiration: settable(optional(dateTimeAs('yyyy-MM-dd'))),
  documentNumber: settable(optional(text)),
  documentType: settable(documentType),
  image: child(Image),
  isReviewed: settable(boolean),
}) {}

export class AddressProof extends element(
  'addressProof',
  {
    correspondenceAddress: child(AddressProofData),
    droppedDocuments: children(DocumentData),
    isCorrespodenceAddressSame: settable(boolean),
    residentialAddress: child(AddressProofData),
  },
  CompletedElement,
) {}

/** In one line. */
export function toAddressString(address: Address): string {
  const { houseNumber, street, locality, landmark, floor, zipCode, ward } = address;
  // Missing and empty parts are dropped before joining, so no stray commas appear: house number
  // "12", street "Main Road" and zip code "1000" alone give "12, Main Road, 1000".
  return [houseNumber, street, locality?.value, landmark, floor, zipCode?.value, ward?.value]
    .filter(Boolean)
    .join(', ');
}
