export {
  type LoadedElements,
  type LoanElement,
  LoanElementsToken,
} from './domain/LoanElements.ts';
export { signatureNews } from './domain/signatureNews.ts';
export { showNewLoan } from './infrastructure/showNewLoan.ts';
export { TiroLoanShared } from './TiroLoanShared.ts';
