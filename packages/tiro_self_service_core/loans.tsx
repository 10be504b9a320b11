// What loads with the first screen about an instalment loan.
import { SarvoCore, type ScreenBuilder } from 'sarvo_core';
import type { ContractDetailRouteArgs, LoanContractsRouteArgs } from 'tiro_domain';
import type { LoanProduct } from './domain/FinancialCardState.ts';
import type { ContractsDetailRouteArgs } from './domain/screens.ts';
import { LoanContractsScreen } from './presentation/loans/contracts/LoanContractsScreen.tsx';
import { LoanDocumentScreen } from './presentation/loans/contracts/LoanDocumentScreen.tsx';
import { LoanDetailScreen } from './presentation/loans/detail/LoanDetailScreen.tsx';
import { registerProducts } from './registerProducts.ts';

/** The screens' services are there before they are drawn. */
const screen =
  <A,>(draw: (screenArguments: A) => ReturnType<ScreenBuilder>): ScreenBuilder =>
  (screenArguments) => {
    registerProducts(SarvoCore.I.di);
    return draw(screenArguments as A);
  };

const loanDetail = (product: LoanProduct) =>
  screen(({ contractNumber }: ContractDetailRouteArgs) => (
    <LoanDetailScreen contractNumber={contractNumber} product={product} />
  ));

export const cashDetailScreen = loanDetail('cash');
export const posLoanDetailScreen = loanDetail('mobile');

export const loanContractsScreen = screen((contract: LoanContractsRouteArgs) => (
  <LoanContractsScreen contract={contract} hasDetails />
));
export const loanContractsDocumentsScreen = screen((contract: LoanContractsRouteArgs) => (
  <LoanContractsScreen contract={contract} hasDetails={false} />
));
export const loanContractsDetailScreen = screen((shown: ContractsDetailRouteArgs) => (
  <LoanDocumentScreen {...shown} />
));
