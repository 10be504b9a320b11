/*
 * Confirms an order with texts that depend on the old card and on the choice made for it. The card
 * in the arguments is the replaced one: a virtual card leads to the texts for a newly issued
 * plastic card, a plastic one to those of a replacement.
 */
import { useL10n } from 'sarvo_l10n';
import { SectionDivider, SectionHeading } from 'sarvo_ui';
import type { OrderedCardArguments } from '../../domain/screens.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { CardNotes } from '../introduction/CardNotes.tsx';
import { CardResultScreen } from '../results/CardResultScreen.tsx';
import { orderFor } from './cardOrders.ts';

/** A new card is on its way, and this becomes of the old one. */
export function CardOrderedScreen({ card, cancelsNow }: OrderedCardArguments) {
  const l10n = useL10n(L10nTiroCards);
  // Both endings are read here, and cancelsNow picks one of them for the first note; the second
  // note is the same for every order.
  const { title, subtitle, later, now, note } = orderFor(card).result;
  return (
    <CardResultScreen
      appBarTitle={l10n.tiroCardsRequestSent}
      title={l10n[title]}
      subtitle={l10n[subtitle]}
      primaryButtonText={l10n.tiroCardsGoToManageCards}
    >
      <CardNotes
        title="tiroCardsQuickSummary"
        notes={[
          cancelsNow ? now : later,
          ['memory', 'tiroCardsDetailsCardStillAccessible', 'tiroCardsDetailsCardStillAccessibleSub'],
        ]}
      />
      <SectionDivider />
      <SectionHeading title={l10n.tiroCardsNote} subtitle={l10n[note]} />
    </CardResultScreen>
  );
}
