/*
 * Lists the loan routes, each pairing a screen and a route name with a loader for what it renders.
 * The loaders all go through one dynamic import, so building the list loads none of the screens.
 * Some screens or renderers stand under two route names, so a change to one of those renderers
 * reaches both.
 */
import type { SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';

/**
 * The import runs when a loader is first called. The module system keeps the loaded module, so
 * later calls share it.
 */
const screens = () => import('./screens.tsx');

/**
 * The route builder is passed in and only its type is imported, which keeps this module free of a
 * runtime dependency on `sarvo_core`. Each loader picks an export of `screens.tsx` by name, so
 * renaming one there must be matched here.
 */
export const loanRoutes = (route: typeof screenRoute): readonly SarvoRoute[] => [
  route(
    Screens.CashDetailScreen,
    { routeName: 'cash_detail', bussinesRouteName: 'cel_dashboard' },
    async () => (await screens()).cashDetailScreen,
  ),
  route(
    SelfServiceScreens.PosLoanDetailScreenNew,
    { routeName: 'your_pos_loan', bussinesRouteName: 'cel_dashboard' },
    async () => (await screens()).posLoanDetailScreen,
  ),
  route(
    SelfServiceScreens.PosLoanDetailScreen,
    { routeName: 'pos_loan_detail', bussinesRouteName: 'cel_dashboard' },
    async () => (await screens()).posLoanDetailScreen,
  ),
  route(
    Screens.LoanContractsScreen,
    { routeName: 'your_loan_document' },
    async () => (await screens()).loanContractsScreen,
  ),
  route(
    Screens.LoanContractsScreen,
    { routeName: 'loan_contracts' },
    async () => (await screens()).loanContractsScreen,
  ),
  route(
    SelfServiceScreens.LoanContractsDocumentsScreen,
    { routeName: 'loan_contracts_documents' },
    async () => (await screens()).loanContractsDocumentsScreen,
  ),
  route(
    SelfServiceScreens.LoanContractsDetailScreen,
    { routeName: 'your_loan_document_detail' },
    async () => (await screens()).loanContractsDetailScreen,
  ),
  route(
    SelfServiceScreens.LoanContractsDetailScreen,
    { routeName: 'loan_contracts_detail' },
    async () => (await screens()).loanContractsDetailScreen,
  ),
  route(
    SelfServiceScreens.CelOverviewScreen,
    { routeName: 'cel_overview_screen' },
    async () => (await screens()).celOverviewScreen,
  ),
  route(
    SelfServiceScreens.CelDetailsScreen,
    { routeName: 'cel_contracts_details' },
    async () => (await screens()).celDetailsScreen,
  ),
  route(
    SelfServiceScreens.CelInstallmentsScreen,
    { routeName: 'cel_installments_screen' },
    async () => (await screens()).celInstallmentsScreen,
  ),
  route(
    SelfServiceScreens.CelInstallmentsDetailScreen,
    { routeName: 'cel_installments_detail_screen' },
    async () => (await screens()).celInstallmentsDetailScreen,
  ),
];
