import type { Decimal } from 'decimal.js';
import type { TextKey } from 'sarvo_l10n';
import type { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

/** The ways to pay at the gateway, each with the text that names it. */
export const paymentModes = {
  netBanking: 'netBanking',
  debitCard: 'debitCard',
  upi: 'upi',
} as const satisfies Record<string, TextKey<typeof L10nTiroSelfService>>;

export type PaymentMode = keyof typeof paymentModes;

export interface GatewayOrder {
  readonly contractIds: readonly string[];
  readonly amount: Decimal;
  readonly currency: string;
  readonly mode: PaymentMode;
}
