export { FeatureFlagFailure } from './domain/FeatureFlagFailure.ts';
export { IFeatureFlagRepository } from './domain/IFeatureFlagRepository.ts';
export { Logger } from './domain/Logger.ts';
export { type AnalyticsEvent, SarvoTrackingService } from './domain/TrackingService.ts';
