/*
 * Shows a single document of a loan by lending the general document screen a way to open the
 * loan's documents, through the same `products.cash` calls as the list of contracts uses.
 */
import { useSarvoCore } from 'sarvo_core';
import type { ContractsDetailRouteArgs } from '../../../domain/screens.ts';
import { ContractDocumentScreen } from '../../documents/ContractDocumentScreen.tsx';
import { openDocuments } from '../../documents/openDocuments.ts';
import { products } from '../../products/products.ts';

/** A document of an instalment loan. */
export function LoanDocumentScreen(shown: ContractsDetailRouteArgs) {
  const { di } = useSarvoCore();
  return (
    <ContractDocumentScreen
      {...shown}
      open={() => openDocuments(di, { calls: products.cash.calls, contractNumber: shown.contractNumber })}
      screenName="your_pos_loan_document_detail"
    />
  );
}
