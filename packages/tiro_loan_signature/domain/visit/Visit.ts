import { dateTime, element, optional, text } from 'dynamic_forms';
import type { DateTime } from 'sarvo_shared_core';

/** Where the customer goes to complete the papers, and by when. */
export interface Visit {
  readonly posName?: string | undefined;
  readonly posAddress?: string | undefined;
  readonly posTime?: DateTime | undefined;
}

export const visit = {
  posAddress: optional(text),
  posName: optional(text),
  posTime: optional(dateTime),
} as const;

export class LoanSignaturePosCheck extends element('loanSignaturePosCheck', visit) {}
