/*
 * Draws one offer as a list row, whose texts, chip and tap depend on the state of the card. The
 * offer picks its texts from a table, with two exceptions for revealed secrets and for virtual
 * cards. The chip tells the state of internet payments or a replacement under way. Texts are kept
 * as l10n keys and looked up at render.
 */
import { useL10n } from 'sarvo_l10n';
import { chipThemes, ListItemRow } from 'sarvo_ui';
import { type CardInfo, ecommerceStateOf, isAllowed, switchableEcommerceOf } from '../../domain/CardInfo.ts';
import type { CardOffer } from '../../domain/cardOffers.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

/** Title, and what it is good for. */
const texts = {
  useAbroad: ['tiroCardsCardManageUnblockKycItemTitle', 'tiroCardsCardManageUnblockKycItemDesc'],
  reveal: ['tiroCardsCardVccListManagementViewCardInformation', 'tiroCardsViewPanCvvDesc'],
  hide: ['tiroCardsHidePanCvv', 'tiroCardsHidePanCvvDesc'],
  changePin: ['tiroCardsCardListManagementChangeCardPin', 'tiroCardsChangePinSubtitle'],
  switchEcommerce: ['tiroCardsCardListManagementEcommercePayment', 'tiroCardsEcommerceSubtitle'],
  block: ['tiroCardsTemporarilyBlockCard', 'tiroCardsBlockCardSubtitle'],
  unblock: ['tiroCardsCardListManagementUnblockMyCard', 'tiroCardsUnblockCardEnableTransaction'],
  setLimits: ['tiroCardsCardDailyLimitButtonTitle', 'tiroCardsCardDailyLimitButtonDesc'],
  replace: ['tiroCardsCardListManagementCardReplacement', 'tiroCardsReplacementSubtitle'],
  orderPlastic: ['tiroCardsIssuePhysical', 'tiroCardsRequestPhysical'],
} as const satisfies Record<CardOffer | 'hide' | 'orderPlastic', readonly [string, string]>;

/**
 * A failed switch shares the chip of the side it was heading for: turningOnFailed shows the same
 * green chip as on. An unknown state has no chip rather than a guess.
 */
const ecommerceChips = {
  on: ['tiroCardsCardListManagementOn', 'green'],
  turningOnFailed: ['tiroCardsCardListManagementOn', 'green'],
  off: ['tiroCardsCardListManagementOff', 'red'],
  turningOffFailed: ['tiroCardsCardListManagementOff', 'red'],
  other: ['tiroCardsCardListManagementOff', 'red'],
  unknown: undefined,
} as const;

/**
 * The two special entries, hide and orderPlastic, are not offers themselves. They change the
 * wording only; the row still reports the original offer, and its testID stays the same.
 */
function textsOf(offer: CardOffer, card: CardInfo, isRevealed: boolean) {
  if (offer === 'reveal' && isRevealed) return texts.hide;
  if (offer === 'replace' && card.isVirtualCard) return texts.orderPlastic;
  return texts[offer];
}

function chipOf(offer: CardOffer, card: CardInfo) {
  if (offer === 'switchEcommerce') return ecommerceChips[ecommerceStateOf(card)];
  // The row stays tappable while a replacement isn't allowed; the replace action then answers with
  // a notice in place of the order screen.
  const isUnderWay = offer === 'replace' && !isAllowed(card, 'CardReplacement');
  return isUnderWay ? (['tiroCardsInProgress', 'orange'] as const) : undefined;
}

interface OfferRowProps {
  readonly offer: CardOffer;
  readonly card: CardInfo;
  /** Number and CVV are there to be read. */
  readonly isRevealed: boolean;
  readonly onTap: () => void;
}

/** One of the things that can be done with a card. */
export function OfferRow({ offer, card, isRevealed, onTap }: OfferRowProps) {
  const l10n = useL10n(L10nTiroCards);
  const [title, subtitle] = textsOf(offer, card, isRevealed);
  // Without a chip the empty array leaves both chip and color undefined, so the row gets neither
  // text nor theme.
  const [chip, color] = chipOf(offer, card) ?? [];
  // If the ecommerce state can't be switched, the row still shows it, but loses both arrow and tap
  // so that it doesn't promise an action.
  const isOnlyShown = offer === 'switchEcommerce' && !switchableEcommerceOf(card);
  return (
    <ListItemRow
      title={l10n[title]}
      subtitle={l10n[subtitle]}
      subtitleMaxLines={3}
      chipText={chip && l10n[chip]}
      chipTheme={color && chipThemes[color]}
      showArrow={!isOnlyShown}
      onTap={isOnlyShown ? undefined : onTap}
      testID={`__card_${offer}__`}
    />
  );
}
