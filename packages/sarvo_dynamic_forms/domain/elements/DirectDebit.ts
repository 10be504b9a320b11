import { boolean, dateTime, element, optional, settable, text } from 'dynamic_forms';

/** The step in which a bank's mandate is set up. */
export class DirectDebit extends element('directDebit', {
  blockingDate: dateTime,
  contractNumber: text,
  enabledScanMandate: settable(boolean),
  isAssistedJourney: boolean,
  journeyType: text,
  loanType: text,
  productType: text,
  successfulResult: settable(optional(boolean)),
}) {}
