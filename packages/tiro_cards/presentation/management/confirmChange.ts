import type { SarvoNavigator } from 'sarvo_core';
import type { CardChange } from '../../application/changeCard.ts';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { confirmInSheet } from '../actions/confirmInSheet.tsx';
import { inGroups } from '../cards/shownNumber.ts';

/** The picture, the title, what the change means, and the button that makes it. */
export const confirmations = {
  block: [
    'block',
    'tiroCardsCardListBlockMyCardTitle',
    'tiroCardsCardListBlockMyCardContent',
    'tiroCardsCardListBlockMyCardButton',
  ],
  unblock: [
    'unblock',
    'tiroCardsCardListUnblockMyCardTitle',
    'tiroCardsCardListUnblockMyCardContent',
    'tiroCardsCardListUnblockMyCardButton',
  ],
  turnOnEcommerce: [
    'ecommerce',
    'tiroCardsECommercePaymentOn',
    'tiroCardsECommerceOnDescription',
    'tiroCardsECommerceOn',
  ],
  turnOffEcommerce: [
    'ecommerce',
    'tiroCardsECommercePaymentOff',
    'tiroCardsECommerceOffDescription',
    'tiroCardsECommerceOff',
  ],
} as const satisfies Record<CardChange, unknown>;

/** Gives whether the customer means it. */
export function confirmChange(
  navigator: SarvoNavigator,
  card: CardInfo,
  change: CardChange,
): Promise<boolean> {
  const [picture, title, text, button] = confirmations[change];
  return confirmInSheet(navigator, {
    picture,
    title: texts[title],
    // Customers with several cards know them by their last digits, blocked ones too.
    subtitle: inGroups(card.cardNumber),
    text: texts[text],
    button: texts[button],
    testKey: `${change}Card`,
  });
}
