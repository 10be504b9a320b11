import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { register } from '../register.ts';

const screens = () => import('./screens.tsx');

export const loanRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.CashDetailScreen,
    { module, register, routeName: 'cash_detail', bussinesRouteName: 'cel_dashboard' },
    async () => (await screens()).cashDetailScreen,
  ),
  screenRoute(
    Screens.PosLoanDetailScreenNew,
    { module, register, routeName: 'your_pos_loan', bussinesRouteName: 'cel_dashboard' },
    async () => (await screens()).posLoanDetailScreen,
  ),
  screenRoute(
    SelfServiceScreens.PosLoanDetailScreen,
    { module, register, routeName: 'pos_loan_detail', bussinesRouteName: 'cel_dashboard' },
    async () => (await screens()).posLoanDetailScreen,
  ),
  screenRoute(
    Screens.LoanContractsScreen,
    { module, register, routeName: 'your_loan_document' },
    async () => (await screens()).loanContractsScreen,
  ),
  screenRoute(
    Screens.LoanContractsScreen,
    { module, register, routeName: 'loan_contracts' },
    async () => (await screens()).loanContractsScreen,
  ),
  screenRoute(
    Screens.LoanContractsDocumentsScreen,
    { module, register, routeName: 'loan_contracts_documents' },
    async () => (await screens()).loanContractsDocumentsScreen,
  ),
  screenRoute(
    SelfServiceScreens.LoanContractsDetailScreen,
    { module, register, routeName: 'your_loan_document_detail' },
    async () => (await screens()).loanContractsDetailScreen,
  ),
  screenRoute(
    SelfServiceScreens.LoanContractsDetailScreen,
    { module, register, routeName: 'loan_contracts_detail' },
    async () => (await screens()).loanContractsDetailScreen,
  ),
  screenRoute(
    Screens.CelOverviewScreen,
    { module, register, routeName: 'cel_overview_screen' },
    async () => (await screens()).celOverviewScreen,
  ),
  screenRoute(
    Screens.CelDetailsScreen,
    { module, register, routeName: 'cel_contracts_details' },
    async () => (await screens()).celDetailsScreen,
  ),
  screenRoute(
    Screens.CelInstallmentsScreen,
    { module, register, routeName: 'cel_installments_screen' },
    async () => (await screens()).celInstallmentsScreen,
  ),
  screenRoute(
    SelfServiceScreens.CelInstallmentsDetailScreen,
    { module, register, routeName: 'cel_installments_detail_screen' },
    async () => (await screens()).celInstallmentsDetailScreen,
  ),
];
