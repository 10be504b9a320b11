import { useFeatureFlag } from 'sarvo_shared_core';
import { SectionDivider } from 'sarvo_ui';
import { CardsSection } from './CardsSection.tsx';

/** What the page of a card account tells of its cards. */
export function CardSections({ contractNumber }: { readonly contractNumber: string }) {
  const hasCards = useFeatureFlag('f_38731_cardlist_widget');
  if (!hasCards) return null;
  return (
    <>
      <SectionDivider />
      <CardsSection contractNumber={contractNumber} />
    </>
  );
}
