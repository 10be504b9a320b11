import { boolean, children, dateTime, element, settable, text, withDefault } from 'dynamic_forms';
import { AdditionalDocumentSelectionItem } from './AdditionalDocuments.ts';

/** The customer chooses the shop in which the application is finished. */
export class PosSelection extends element('posSelection', {
  applicationCode: text,
  documents: children(AdditionalDocumentSelectionItem),
  /** Where the back-end sets no end, 1 January 1970. */
  endBookingDate: dateTime,
  isExistingUser: boolean,
  isUnifiedText: withDefault(boolean, true),
  processType: text,
  selectedPos: settable(text),
  selectedPosInfo: settable(text),
  selectedTime: settable(dateTime),
}) {}
