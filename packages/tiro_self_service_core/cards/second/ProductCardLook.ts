import type { Decimal } from 'decimal.js';
import type { CardAction, CardAlert, SelfServiceText } from '../CardLook.ts';

/** What a card of the second generation says below the product's name and number. */
export interface ProductCardLook {
  readonly limit?: {
    readonly label: SelfServiceText;
    readonly free: Decimal | undefined;
    readonly share: number;
  };
  readonly instalments?: { readonly paid: number; readonly total: number; readonly isOver: boolean };
  readonly alert?: CardAlert;
  /** Shows when how much is due. */
  readonly hasDue?: boolean;
  readonly button?: CardAction;
}
