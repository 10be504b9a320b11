export type { ReportErrorItem, ReportErrorModel } from './domain/ErrorReport.ts';
export { IDiagnosticsRepository } from './domain/IDiagnosticsRepository.ts';
export type { TiroTrackingSettings } from './domain/TiroTrackingSettings.ts';
export { getGaClientId } from './infrastructure/getGaClientId.ts';
export {
  type StartupMeasurementOrigin,
  type StartupMeasurementService,
  StartupMeasurementServiceToken,
} from './infrastructure/StartupMeasurementService.ts';
export { TiroTrackingService, TiroTrackingServiceToken } from './infrastructure/TiroTrackingService.ts';
export { vietnamAttributionKey, vietnamTracking } from './markets/vietnam.ts';
export { TiroVisibilityDetector } from './presentation/TiroVisibilityDetector';
export { useScreenView, useTrack } from './presentation/useTrack.ts';
export { TiroAppsflyer } from './TiroAppsflyer.ts';
export { TiroTrackingProd } from './TiroTrackingProd.ts';
