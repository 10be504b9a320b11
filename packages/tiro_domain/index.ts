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
  type RepaymentData,
  unknownContract,
} from './domain/contracts/Contract.ts';
export { IContractRepository } from './domain/contracts/IContractRepository.ts';
export type {
  RepaymentContract,
  RepaymentLoanContract,
  RepaymentRelContract,
} from './domain/contracts/RepaymentContract.ts';
export {
  type IncomeOfferBannerData,
  type LoanOfferModel,
  workflowVersions,
} from './domain/home/loanOffers.ts';
export { IAppFeedback } from './domain/IAppFeedback.ts';
export { IDeeplinkService } from './domain/IDeeplinkService.ts';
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
  GenderType,
  IdCardFormModel,
  IdCardResult,
  InnovatricsIdCardArguments,
} from './domain/identity/IdCardResult.ts';
export type { InnovatricsSelfieArguments, SelfieResult, SelfieScores } from './domain/identity/selfie.ts';
export { CardSectionsToken } from './domain/products/CardSections.ts';
export { ProductChanges, ProductChangesToken } from './domain/products/ProductChanges.ts';
export type { DataScoreArguments, DatascoreRequestType } from './domain/screens/consentArguments.ts';
export type {
  CardsListManagementRouteArgs,
  ContractDetailRouteArgs,
  ContractsRouteArgs,
  DirectDebitDetailsRouteArguments,
  LoanContractsRouteArgs,
  PdfFullScreenArgument,
} from './domain/screens/contractArguments.ts';
export type {
  LoansScreenArguments,
  LoanWizardArguments,
  MainScreenArguments,
  TabItem,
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
export { Screens } from './domain/screens/Screens.ts';
