export { BankAnalysisScreen } from './presentation/BankAnalysisScreen.tsx';
export { BankValidationManualEntryScreen } from './presentation/BankValidationManualEntryScreen.tsx';
export { BankValidationScreen } from './presentation/BankValidationScreen.tsx';
export { BankValidationWebViewScreen } from './presentation/BankValidationWebViewScreen.tsx';
export { ErrorScreen } from './presentation/ErrorScreen.tsx';
export { SelectBankScreen } from './presentation/SelectBankScreen.tsx';
