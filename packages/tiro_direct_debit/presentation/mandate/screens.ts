export { AddUpdateBankDetailsScreen } from './AddUpdateBankDetailsScreen.tsx';
export { BankPageScreen } from './BankPageScreen.tsx';
export { DdmSuccessScreen } from './DdmSuccessScreen.tsx';
export { DirectDebitDetailScreen } from './DirectDebitDetailScreen.tsx';
export { UserAccountDetailScreen } from './UserAccountDetailScreen.tsx';
