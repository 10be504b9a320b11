/*
 * Reports to analytics what the customer does with documents, in a list or with a single open one.
 * Both hooks fetch the tracking service while rendering and give back plain callbacks to be called
 * later. The list takes its category from the product's events, the open document from the
 * analytics names of its contract type.
 */
import { useDependency } from 'sarvo_core';
import type { ContractType } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { ProductDocuments } from '../products/ProductRecord.ts';
import { analyticsOf } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import { useBackClicks } from '../tracking/useBackClicks.ts';
import type { ContractualDocument } from './ContractualDocument.ts';

/** For a list of documents: tells analytics which one the customer opens, shares or has sent. */
export function useDocumentEvents({ events }: ProductDocuments) {
  const tracking = useDependency(TiroTrackingServiceToken);
  useBackClicks(events?.leftList);
  return (document: ContractualDocument, index: number) => {
    if (!events) return;
    // A file 'loan.pdf' at index 2 gives 'loan.pdf_2'; one without a name gives '_2', so its
    // position still tells it apart.
    tracking.trackClickEvent({ category: events.used, label: `${document.fileName ?? ''}_${index}` });
  };
}

interface OpenDocument {
  readonly contractType: ContractType;
  readonly contractNumber: string;
  readonly fileName: string | undefined;
  /** What was bought with the loan. */
  readonly commodityName?: string;
}

/** For an open document: tells analytics where it went. */
export function useSharingEvents(shown: OpenDocument) {
  const { contractType, contractNumber, fileName = '', commodityName = '' } = shown;
  const tracking = useDependency(TiroTrackingServiceToken);
  const { track } = useProductTracking(contractType, contractNumber);
  const tell = (action: string) =>
    tracking.trackAnalyticsEvent({
      action: 'click',
      category: analyticsOf(contractType).documents ?? 'your_document',
      label: `${action}_${fileName}`,
      userPropertyMap: { Prop_commodity_name: commodityName },
    });
  return {
    onMailed: () => tell('email'),
    onShared: () => {
      // Sharing sends two events, this one for the product and then the click, while mailing sends
      // only the click.
      track('celRelContractualDocumentDownload');
      tell('download');
    },
  };
}
