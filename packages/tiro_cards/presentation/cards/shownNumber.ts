import { type CardInfo, cardStateOf } from '../../domain/CardInfo.ts';

/** In groups of four, as it stands on the card. */
export const inGroups = (number: string) => number.replace(/.{4}(?=.)/g, '$& ');

/** The last digits of a card in use, and nothing of others. */
export const shownNumber = (card: CardInfo) =>
  inGroups(cardStateOf(card) === 'active' ? card.cardNumber : '*'.repeat(16));
