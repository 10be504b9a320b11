// Each group of endpoints has a file of its own, with its models: `import { … } from 'selfcareapi/repayment'`.
export {
  BankValidationApi,
  GetListOfBanksApi,
  ValidateBankAccountApi,
  ValidateCardAccountApi,
} from './accountValidation.ts';
export { BankDetailsApi } from './bankDetails.ts';
export { BNPLApi } from './bnpl.ts';
export { ApplicationsApi } from './contracts.ts';
export { CreditCardApi } from './creditCard.ts';
export { DirectDebitApi } from './directDebit.ts';
export { PhUloQrApi } from './loanQr.ts';
export { LoansApi } from './loans.ts';
export { PayLaterApi } from './payLater.ts';
export { PaymentsApi, PaymentTransactionControllerApi } from './payments.ts';
export { VnRepaymentPtpApi } from './promiseToPay.ts';
export { VnKivoPaymentApi, VnQrApi } from './qrPayments.ts';
export { RepaymentApi } from './repayment.ts';
export { VnRepaymentTxnApi } from './repaymentTransactions.ts';
export { SalesApi } from './sales.ts';
export { VastroApi } from './vastro.ts';
