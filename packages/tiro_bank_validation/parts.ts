// What other packages need to pay money out.

export { checkAccount } from './checkAccount.ts';
export type { CheckedAccount } from './domain/AccountCheck.ts';
export { BankValidationFailure, isNotKnown, type ValidatedAccount } from './domain/accountValidation.ts';
export { type BankInfoModel, SelectBankNameScreenType } from './domain/Bank.ts';
export {
  type BankValidationRepository,
  bankValidationRepository,
} from './infrastructure/bankValidationRepository.ts';
