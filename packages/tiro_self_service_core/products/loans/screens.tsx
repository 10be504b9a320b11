// What loads with the first screen about an instalment loan.
import type { ContractDetailRouteArgs, LoanContractsRouteArgs } from 'tiro_domain';
import { ContractDocumentScreen } from '../../documents/ContractDocumentScreen.tsx';
import { ContractsScreen } from '../../documents/ContractsScreen.tsx';
import type { CelOverviewRouteArgs, ContractsDetailRouteArgs } from '../../domain/screens.ts';
import { LoanFacts } from './contracts/LoanFacts.tsx';
import { LoanFactsScreen } from './contracts/LoanFactsScreen.tsx';
import { LoanDetailScreen } from './detail/LoanDetailScreen.tsx';
import { InstallmentScreen } from './installments/InstallmentScreen.tsx';
import { InstallmentsScreen } from './installments/InstallmentsScreen.tsx';
import { LoanOverviewScreen } from './overview/LoanOverviewScreen.tsx';

/**
 * Hands the route arguments on whole and fixes the product. The function for `mobile` below
 * differs in nothing else.
 */
export const cashDetailScreen = (contract: ContractDetailRouteArgs) => (
  <LoanDetailScreen product="cash" contract={contract} />
);
export const posLoanDetailScreen = (contract: ContractDetailRouteArgs) => (
  <LoanDetailScreen product="mobile" contract={contract} />
);

/**
 * Shared by both contracts screens, so they answer to the same test identifiers and tests must
 * tell them apart by other means.
 */
const contractsKeys = {
  testID: '__contractualDocumentsContractsScreen__',
  appBarTestID: '__aclXclContractualDocumentsContractsScreenAppBar__',
} as const;

// The back-end keeps the documents of all loans alike.
export const loanContractsScreen = (contract: LoanContractsRouteArgs) => (
  <ContractsScreen
    product="cash"
    contract={contract}
    details={<LoanFacts contractNumber={contract.accountNumber} />}
    {...contractsKeys}
  />
);
/**
 * The same screen as above without `details`, so the loan's facts are left out.
 */
export const loanContractsDocumentsScreen = (contract: LoanContractsRouteArgs) => (
  <ContractsScreen product="cash" contract={contract} {...contractsKeys} />
);
/**
 * The app bar's identifier stands after the spread, so it wins over one that might come with the
 * arguments.
 */
export const loanContractsDetailScreen = (shown: ContractsDetailRouteArgs) => (
  <ContractDocumentScreen product="cash" {...shown} appBarTestID="__aclXclContractsScreenAppBar__" />
);

/**
 * Only `cash` stays `cash`; every other contract type, a missing one included, is shown as
 * `mobile`.
 */
export const celOverviewScreen = ({ contractNumber, contractType }: CelOverviewRouteArgs) => (
  <LoanOverviewScreen contractNumber={contractNumber} product={contractType === 'cash' ? 'cash' : 'mobile'} />
);
/**
 * This and the two below are the components themselves, so they receive the route arguments
 * unchanged. Their props must therefore keep to the names those arguments use.
 */
export const celDetailsScreen = LoanFactsScreen;
export const celInstallmentsScreen = InstallmentsScreen;
export const celInstallmentsDetailScreen = InstallmentScreen;
