import type { Decimal } from 'decimal.js';
import type { TextKey } from 'sarvo_l10n';
import type { FeatureFlagKey } from 'sarvo_shared_core';
import type { BannerType } from 'sarvo_ui';
import type { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

/** A text of this package that has no gaps. */
export type SelfServiceText = TextKey<typeof L10nTiroSelfService>;

/** Two generations of cards live side by side; flags choose between them. */
export type CardGeneration = 'first' | 'second';

/** What a card's button does. */
export type CardAction = 'repay' | 'contactUs' | 'activateCard' | 'unblockCard';

/** What tests find in a card, by the end of its key: `__vastroData__`. */
export type CardPart = 'HeaderImage__' | 'Graph_' | 'Data__' | 'FooterDue__' | `Chip${string}__`;

export interface CardAlert {
  readonly type: BannerType;
  readonly text: SelfServiceText | 'creditCardTotalAmountDueAlert';
  /** Ends the text: the product that it is about. */
  readonly subject?: SelfServiceText;
  /** Stands after the text, or in it. */
  readonly amount?: { readonly value: Decimal | undefined };
}

export const alert = (type: BannerType, text: SelfServiceText): CardAlert => ({ type, text });

/** What most cards say once their contract is over. */
export const finished = { alert: alert('success', 'loanSuccessfullyClosed') };

export const overdueAlert = (value: Decimal | undefined): CardAlert => ({
  type: 'error',
  text: 'overdueAmount',
  amount: { value },
});

/** What the rules ask beside the product itself. */
export interface CardContext {
  readonly isOn: (featureFlag: FeatureFlagKey) => boolean;
  /** In milliseconds. */
  readonly now: number;
}
