export {
  type AccountStatus,
  accountNumberOf,
  ContractInfo,
  type ContractInfoFilter,
  type ContractInfoType,
  type ContractStatus,
  type ContractType,
  contractTypes,
  isAccountNumber,
  type ProductType,
  productTypes,
  type RepaymentData,
  unknownContract,
} from './domain/contracts/Contract.ts';
export type {
  ContractOverviewDetails,
  LoanContractOverviewItem,
  LoanType,
  RevolvingContractOverviewDetail,
  VastroCardBlockType,
} from './domain/contracts/ContractOverview.ts';
export { IContractRepository } from './domain/contracts/IContractRepository.ts';
export type {
  RepaymentContract,
  RepaymentLoanContract,
  RepaymentRelContract,
} from './domain/contracts/RepaymentContract.ts';
export { DeeplinkModel, type UTMLinkRequestModel } from './domain/deeplink/DeeplinkModel.ts';
export { deeplinkUrl } from './domain/deeplink/deeplinkUrl.ts';
export { IDeeplinkService } from './domain/deeplink/IDeeplinkService.ts';
export { IUrlNavigator, UrlNavigator } from './domain/deeplink/UrlNavigator.ts';
export {
  ActionBeltFailure,
  BankIFSCFailure,
  ContentFailure,
  ContractFailure,
  InstallmentFailure,
  LumarFailure,
  ResponseFailure,
  ShareFailure,
  UserWidgetsFailure,
} from './domain/failures.ts';
export type { BannerCtaType, ContentBanner } from './domain/home/ContentBanner.ts';
export type {
  FeedbackCategory,
  TabItem,
  UserActionBeltWidget,
  UserWidget,
  UserWidgetsList,
} from './domain/home/dashboard.ts';
export { type BlogpostImage, type Tag, tags } from './domain/home/images.ts';
export {
  type IncomeOfferBannerData,
  type LoanOfferModel,
  type OccupationItemData,
  type OfferChipData,
  type OfferDescriptionData,
  type OfferStepData,
  type WorkflowVersion,
  workflowVersions,
} from './domain/home/loanOffers.ts';
export type {
  Promotion,
  PromotionHeader,
  PromotionList,
  PromotionSubsection,
} from './domain/home/promotions.ts';
export { IDeviceScoring } from './domain/IDeviceScoring.ts';
export type {
  AddressModel,
  AddressSearchArguments,
  AddressType,
  FoundPlace,
  PostalAddress,
} from './domain/identity/AddressModel.ts';
export { CodeValueModel } from './domain/identity/CodeValueModel.ts';
export type {
  IdCardFormModel,
  IdCardResult,
  InnovatricsIdCardArguments,
} from './domain/identity/IdCardResult.ts';
export type {
  DocumentOcrResponse,
  DocumentTypeItem,
  DocumentTypeModel,
  DocValidityResponseModel,
  GenderType,
  ImageType,
} from './domain/identity/identityCard.ts';
export type {
  AddressSearchModel,
  CustomerAddressInfoModel,
  CustomerNameInfoModel,
  PifAddressResponseModel,
  PifFullNameResponseModel,
} from './domain/identity/personalInformation.ts';
export type {
  ImageValidityRequestModel,
  ImageValidityResponseModel,
  InnovatricsSelfieArguments,
  SaveImageResponseModel,
  SelfieApiErrorModel,
  SelfieResult,
  SelfieScores,
  VariableResponseDetailsModel,
  VariableResponseModel,
  VnGetConfigResponseModel,
  VnGetConfigResponseValueModel,
  VnGetConfigResponseValuePrimaryModel,
  VnGetConfigResponseValueSelfieModel,
} from './domain/identity/selfie.ts';
export { MoneyAmount, toMoneyAmount } from './domain/MoneyAmount.ts';
export {
  type BnplInstallmentPlanOverviewDetail,
  type BnplInstallmentPlanStatus,
  type BnplIpOverviewTransactionDetail,
  bnplInstallmentPlanStatuses,
} from './domain/products/bnpl.ts';
export type {
  BnplFerInstallmentPlan,
  BnplInstallmentPlan,
  BnplInstallmentPlans,
  BnplOverviewDetailData,
  BnplTransaction,
  BnplTransactionStatus,
} from './domain/products/bnplAccount.ts';
export { CardSectionsToken } from './domain/products/CardSections.ts';
export {
  type CreditCardInstallmentPlanOverviewDetail,
  type CreditCardInstallmentPlanStatus,
  type CreditCardInstalmentPlanDetails,
  type CreditCardIpConversionQuote,
  type CreditCardIpConversionQuoteFee,
  type CreditCardTransaction,
  type CreditCardTransferBackSimulation,
  creditCardInstallmentPlanStatuses,
} from './domain/products/creditCard.ts';
export type {
  CreditCardData,
  CreditCardOverviewDetailData,
  CreditCardStatus,
} from './domain/products/creditCardAccount.ts';
export type {
  EmiAuthorizationItem,
  EmiCardOverviewDetail,
  EmiHistoryItem,
  EmiInstalmentDetail,
  EmiItem,
} from './domain/products/emi.ts';
export type {
  InstallmentPlan,
  PlanInstallment,
  PlanInstallmentStatus,
} from './domain/products/installmentPlans.ts';
export type {
  LoanContractType,
  LoanDetail,
  LoanFee,
  LoanGiftPaymentBannerStatus,
  LoanInstallmentDetail,
  LoanInstallmentItem,
  LoanInstallmentItemTypeCode,
  LoanInstallmentStatus,
  LoanInstallmentType,
  LoanInterestPeriod,
} from './domain/products/loans.ts';
export type {
  LumarDrawdownConfirmation,
  LumarDrawdownData,
  LumarDrawdownDetail,
  LumarDrawdownStatus,
  LumarSpeedometerDataModel,
  LumarSpeedometerPointModel,
  LumarSpeedometerPointType,
  LumarTransactionFeeCalculationMethod,
  RoundingType,
} from './domain/products/lumar.ts';
export type {
  LumarCardOverviewDetailData,
  LumarMonthlyBill,
  LumarMonthlyBillInstallment,
  LumarMonthlyBillsData,
  LumarTransaction,
  MonthlyBillInstallmentType,
  MonthlyBillPaymentState,
} from './domain/products/lumarAccount.ts';
export { ProductChanges, ProductChangesToken } from './domain/products/ProductChanges.ts';
export type { PaylaterDetail, PaylaterTransaction } from './domain/products/payLater.ts';
export type {
  VastroOverviewDetailData,
  VastroTransaction,
} from './domain/products/vastro.ts';
export type { DataScoreArguments, DatascoreRequestType } from './domain/screens/consentArguments.ts';
export type {
  CardsListManagementRouteArgs,
  CelOverviewRouteArgs,
  ContractDetailRouteArgs,
  ContractsRouteArgs,
  DirectDebitDetailsRouteArguments,
  LoanContractsRouteArgs,
  LumarRouteArguments,
  LumarWithdrawalConfirmationScreenArguments,
  LumarWithdrawalSummaryScreenArguments,
  PdfFullScreenArgument,
  VastroTransactionsDetailRouteArguments,
} from './domain/screens/contractArguments.ts';
export type { CreditCardTransactionHistoryRouteArguments } from './domain/screens/creditCardArguments.ts';
export type {
  HomeRouteArguments,
  LoansScreenArguments,
  LoanWizardArguments,
  MainScreenArguments,
} from './domain/screens/homeArguments.ts';
export type {
  BlogDetailsArguments,
  BlogsArguments,
  CardDeeplinkWaitingArgs,
  DeepLinkEntryPointArgs,
  EbillsWelcomeScreenArgs,
  FixedDocumentScreenArguments,
  FixedDocumentType,
  GoldenFooEditRouteArguments,
  GoldenFooViewRouteArguments,
  LoanSignatureScreenArguments,
  MessageDetailArguments,
  OfferDeeplinkArguments,
  PendingActionsScreenArguments,
  PosSelectionArguments,
  RepaymentMainRouteArgs,
  RepaymentMethodSelectionRouteArgs,
  ResetPinPasswordRouteArguments,
} from './domain/screens/linkArguments.ts';
export { HelpEntries, openHelp } from './domain/screens/openHelp.ts';
export { openRepayment, RepaymentEntries, repaymentRouteName } from './domain/screens/openRepayment.ts';
export { Screens } from './domain/screens/screenTypes.ts';
