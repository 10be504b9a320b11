type LoanScreen = keyof typeof import('./loans.tsx');

/** The screens of instalment loans: name, address, and who draws them. Some have two addresses. */
const rows: readonly (readonly [type: string, routeName: string, screen: LoanScreen])[] = [
  ['CashDetailScreen', 'cash_detail', 'cashDetailScreen'],
  ['PosLoanDetailScreenNew', 'your_pos_loan', 'posLoanDetailScreen'],
  ['PosLoanDetailScreen', 'pos_loan_detail', 'posLoanDetailScreen'],
  ['LoanContractsScreen', 'your_loan_document', 'loanContractsScreen'],
  ['LoanContractsScreen', 'loan_contracts', 'loanContractsScreen'],
  ['LoanContractsDocumentsScreen', 'loan_contracts_documents', 'loanContractsDocumentsScreen'],
  ['LoanContractsDetailScreen', 'your_loan_document_detail', 'loanContractsDetailScreen'],
  ['LoanContractsDetailScreen', 'loan_contracts_detail', 'loanContractsDetailScreen'],
  ['CelOverviewScreen', 'cel_overview_screen', 'celOverviewScreen'],
  ['CelDetailsScreen', 'cel_contracts_details', 'celDetailsScreen'],
  ['CelInstallmentsScreen', 'cel_installments_screen', 'celInstallmentsScreen'],
  ['CelInstallmentsDetailScreen', 'cel_installments_detail_screen', 'celInstallmentsDetailScreen'],
];

export const loanScreens = rows.map(
  ([type, routeName, screen]) =>
    [type, routeName, async () => (await import('./loans.tsx'))[screen]] as const,
);
