export {
  type LoadedElements,
  type LoanElement,
  LoanElements,
  LoanElementsToken,
} from './domain/LoanElements.ts';
export { TiroLoanShared } from './TiroLoanShared.ts';
