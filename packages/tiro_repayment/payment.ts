// From what the customer has decided to its receipt.
export { PaymentResultScreen } from './presentation/payment/PaymentResultScreen.tsx';
export { PaymentSummaryScreen } from './presentation/payment/PaymentSummaryScreen.tsx';
export { PaymentWaitScreen } from './presentation/payment/PaymentWaitScreen.tsx';
export { ProviderPageScreen } from './presentation/payment/ProviderPageScreen.tsx';
export { RepaymentTransactionFailedScreen } from './presentation/payment/RepaymentTransactionFailedScreen.tsx';
export { RepaymentTransactionSuccessScreen } from './presentation/payment/RepaymentTransactionSuccessScreen.tsx';
export { BankTransferQrScreen } from './presentation/transfer/BankTransferQrScreen.tsx';
export { BankTransferScreen } from './presentation/transfer/BankTransferScreen.tsx';
