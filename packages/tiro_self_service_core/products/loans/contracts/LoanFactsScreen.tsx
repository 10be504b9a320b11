/*
 * A page that loads one loan and shows its full list of facts, as isShort is left at its default.
 */
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { LoanContractsRouteArgs } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { LoanFactList } from '../LoanFactList.tsx';
import { loanRepository } from '../loanRepository.ts';

/** Everything that a loan's contract says. */
export function LoanFactsScreen({ accountNumber, contractType = 'unknown' }: LoanContractsRouteArgs) {
  const { di } = useSarvoCore();
  const { details } = useL10n(L10nTiroSelfService);
  // The contract type serves tracking alone here, so its default of 'unknown' does not change what
  // is loaded or shown.
  const { track } = useProductTracking(contractType, accountNumber);
  useOnOpened(() => track('celRelDetailDocumentScreenView'));
  // The route's accountNumber is used as the contract number; LoanDetailScreen fills it with
  // exactly that.
  return (
    <ProductPage
      title={details}
      load={() => loanRepository(di).getLoanDetail(accountNumber)}
      screenName="cel_details_screen"
      testID="__contractualDocumentsContractsScreen__"
      appBarTestID="__celDetailsScreenAppBar__"
    >
      {(loan) => <LoanFactList loan={loan} />}
    </ProductPage>
  );
}
