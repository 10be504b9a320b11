import { children, dateTime, element, optional, text } from 'dynamic_forms';
import { AdditionalDocumentSelectionItem, WaitingForm } from 'tiro_loan_shared/forms';

/** The application waits until the customer has been to a shop. */
export class PosWaiting extends element(
  'posWaiting',
  {
    applicationCode: text,
    documents: children(AdditionalDocumentSelectionItem),
    offerId: text,
    /** For shops that scan a code. */
    qrData: optional(text),
    selectedPos: optional(text),
    selectedPosInfo: optional(text),
    /** Where the back-end tells none, 1 January 1970. */
    selectedTime: dateTime,
  },
  WaitingForm,
) {}
