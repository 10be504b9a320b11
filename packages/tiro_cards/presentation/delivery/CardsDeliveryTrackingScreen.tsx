/*
 * Loads the delivery of one card and shows it through DeliveryView, adding tracking and navigation
 * to the view's callbacks. The status picks an entry of deliveryPages, whose event becomes the
 * middle of the tracked names and whose screen is reported as the page seen. The view itself knows
 * nothing of tracking.
 */
import { useEffect } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { CardArguments } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { backToCardsManagement } from '../actions/backToCardsManagement.ts';
import { openActivation } from '../actions/openActivation.ts';
import { useChat } from '../actions/useChat.ts';
import { DeliveryView } from './DeliveryView.tsx';
import { deliveryPages, notShipped } from './deliveryPages.ts';

/** Where a plastic card is on its way to its holder. */
export function CardsDeliveryTrackingScreen(opened: CardArguments) {
  const { contractNumber, card } = opened;
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroCards);
  const chat = useChat();
  const { track, trackScreen } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  const delivery = useLoaded(() => cardRepository(di).getDelivery({ contractNumber, pcid: card.pcid }));
  const { value, isLoading, reload } = delivery;
  // Before the load has finished there is no status either, so notShipped is used then too.
  const { event, screen } = value?.status ? deliveryPages[value.status] : notShipped;
  // Waiting for value keeps the page from being reported as not shipped while it still loads.
  const shown = value && screen;
  // Depends on the screen rather than on the delivery, so a reload that ends in the same screen
  // isn't reported again.
  useEffect(() => {
    if (shown) trackScreen(shown);
  }, [shown, trackScreen]);

  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroCardsDeliveryScreenTitle} />}
      body={
        <LoadedView content={delivery} screenName="delivery_tracking">
          {(it) => (
            <DeliveryView
              delivery={it}
              refresh={{ onRefresh: reload, isLoading }}
              chatText={chat.text}
              onChat={() => {
                track(`creditCard${event}ClickChatWithUs`);
                chat.open();
              }}
              onActivate={() => {
                // The name is fixed because the view offers activation only for a card delivered
                // successfully.
                track('creditCardDeliveredSuccessfullyClickActivateNow');
                openActivation(core, opened);
              }}
              onCards={() => backToCardsManagement(navigator)}
              onStep={() => {
                // Event 'NotReadyToDeliver' sends nothing here; 'DeliveredSuccessfully' gives
                // creditCardDeliveredSuccessfullyClickDeliveryNote.
                if (event !== 'NotReadyToDeliver') track(`creditCard${event}ClickDeliveryNote`);
              }}
              onCopy={() => {
                if (event !== 'NotReadyToDeliver' && event !== 'DeliveredSuccessfully')
                  track(`creditCard${event}ClickCopyTrackingNumber`);
              }}
            />
          )}
        </LoadedView>
      }
    />
  );
}
