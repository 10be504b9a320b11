export {
  type LoadedElements,
  type LoanElement,
  LoanElementsToken,
} from './domain/LoanElements.ts';
export { TiroLoanShared } from './TiroLoanShared.ts';
