import { useSarvoCore } from 'sarvo_core';
import type { ContractsDetailRouteArgs } from '../../../domain/screens.ts';
import { ContractDocumentScreen } from '../../documents/ContractDocumentScreen.tsx';
import { openLoanDocuments } from '../../documents/openDocuments.ts';

/** A document of an instalment loan. */
export function LoanDocumentScreen(shown: ContractsDetailRouteArgs) {
  const { di } = useSarvoCore();
  return (
    <ContractDocumentScreen
      {...shown}
      open={() => openLoanDocuments(di, shown.contractNumber)}
      screenName="your_pos_loan_document_detail"
    />
  );
}
