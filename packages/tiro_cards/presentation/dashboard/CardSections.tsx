import { useFeatureFlag } from 'sarvo_shared_core';
import { CardsSection } from './CardsSection.tsx';
import { LoyaltySection } from './LoyaltySection.tsx';

/** What the page of a card account tells of its cards, and of the points that they have earned. */
export function CardSections(account: { readonly contractNumber: string }) {
  const hasCards = useFeatureFlag('f_38731_cardlist_widget');
  const hasPoints = useFeatureFlag('f_41350_loyalty_widget');
  return (
    <>
      {hasCards && <CardsSection {...account} />}
      {hasPoints && <LoyaltySection {...account} />}
    </>
  );
}
