export {
  type LoadedElements,
  type LoanElement,
  LoanElementsToken,
} from './domain/LoanElements.ts';
export { showNewLoan } from './infrastructure/showNewLoan.ts';
export { TiroLoanShared } from './TiroLoanShared.ts';
