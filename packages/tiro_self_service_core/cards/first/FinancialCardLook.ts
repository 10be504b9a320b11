import type { Decimal } from 'decimal.js';
import type { CardAction, CardAlert, SelfServiceText } from '../CardLook.ts';

export interface CardChip {
  readonly text: SelfServiceText;
  readonly tone: 'negative' | 'warning' | 'information';
}

export const chip = (tone: CardChip['tone'], text: SelfServiceText): CardChip => ({ tone, text });

/** What a card of the first generation says beside the product's name, number and picture. */
export interface FinancialCardLook {
  readonly chips: readonly CardChip[];
  /** How much of the limit is left, around the picture. */
  readonly ring?: { readonly share: number; readonly isDisabled: boolean };
  /** The figure that matters most. */
  readonly amount?: {
    readonly label: SelfServiceText;
    readonly value: Decimal | undefined;
    /** It can't be spent. */
    readonly isPale?: boolean;
  };
  readonly instalments?: { readonly paid: number; readonly total: number };
  /** What is due next, that all is paid, or what to do now. */
  readonly footer?: 'due' | 'allSet' | CardAction;
  readonly alert?: CardAlert;
}
