import type { ScreenBuilder } from 'sarvo_core';

type ScreenRow = readonly [type: string, routeName: string, load: () => Promise<ScreenBuilder>];

const cashDetail = async () => (await import('./loans.tsx')).cashDetailScreen;
const posLoanDetail = async () => (await import('./loans.tsx')).posLoanDetailScreen;
const contracts = async () => (await import('./loans.tsx')).loanContractsScreen;
const documents = async () => (await import('./loans.tsx')).loanContractsDocumentsScreen;
const document = async () => (await import('./loans.tsx')).loanContractsDetailScreen;

/** The screens of instalment loans. Some have two addresses. */
export const loanScreens: readonly ScreenRow[] = [
  ['CashDetailScreen', 'cash_detail', cashDetail],
  ['PosLoanDetailScreen', 'pos_loan_detail', posLoanDetail],
  ['PosLoanDetailScreenNew', 'your_pos_loan', posLoanDetail],
  ['LoanContractsScreen', 'your_loan_document', contracts],
  ['LoanContractsScreen', 'loan_contracts', contracts],
  ['LoanContractsDocumentsScreen', 'loan_contracts_documents', documents],
  ['LoanContractsDetailScreen', 'your_loan_document_detail', document],
  ['LoanContractsDetailScreen', 'loan_contracts_detail', document],
];
