/*
 * Tells that e-commerce was turned off or on, with isTurnedOff picking title and subtitle
 * together; the picture, the first button and the way Back are left to the defaults of
 * CardResultScreen.
 */
import { useL10n } from 'sarvo_l10n';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { CardResultScreen } from './CardResultScreen.tsx';

export function ECommerceSuccessfullyResultScreen({ isTurnedOff }: { readonly isTurnedOff: boolean }) {
  const l10n = useL10n(L10nTiroCards);
  return (
    <CardResultScreen
      appBarTitle={l10n.tiroCardsECommerce}
      title={isTurnedOff ? l10n.tiroCardsECommerceSuccessfulOff : l10n.tiroCardsECommerceSuccessfulOn}
      subtitle={
        isTurnedOff
          ? l10n.tiroCardsECommerceSuccessfulOffDescription
          : l10n.tiroCardsECommerceSuccessfulOnDescription
      }
    />
  );
}
