/*
 * Ties each delivery status to the texts that describe it, a flag for whether it went well, and
 * the names it has in analytics. A page looks its status up in the table and reads the text keys
 * in the customer's language. The table is checked against DeliveryStatus when the code compiles,
 * so a status that is added there needs a row here. The time before the courier has the card is no
 * row of the table: it has analytics names alone.
 */
import type { DeliveryStatus } from '../../domain/CardDelivery.ts';
import type { CardText } from '../introduction/CardNotes.tsx';

/**
 * The texts are keys, not words, so the table can stand outside any component and needs no
 * language yet.
 */
interface DeliveryPage {
  readonly title: CardText;
  /** What the holder can do. */
  readonly note: CardText;
  /** In the list of what happened. */
  readonly step: CardText;
  /**
   * Tells how the step ended, not whether the holder has the card: returnedSuccessfully is good
   * although the card went back.
   */
  readonly isGood: boolean;
  /** The page's name in analytics. */
  readonly screen: string;
  /** Stands in the names of its events. */
  readonly event: string;
}

/** How each status looks. */
export const deliveryPages = {
  readyForDelivery: {
    title: 'tiroCardsDeliveryYourCcIsReadyForDelivery',
    note: 'tiroCardsDeliveryIfYouHavent',
    step: 'tiroCardsReadyForDelivery',
    isGood: true,
    screen: 'delivery_tracking_details_ready_for_delivery',
    event: 'ReadyForDelivery',
  },
  deliveredUnsuccessfully: {
    title: 'tiroCardsDeliveryYourCardDeliveryWasUnsuccessful',
    note: 'tiroCardsDeliveryIfYouHavent',
    step: 'tiroCardsDeliveredUnsuccessfully',
    isGood: false,
    screen: 'delivery_tracking_details_delivered_unsuccessfully',
    event: 'DeliveredUnsuccessfully',
  },
  deliveredSuccessfully: {
    title: 'tiroCardsDeliveryYourCcHasBeenDelivered',
    note: 'tiroCardsDeliveryActivateNowIf',
    step: 'tiroCardsDeliveredSuccessfully',
    isGood: true,
    screen: 'delivery_tracking_details_delivered_successfully',
    event: 'DeliveredSuccessfully',
  },
  returnedUnsuccessfully: {
    title: 'tiroCardsDeliveryReturnUnsuccessfully',
    note: 'tiroCardsDeliveryChatWithUsToRequest',
    step: 'tiroCardsDeliveredUnsuccessfully',
    isGood: false,
    screen: 'delivery_tracking_details_returned_QZ_unsuccessfully',
    event: 'ReturnedQZUnsuccessfully',
  },
  returnedSuccessfully: {
    title: 'tiroCardsDeliveryReturnSuccessfully',
    note: 'tiroCardsDeliveryChatWithUsToRequest',
    step: 'tiroCardsReturnToQz',
    isGood: true,
    screen: 'delivery_tracking_details_returned_QZ_successfully',
    event: 'ReturnedQZSuccessfully',
  },
} as const satisfies Record<DeliveryStatus, DeliveryPage>;

/** The courier doesn't have the card yet. */
export const notShipped = {
  screen: 'delivery_tracking_details_not_ready_to_deliver',
  event: 'NotReadyToDeliver',
} as const;
