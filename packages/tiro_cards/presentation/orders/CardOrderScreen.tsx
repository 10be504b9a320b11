/*
 * Holds the choice of when the old card ends and joins the order to its view. The view reports a
 * choice and a press; the press submits the choice through the order hook, and the end of that
 * order decides what comes next. A refusal is tracked and shown, a finished order moves on to the
 * result screen, and any other end leaves the customer here.
 */
import { useState } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useLoaded } from 'sarvo_ui_components';
import { MarketSettings } from 'tiro_config';
import { useTracking } from 'tiro_tracking';
import type { CardArguments } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { showCardFailure } from '../actions/showCardFailure.ts';
import { CardOrderView } from './CardOrderView.tsx';
import { orderFor } from './cardOrders.ts';
import { useCardOrder } from './useCardOrder.ts';

/** The customer says when the old card ends, and orders the new one. */
export function CardOrderScreen(opened: CardArguments) {
  const { contractNumber, card } = opened;
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  // False means that the old card lasts until the new one is activated, so the milder option is
  // preselected.
  const [cancelsNow, setCancelsNow] = useState(false);
  const address = useLoaded(() => cardRepository(di).getDeliveryAddress());
  const { submit, isSending } = useCardOrder(opened);

  const send = async () => {
    const end = await submit(cancelsNow);
    const { action, errorEvent, resultScreen } = orderFor(card);
    if (end.is === 'refused') {
      track(errorEvent);
      return showCardFailure(navigator, end.failure, action);
    }
    // Neither refused nor done: there is nothing to announce, and the choice stays as it was.
    if (end.is !== 'done') return;
    // It replaces this screen, so going back from the result does not lead to an order that was
    // already sent.
    void navigator.pushReplacementTyped(resultScreen, { entry, arguments: { card, cancelsNow } });
  };
  return (
    <CardOrderView
      card={card}
      cancelsNow={cancelsNow}
      address={address}
      hotline={di.get(MarketSettings).contact.hotlines[0]}
      isLoading={isSending}
      onChanged={setCancelsNow}
      onOrder={send}
    />
  );
}
