// From what the customer has decided to its receipt.

export { BankTransferQrScreen } from '../transfer/BankTransferQrScreen.tsx';
export { BankTransferScreen } from '../transfer/BankTransferScreen.tsx';
export { PaymentResultScreen } from './PaymentResultScreen.tsx';
export { PaymentSummaryScreen } from './PaymentSummaryScreen.tsx';
export { PaymentWaitScreen } from './PaymentWaitScreen.tsx';
export { ProviderPageScreen } from './ProviderPageScreen.tsx';
export { RepaymentTransactionFailedScreen } from './RepaymentTransactionFailedScreen.tsx';
export { RepaymentTransactionSuccessScreen } from './RepaymentTransactionSuccessScreen.tsx';
