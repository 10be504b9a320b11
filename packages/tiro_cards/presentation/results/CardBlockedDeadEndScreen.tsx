/*
 * Tells the holder of a blocked card why it stays blocked, and offers a call to customer service.
 * CardResultScreen supplies the rest: the first button and Back both lead to the customer's cards.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { CardState } from '../../domain/CardInfo.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { callCustomerService } from '../actions/callCustomerService.ts';
import { CardResultScreen } from './CardResultScreen.tsx';

/** Why the customer can't unblock a card by themselves. */
export function CardBlockedDeadEndScreen({ cardState }: { readonly cardState: CardState }) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroCards);
  // Only 'collectionBlock' has a text of its own; any other state gets the general advice to
  // contact service.
  return (
    <CardResultScreen
      appBarTitle={l10n.tiroCardsCardListManagementUnblockMyCard}
      image="star1"
      title={l10n.tiroCardsYourCardBlocked}
      subtitle={
        cardState === 'collectionBlock'
          ? l10n.tiroCardsCollectionBlockDesc
          : l10n.tiroCardsContactServiceForSupport
      }
      secondaryButtonText={l10n.tiroCardsContactCustomerService}
      onSecondaryButtonPressed={() => callCustomerService(core)}
    />
  );
}
