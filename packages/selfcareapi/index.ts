// Each group of endpoints has a file of its own, with its models: `import { … } from 'selfcareapi/repayment'`.
export {
  BankValidationApi,
  GetListOfBanksApi,
  ValidateBankAccountApi,
  ValidateCardAccountApi,
} from './accountValidation.ts';
export { BankDetailsApi } from './bankDetails.ts';
export { BannerApi } from './banners.ts';
export { KubBiometricApi } from './biometrics.ts';
export { BiometricApi } from './biometricUploads.ts';
export { KubVariableApi } from './biometricVariables.ts';
export { BlogPostApi, BlogPostV2Api } from './blogPosts.ts';
export { BNPLApi } from './bnpl.ts';
export { CardContractControllerApi } from './cardContracts.ts';
export { CmsgApi } from './cardGateway.ts';
export { CommunicationChannelsApi } from './communicationChannels.ts';
export { DocumentV2Api } from './contentDocuments.ts';
export { ApplicationsApi } from './contracts.ts';
export { CreditCardApi } from './creditCard.ts';
export { DatascoreControllerApi, KubCredolabApi } from './datascore.ts';
export { IdDeeplinkDecodeApi, IdDeeplinkExpandApi } from './deeplinkQr.ts';
export { DiagnosticsApi } from './diagnostics.ts';
export { DirectDebitApi } from './directDebit.ts';
export { EnumerationsApi } from './enumerations.ts';
export { EnvironmentConfigApi } from './environmentConfig.ts';
export { EventForwarderApi } from './events.ts';
export { AppFeedbackApi, UserJourneyFeedbackApi } from './feedback.ts';
export { GoldenFooApi } from './goldenFoos.ts';
export { UserInboxApi } from './inbox.ts';
export { LegalLogsApi } from './legalLogs.ts';
export { PhUloQrApi } from './loanQr.ts';
export { VnLoanSignatureApi } from './loanSignature.ts';
export {
  QZDLoanSignatureApi,
  QZDLoanSignatureV3WorkflowApi,
  QZDLoanSignatureV4WorkflowApi,
} from './loanSignatureWorkflow.ts';
export { LoansApi } from './loans.ts';
export { LocalizationApi } from './localizations.ts';
export { PayLaterApi } from './payLater.ts';
export { PaymentsApi, PaymentTransactionControllerApi } from './payments.ts';
export { PendingActionsApi } from './pendingActions.ts';
export { VnRepaymentPtpApi } from './promiseToPay.ts';
export { PromosApi } from './promotions.ts';
export { VnKivoPaymentApi, VnQrApi } from './qrPayments.ts';
export { RepaymentApi } from './repayment.ts';
export { VnRepaymentTxnApi } from './repaymentTransactions.ts';
export { SalesApi } from './sales.ts';
export { PosAppointmentApi, SalesNetworkApi } from './salesPoints.ts';
export { UserProfileApi, UserV2Api } from './userProfiles.ts';
export { VastroApi } from './vastro.ts';
export { VoucherApi } from './vouchers.ts';
export { ActionBeltWidgetsApi, UserWidgetsApi } from './widgets.ts';
export { LoanOriginationWorkflowApi, WorkflowV2Api } from './workflow.ts';
