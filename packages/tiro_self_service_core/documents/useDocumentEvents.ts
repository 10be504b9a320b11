import { useDependency } from 'sarvo_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { featuresOf, type ProductWith } from '../products/products.ts';
import { useBackClicks } from '../tracking/useBackClicks.ts';
import type { ContractualDocument } from './ContractualDocument.ts';

/** For a list of documents: tells analytics which one the customer opens, shares or has sent. */
export function useDocumentEvents(product: ProductWith<'documents'>) {
  const tracking = useDependency(TiroTrackingServiceToken);
  const events = featuresOf(product).documents?.events;
  useBackClicks(events?.leftList);
  return (document: ContractualDocument, index: number) => {
    if (!events) return;
    tracking.trackClickEvent({ category: events.used, label: `${document.fileName ?? ''}_${index}` });
  };
}
