import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';

export const vastroTransactionTypes = ['transaction', 'authorization'] as const;
export type VastroTransactionType = (typeof vastroTransactionTypes)[number];

/** One booked transaction or authorisation of a Vastro credit line. */
export interface VastroTransaction {
  readonly id: string;
  readonly date: DateTime;
  readonly postingDate?: DateTime | undefined;
  readonly amount: Decimal;
  readonly currency: string;
  readonly title?: string | undefined;
  readonly transactionType: VastroTransactionType;
  readonly sourceTransactionType?: string | undefined;
  readonly merchant?: string | undefined;
}
