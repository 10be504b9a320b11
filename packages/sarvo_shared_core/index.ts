export {
  type DateTime,
  epochMilliseconds,
  now,
  parseDateTime,
  toIsoText,
  toLocal,
} from './domain/dates/DateTime.ts';
export { FeatureFlagFailure } from './domain/FeatureFlagFailure.ts';
export { IFeatureFlagRepository } from './domain/IFeatureFlagRepository.ts';
export { Logger } from './domain/Logger.ts';
export { type CurrencyConfig, CurrencyFormatter, KnownCurrencies } from './domain/money/CurrencyFormatter.ts';
export { type NumberLocale, type NumberSymbols, numberSymbols } from './domain/money/numberFormat.ts';
export { formatPrice, Price, type PricePaymentType, type PriceType } from './domain/money/Price.ts';
export { type AnalyticsEvent, SarvoTrackingService } from './domain/TrackingService.ts';
