/*
 * Shows at most one notice above a card, or nothing when there is nothing to see to. `problemOf`
 * picks its colour and text key, and `CardBanner` looks the text up in the current language.
 */
import { type TextKey, useL10n } from 'sarvo_l10n';
import { Alert, type BannerType } from 'sarvo_ui';
import { type CardInfo, cardStateOf, switchableEcommerceOf } from '../../domain/CardInfo.ts';
import { isRenewed } from '../../domain/cardOffers.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

/**
 * `on` and `off` are listed without a text, so that each state can be looked up and these two lead
 * to no banner.
 */
const ecommerceProblems = {
  turningOnFailed: 'tiroCardsRequestTurnOnEcommerceErrorResponseContent',
  turningOffFailed: 'tiroCardsRequestTurnOffEcommerceErrorResponseContent',
  unknown: 'tiroCardsECommerceAlertErrorContent',
  on: undefined,
  off: undefined,
} as const;

/**
 * The order decides which problem wins. A card in state `renewed` gets the error, and any other
 * that is not active gets nothing. For an active card, a renewal goes before trouble with internet
 * payments, so a card with both shows only the renewal.
 */
function problemOf(card: CardInfo): readonly [BannerType, TextKey<typeof L10nTiroCards>] | undefined {
  const state = cardStateOf(card);
  if (state === 'renewed') return ['error', 'tiroCardsCardExpiredPlsActivateNewCard'];
  if (state !== 'active') return undefined;
  if (isRenewed(card)) {
    return [
      'warning',
      card.isVirtualCard
        ? 'tiroCardsCardExpiringSoonActivateToContinueUsage'
        : 'tiroCardsPlsActivateNewCardContent',
    ];
  }
  const ecommerce = switchableEcommerceOf(card);
  const problem = ecommerce && ecommerceProblems[ecommerce];
  return problem && ['warning', problem];
}

/** What the holder of a card should see to. */
export function CardBanner({ card }: { readonly card: CardInfo }) {
  const l10n = useL10n(L10nTiroCards);
  const [type, text] = problemOf(card) ?? [];
  return type && text ? <Alert type={type} text={l10n[text]} /> : null;
}
