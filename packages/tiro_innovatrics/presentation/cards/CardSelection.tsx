/*
 * Loads the kinds of documents and passes on the one the customer picks, or the first one unasked
 * when the selection is bypassed.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useLoaded } from 'sarvo_ui_components';
import { type DocumentTypeItem, usualCard } from '../../domain/cards/CardReading.ts';
import { idCardRepository } from '../../infrastructure/cards/idCardRepository.ts';
import { CardSelectionView } from './CardSelectionView.tsx';

interface CardSelectionProps {
  /** Takes the first kind without asking. */
  readonly isBypassed: boolean;
  readonly onSelected: (document: DocumentTypeItem) => void;
}

/** The back-end says which kinds of documents it takes. */
export function CardSelection({ isBypassed, onSelected }: CardSelectionProps) {
  const { di } = useSarvoCore();
  const types = useLoaded(() => idCardRepository(di).getDocumentType());
  // Stays falsy while nothing is loaded or the customer is to choose. An empty list still gives
  // usualCard, so a bypass doesn't get stuck on it.
  const first = isBypassed && types.value && (types.value.documents[0] ?? usualCard);
  // Calls the latest onSelected without making it a dependency, so a new callback from the
  // parent's next render doesn't choose a second time.
  const skip = useEffectEvent(onSelected);
  useEffect(() => {
    if (first) skip(first);
  }, [first]);
  return <CardSelectionView types={types} isBypassed={isBypassed} onSelected={onSelected} />;
}
