export { IAppStateRepository } from './domain/app/IAppStateRepository.ts';
export { IAppVersion } from './domain/app/IAppVersion.ts';
export { fromBase64, fromBase64Url, toBase64, toBase64Url } from './domain/bytes/base64.ts';
export { Debouncer } from './domain/Debouncer.ts';
export {
  type DateTime,
  epochMilliseconds,
  instantAt,
  now,
  parseDateTime,
  readDateTime,
  toIsoText,
  toLocal,
} from './domain/dates/DateTime.ts';
export { formatDate, parseDate } from './domain/dates/formatDate.ts';
export {
  type FormatConfig,
  intervalTo,
  longDate,
  mediumDate,
  midnight,
  monthName,
  monthOfYear,
  monthOfYearInText,
  shortDate,
  shortTime,
} from './domain/dates/marketDates.ts';
export type { EnumerationItem, TypeEnumeration } from './domain/enumerations/Enumeration.ts';
export { IEnumerationsRepository } from './domain/enumerations/IEnumerationsRepository.ts';
export { enumValueFromString } from './domain/enumValueFromString.ts';
export { Failure } from './domain/Failure.ts';
export { FeatureFlagFailure } from './domain/FeatureFlagFailure.ts';
export type { FeatureFlagKey, FeatureFlags, ValueFlagKey } from './domain/FeatureFlags.ts';
export { Filter, FilterId, FilterItem } from './domain/filters/Filter.ts';
export { IFeatureFlagInitService } from './domain/IFeatureFlagInitService.ts';
export { type FeatureFlag, IFeatureFlagOverview } from './domain/IFeatureFlagOverview.ts';
export { IFeatureFlagRepository } from './domain/IFeatureFlagRepository.ts';
export { INewPendingActionsRepository } from './domain/INewPendingActionsRepository.ts';
export type { LoadingState } from './domain/LoadingState.ts';
export { Logger } from './domain/Logger.ts';
export { initMarketFormats } from './domain/market/initMarketFormats.ts';
export {
  type CountryPhoneData,
  PhoneNumberConfig,
  type SarvoSharedSettings,
} from './domain/market/SarvoSharedSettings.ts';
export { CurrencyFormatter } from './domain/money/CurrencyFormatter.ts';
export {
  formatNumber,
  localDecimal,
  type NumberLocale,
  numberSymbols,
} from './domain/money/numberFormat.ts';
export { formatPrice, Price } from './domain/money/Price.ts';
export { type FullNameData, toFullName } from './domain/names/fullName.ts';
export {
  type PendingActionModel,
  PendingActionsFailure,
  type PendingActionType,
  pendingActionTypes,
} from './domain/PendingAction.ts';
export { having, MappingError } from './domain/replies/having.ts';
export { mapEach } from './domain/replies/mapEach.ts';
export { compareTexts } from './domain/text/compareTexts.ts';
export {
  asSeen,
  capitalizeFirstLetter,
  removeMarkdown,
  tidy,
  withPlainDigits,
} from './domain/text/text.ts';
export { emailAddressPattern, validateEmailAddress } from './domain/text/validateEmailAddress.ts';
export {
  type Dimensions,
  type EventDetails,
  EventTrackingService,
  type TrackedUser,
} from './domain/tracking/EventTrackingService.ts';
export { GlobalTrackingProperties } from './domain/tracking/GlobalTrackingProperties.ts';
export { getFormattedAnalyticsText } from './domain/tracking/getFormattedAnalyticsText.ts';
export { IAppsflyerService } from './domain/tracking/IAppsflyerService.ts';
export { loadSarvoEvents } from './domain/tracking/loadSarvoEvents.ts';
export type { SarvoEvent } from './domain/tracking/SarvoEvent.ts';
export {
  type AnalyticsEvent,
  SarvoTrackingService,
  SarvoTrackingServiceToken,
} from './domain/tracking/SarvoTrackingService.ts';
export {
  CurrentUser,
  customerIdOf,
  isGuest,
  isInsider,
  isSameCustomer,
  type SignOnStatus,
  signOnStatuses,
} from './domain/user/CurrentUser.ts';
export { CustomerRequest } from './domain/user/CustomerRequest.ts';
export { ICurrentUserRepository } from './domain/user/ICurrentUserRepository.ts';
export { UserFailure } from './domain/user/UserFailure.ts';
export { isOnHost, WebPages } from './domain/web/WebPages.ts';
export { FeatureFlagWidget } from './presentation/FeatureFlagWidget.tsx';
export { useFeatureFlag } from './presentation/useFeatureFlag.ts';
export { usePhoneNumber } from './presentation/usePhoneNumber.ts';
