export { ContractOverviewDetailsMapper } from './contracts/contractOverview.ts';
export { ContentBannerMapper } from './home/banners.ts';
export {
  ApiFeedbackCategoryMapper,
  ApiUserActionBeltWidgetsListDtoMapper,
  ApiUserWidgetsListDtoMapper,
} from './home/dashboard.ts';
export { PendingActionListResponseMapper } from './home/pendingActions.ts';
export { ApiPromosDetailExtension, ApiPromosListExtension } from './home/promotions.ts';
export {
  DocOcrMapper,
  DocumentTypeResponseMapper,
  DocValidityResponseMapper,
  PifFullnameResponseMapper,
} from './identity/documents.ts';
export { AddressSearchResponseMapperV2, PifAddressResponseMapper } from './identity/places.ts';
export {
  ImageValidityRequestMapper,
  ImageValidityResponseMapper,
  SelfieApiErrorMapper,
  VariableResponseMapper,
  VnGetConfigResponseMapper,
} from './identity/selfie.ts';
export { MappingError } from './mapping/MappingError.ts';
export { mapEach } from './mapping/mapEach.ts';
export {
  BnplFerInstallmentPlanMapper,
  BnplInstallmentPlanOverviewDetailMapper,
  BnplInstallmentPlansMapper,
  BnplOverviewDetailDataMapper,
  BnplTransactionMapper,
} from './products/bnpl.ts';
export {
  CreditCardInstallmentPlanOverviewDetailMapper,
  CreditCardIpConversionQuoteMapper,
  CreditCardOverviewDetailDataMapper,
  CreditCardTransactionMapper,
  CreditCardTransferBackSimulationMapper,
} from './products/creditCard.ts';
export {
  EmiAuthorizationItemMapper,
  EmiCardOverviewDetailMapper,
  EmiHistoryItemMapper,
  EmiInstalmentDetailMapper,
} from './products/emi.ts';
export { ApiLoanDetailMapper } from './products/loans.ts';
export {
  LumarAuthorizationMapper,
  LumarCardOverviewDetailDataMapper,
  LumarDrawdownConfirmationMapper,
  LumarDrawdownDetailMapper,
  LumarMonthlyBillsDataMapper,
  LumarSpeedometerDataModelMapper,
  LumarTransactionMapper,
} from './products/lumar.ts';
export { PayLaterOverviewDetailDataMapper, PaylaterTransactionMapper } from './products/payLater.ts';
export { VastroOverviewDetailDataMapper, VastroTransactionMapper } from './products/vastro.ts';
