// What other packages need to pay money out.
export { type BankInfoModel, type BankType, SelectBankNameScreenType } from './domain/Bank.ts';
export {
  BankValidationFailure,
  type DisbursementErrorType,
  type IBankValidationRepository,
  type ValidatedAccount,
} from './domain/IBankValidationRepository.ts';
export { bankValidation } from './infrastructure/BankValidationRepository.ts';
