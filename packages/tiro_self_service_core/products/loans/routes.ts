import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { withProducts } from '../withProducts.ts';

const screens = () => withProducts(import('./screens.tsx'));

export const loanRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.CashDetailScreen,
    { module, routeName: 'cash_detail' },
    async () => (await screens()).cashDetailScreen,
  ),
  screenRoute(
    Screens.PosLoanDetailScreenNew,
    { module, routeName: 'your_pos_loan' },
    async () => (await screens()).posLoanDetailScreen,
  ),
  screenRoute(
    SelfServiceScreens.PosLoanDetailScreen,
    { module, routeName: 'pos_loan_detail' },
    async () => (await screens()).posLoanDetailScreen,
  ),
  screenRoute(
    Screens.LoanContractsScreen,
    { module, routeName: 'your_loan_document' },
    async () => (await screens()).loanContractsScreen,
  ),
  screenRoute(
    Screens.LoanContractsScreen,
    { module, routeName: 'loan_contracts' },
    async () => (await screens()).loanContractsScreen,
  ),
  screenRoute(
    Screens.LoanContractsDocumentsScreen,
    { module, routeName: 'loan_contracts_documents' },
    async () => (await screens()).loanContractsDocumentsScreen,
  ),
  screenRoute(
    SelfServiceScreens.LoanContractsDetailScreen,
    { module, routeName: 'your_loan_document_detail' },
    async () => (await screens()).loanContractsDetailScreen,
  ),
  screenRoute(
    SelfServiceScreens.LoanContractsDetailScreen,
    { module, routeName: 'loan_contracts_detail' },
    async () => (await screens()).loanContractsDetailScreen,
  ),
  screenRoute(
    Screens.CelOverviewScreen,
    { module, routeName: 'cel_overview_screen' },
    async () => (await screens()).celOverviewScreen,
  ),
  screenRoute(
    Screens.CelDetailsScreen,
    { module, routeName: 'cel_contracts_details' },
    async () => (await screens()).celDetailsScreen,
  ),
  screenRoute(
    Screens.CelInstallmentsScreen,
    { module, routeName: 'cel_installments_screen' },
    async () => (await screens()).celInstallmentsScreen,
  ),
  screenRoute(
    SelfServiceScreens.CelInstallmentsDetailScreen,
    { module, routeName: 'cel_installments_detail_screen' },
    async () => (await screens()).celInstallmentsDetailScreen,
  ),
];
