// What loads with the first screen about an instalment loan.
import type { CelOverviewRouteArgs, ContractDetailRouteArgs, LoanContractsRouteArgs } from 'tiro_domain';
import type { LoanProduct } from './domain/FinancialCardState.ts';
import type { CelInstallmentsDetailRouteArgs, ContractsDetailRouteArgs } from './domain/screens.ts';
import { ContractDocumentScreen } from './presentation/documents/ContractDocumentScreen.tsx';
import { ContractsScreen } from './presentation/documents/ContractsScreen.tsx';
import { LoanFacts } from './presentation/loans/contracts/LoanFacts.tsx';
import { LoanFactsScreen } from './presentation/loans/contracts/LoanFactsScreen.tsx';
import { LoanDetailScreen } from './presentation/loans/detail/LoanDetailScreen.tsx';
import { InstallmentScreen } from './presentation/loans/list/InstallmentScreen.tsx';
import { InstallmentsScreen } from './presentation/loans/list/InstallmentsScreen.tsx';
import { LoanOverviewScreen } from './presentation/loans/overview/LoanOverviewScreen.tsx';
import { ProductScreen } from './presentation/waiting/ProductScreen.tsx';

/**
 * Takes the product first and gives back the function that draws the screen for a contract. The
 * product is thus fixed when the module loads, and the contract comes with the route.
 * ProductScreen gets both as well, as it wraps the detail.
 */
const loanDetail = (product: LoanProduct) => (contract: ContractDetailRouteArgs) => (
  <ProductScreen product={product} contract={contract}>
    <LoanDetailScreen contractNumber={contract.contractNumber} product={product} />
  </ProductScreen>
);

/**
 * loanScreens.ts finds these exports by name, so renaming one means changing its row there.
 */
export const cashDetailScreen = loanDetail('cash');
/**
 * Two addresses lead here, 'your_pos_loan' and 'pos_loan_detail'.
 */
export const posLoanDetailScreen = loanDetail('mobile');

// The back-end keeps the documents of all loans alike.
export const loanContractsScreen = (contract: LoanContractsRouteArgs) => (
  <ContractsScreen
    product="cash"
    contract={contract}
    details={<LoanFacts contractNumber={contract.accountNumber} />}
  />
);
/**
 * The same list as loanContractsScreen, but without the loan's facts.
 */
export const loanContractsDocumentsScreen = (contract: LoanContractsRouteArgs) => (
  <ContractsScreen product="cash" contract={contract} />
);
/**
 * The arguments are spread after `product`, so a product among them would win over "cash".
 */
export const loanContractsDetailScreen = (shown: ContractsDetailRouteArgs) => (
  <ContractDocumentScreen product="cash" {...shown} />
);

/**
 * Any contract type but 'cash', a missing one included, is shown as 'mobile'.
 */
export const celOverviewScreen = ({ contractNumber, contractType }: CelOverviewRouteArgs) => (
  <LoanOverviewScreen contractNumber={contractNumber} product={contractType === 'cash' ? 'cash' : 'mobile'} />
);
/**
 * The arguments go on whole here, while the instalment list below takes just the contract number.
 */
export const celDetailsScreen = (contract: LoanContractsRouteArgs) => <LoanFactsScreen contract={contract} />;
export const celInstallmentsScreen = ({ contractNumber }: CelOverviewRouteArgs) => (
  <InstallmentsScreen contractNumber={contractNumber} />
);
/**
 * The arguments become the screen's props one to one, so their names have to match.
 */
export const celInstallmentsDetailScreen = (shown: CelInstallmentsDetailRouteArgs) => (
  <InstallmentScreen {...shown} />
);
