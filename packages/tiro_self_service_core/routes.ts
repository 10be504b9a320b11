import { SarvoCore, type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from './screens.ts';

/** What all screens about products share is there before the first of them is drawn. */
async function withProducts<T>(screens: Promise<T>): Promise<T> {
  const { registerProducts } = await import('./registerProducts.ts');
  registerProducts(SarvoCore.I.di);
  return screens;
}
const products = () => withProducts(import('./overview/screens.tsx'));
const loans = () => withProducts(import('./products/loans/screens.tsx'));
const statements = () => withProducts(import('./statements/screens.tsx'));

/** `module` is the package object of the market. */
export const selfServiceRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    SelfServiceScreens.SelfServiceMenuScreen,
    { module, routeName: 'SelfServiceMenuScreen' },
    async () => (await import('./menu/SelfServiceMenuScreen.tsx')).SelfServiceMenuScreen,
  ),
  screenRoute(
    Screens.ContractHistoryScreen,
    { module, routeName: 'loans/contract_history_screen' },
    async () => (await products()).ContractHistoryScreen,
  ),
  screenRoute(
    SelfServiceScreens.ContractIntroScreen,
    { module, routeName: 'contract_intro_screen' },
    async () => (await products()).ContractIntroScreen,
  ),
  screenRoute(
    Screens.PdfFullScreen,
    { module, routeName: 'PdfFullScreen' },
    async () => (await import('./documents/PdfFullScreen.tsx')).PdfFullScreen,
  ),

  screenRoute(
    Screens.CashDetailScreen,
    { module, routeName: 'cash_detail' },
    async () => (await loans()).cashDetailScreen,
  ),
  screenRoute(
    Screens.PosLoanDetailScreenNew,
    { module, routeName: 'your_pos_loan' },
    async () => (await loans()).posLoanDetailScreen,
  ),
  screenRoute(
    SelfServiceScreens.PosLoanDetailScreen,
    { module, routeName: 'pos_loan_detail' },
    async () => (await loans()).posLoanDetailScreen,
  ),
  screenRoute(
    Screens.LoanContractsScreen,
    { module, routeName: 'your_loan_document' },
    async () => (await loans()).loanContractsScreen,
  ),
  screenRoute(
    Screens.LoanContractsScreen,
    { module, routeName: 'loan_contracts' },
    async () => (await loans()).loanContractsScreen,
  ),
  screenRoute(
    Screens.LoanContractsDocumentsScreen,
    { module, routeName: 'loan_contracts_documents' },
    async () => (await loans()).loanContractsDocumentsScreen,
  ),
  screenRoute(
    SelfServiceScreens.LoanContractsDetailScreen,
    { module, routeName: 'your_loan_document_detail' },
    async () => (await loans()).loanContractsDetailScreen,
  ),
  screenRoute(
    SelfServiceScreens.LoanContractsDetailScreen,
    { module, routeName: 'loan_contracts_detail' },
    async () => (await loans()).loanContractsDetailScreen,
  ),
  screenRoute(
    Screens.CelOverviewScreen,
    { module, routeName: 'cel_overview_screen' },
    async () => (await loans()).celOverviewScreen,
  ),
  screenRoute(
    Screens.CelDetailsScreen,
    { module, routeName: 'cel_contracts_details' },
    async () => (await loans()).celDetailsScreen,
  ),
  screenRoute(
    Screens.CelInstallmentsScreen,
    { module, routeName: 'cel_installments_screen' },
    async () => (await loans()).celInstallmentsScreen,
  ),
  screenRoute(
    SelfServiceScreens.CelInstallmentsDetailScreen,
    { module, routeName: 'cel_installments_detail_screen' },
    async () => (await loans()).celInstallmentsDetailScreen,
  ),

  screenRoute(
    Screens.CreditCardStatementsScreen,
    { module, routeName: 'CreditCardStatementsScreen' },
    async () => (await statements()).statementScreens('creditCard').list,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardStatementsDetailScreen,
    { module, routeName: 'CreditCardStatementsDetailScreen' },
    async () => (await statements()).statementScreens('creditCard').document,
  ),
  screenRoute(
    Screens.BnplStatementsScreen,
    { module, routeName: 'BnplStatementsScreen' },
    async () => (await statements()).statementScreens('bnpl').list,
  ),
  screenRoute(
    SelfServiceScreens.BnplStatementsDetailScreen,
    { module, routeName: 'BnplStatementsDetailScreen' },
    async () => (await statements()).statementScreens('bnpl').document,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardBillAndStatementsScreen,
    { module, routeName: 'credit_card_bill_and_statements' },
    async () => (await statements()).billScreens('creditCard').list,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardBillAndStatementsDetailScreen,
    { module, routeName: 'credit_card_bill_and_statements_detail' },
    async () => (await statements()).billScreens('creditCard').detail,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardBillAndStatementsDetailDocumentScreen,
    { module, routeName: 'credit_card_bill_and_statements_detail_document' },
    async () => (await statements()).billScreens('creditCard').document,
  ),
  screenRoute(
    Screens.VastroBillAndStatementsScreen,
    { module, routeName: 'vastro_bill_and_statements' },
    async () => (await statements()).billScreens('vastro').list,
  ),
  screenRoute(
    SelfServiceScreens.VastroBillAndStatementsDetailScreen,
    { module, routeName: 'vastro_bill_and_statements_detail' },
    async () => (await statements()).billScreens('vastro').detail,
  ),
  screenRoute(
    SelfServiceScreens.VastroBillAndStatementsDetailDocumentScreen,
    { module, routeName: 'vastro_bill_and_statements_detail_document' },
    async () => (await statements()).billScreens('vastro').document,
  ),
];
