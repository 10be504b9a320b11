/*
 * Describes the two kinds of order as plain data: a plastic card replaced by another, and a
 * plastic card in the place of a virtual one. The form, its error handling, the order hook and the
 * result screen all ask the same function for the entry, so they agree as long as they pass the
 * same old card. Texts are held as keys and looked up only when they are drawn.
 */
import type { ScreenType } from 'sarvo_core';
import type { EventOf } from 'tiro_tracking';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { CardsScreens, type OrderedCardArguments } from '../../domain/screens.ts';
import type { cardEvents } from '../../infrastructure/cardEvents.ts';
import type { CardAction } from '../actions/cardFailureText.ts';
import type { CardNote, CardText } from '../introduction/CardNotes.tsx';

/**
 * All that differs between the two orders. A new field has to be filled in for both, or the types
 * no longer match.
 */
interface CardOrder {
  /**
   * Goes to the failure dialog when the order is refused.
   */
  readonly action: CardAction;
  /**
   * Is tracked before that dialog opens.
   */
  readonly errorEvent: EventOf<typeof cardEvents>;
  /**
   * Takes the old card and the choice as its arguments, whichever order it belongs to.
   */
  readonly resultScreen: ScreenType<OrderedCardArguments, void>;
  readonly appBarTitle: CardText;
  readonly question: CardText;
  /** The old card ends with the activation of the new one, or now. */
  readonly later: CardNote;
  /**
   * A note is a picture name, a title and a text, in this order; the form takes it apart by
   * position.
   */
  readonly now: CardNote;
  /** Has a gap for the number to call. */
  readonly addressNote: 'tiroCardsUpdateAddressDesc' | 'tiroCardsUpdateDeliveryAddressContent';
  /**
   * The texts for after the order. Its later and now tell what has become of the old card, unlike
   * the two above, which offer the choice.
   */
  readonly result: Readonly<
    Record<'title' | 'subtitle' | 'note', CardText> & Record<'later' | 'now', CardNote>
  >;
}

/**
 * The old card is plastic here, and this is the order with a fee to agree to.
 */
const replacement: CardOrder = {
  action: 'replace',
  errorEvent: 'screenViewCreditCardReplacementError',
  resultScreen: CardsScreens.CardsReplacementResultScreen,
  appBarTitle: 'tiroCardsReplacement',
  question: 'tiroCardsCardReplacementHowToCancel',
  later: [
    'card',
    'tiroCardsCardReplacementOptionCancelAfterActivateTitle',
    'tiroCardsCardReplacementOptionCancelAfterActivateContent',
  ],
  now: ['block', 'tiroCardsCancelSelectionNow', 'tiroCardsCardReplacementOptionCancelNowContent'],
  addressNote: 'tiroCardsUpdateAddressDesc',
  result: {
    title: 'tiroCardsCardReplacementResultContentTitle',
    subtitle: 'tiroCardsCardReplacementResultContentDesc',
    later: [
      'card',
      'tiroCardsStillUseCurrentCard',
      'tiroCardsCardReplacementResultStillUseCurrentCardContent',
    ],
    now: ['block', 'tiroCardsCardReplacementResultCardCancelledTitle', 'tiroCardsCancelledVirtualCardSub'],
    note: 'tiroCardsCardReplacementResultNoteContent',
  },
};

/** In the place of a virtual card. It costs nothing. */
const plasticCard: CardOrder = {
  action: 'issuePhysicalCard',
  errorEvent: 'screenViewCreditCardIssuanceError',
  resultScreen: CardsScreens.VirtualCardReplacementResultScreen,
  appBarTitle: 'tiroCardsIssuePhysical',
  question: 'tiroCardsCancelVirtualCardSelection',
  later: [
    'card',
    'tiroCardsCancelVirtualCardAfterActivation',
    'tiroCardsCancelVirtualCardAfterActivationSub',
  ],
  now: ['block', 'tiroCardsCancelVirtualCardNow', 'tiroCardsCancelVirtualCardNowSub'],
  addressNote: 'tiroCardsUpdateDeliveryAddressContent',
  result: {
    title: 'tiroCardsRequestedPhysicalCardSuccessful',
    subtitle: 'tiroCardsEstimatedDaysForDelivery',
    later: ['card', 'tiroCardsStillUseCurrentCard', 'tiroCardsStillUseCurrentCardSub'],
    now: ['block', 'tiroCardsCancelledVirtualCard', 'tiroCardsCancelledVirtualCardSub'],
    note: 'tiroCardsReplacementNote',
  },
};

/**
 * Takes the old card, not the new one: isVirtualCard true gives the issuance of a plastic card,
 * false a replacement.
 */
export const orderFor = (card: CardInfo) => (card.isVirtualCard ? plasticCard : replacement);
