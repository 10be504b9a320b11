/*
 * Shows the papers of one purchase through the DocumentListScreen that products share. What is
 * particular to a purchase comes from planDocuments and the route arguments, and tracking is tied
 * to the account.
 */
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { DocumentListScreen } from '../../../documents/DocumentListScreen.tsx';
import type { EmiDetailRouteArguments } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { planDocuments } from './planDocuments.ts';

/** What was signed for one purchase by Pellor card. */
export function PlanDocumentsScreen({ accountNumber, loanCode }: EmiDetailRouteArguments) {
  const { detailsAndDocuments } = useL10n(L10nTiroSelfService);
  // Decides just whether canMail is set; the list is shown either way.
  const canMail = useFeatureFlag('us_1823_emi_contract_detail_email');
  const { track } = useProductTracking('emi', accountNumber);
  // Handed over as a callback, because tracking directly in the body would report a view at every
  // render.
  useOnOpened(() => track('celRelDetailDocumentScreenView'));
  // The account number serves as the contract number, and loanCode goes along to tell which
  // purchase is meant.
  return (
    <DocumentListScreen
      product="emi"
      documents={planDocuments}
      title={detailsAndDocuments}
      contractNumber={accountNumber}
      loanCode={loanCode}
      canMail={canMail}
      onOpen={() => track('celRelDetailDocumentDocumentClick')}
      testID="__pellorDetailContractualDocumentsContractsScreen__"
      appBarTestID="__pellorDetailContractsScreenAppBar__"
    />
  );
}
