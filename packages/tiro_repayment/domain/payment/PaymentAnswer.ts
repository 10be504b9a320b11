import type { TextKey } from 'sarvo_l10n';
import type { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** What a provider says when it lets the customer go. What counts is the back-end's word. */
export type PaymentAnswer =
  | { readonly says: 'paid' }
  /** The customer gave up, or left without a word. */
  | { readonly says: 'left' }
  | { readonly says: 'unclear' }
  | { readonly says: 'failed'; readonly code: string; readonly reason?: TextKey<typeof L10nTiroRepayment> }
  /** The customer agreed; the back-end has to take the money with this code. */
  | { readonly says: 'authorised'; readonly code: string };
