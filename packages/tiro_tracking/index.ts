export type { ReportErrorItem, ReportErrorModel } from './domain/ErrorReport.ts';
export { type EventOf, type EventTable, eventTable } from './domain/eventTable.ts';
export { IDiagnosticsRepository } from './domain/IDiagnosticsRepository.ts';
export type { TiroTrackingSettings } from './domain/TiroTrackingSettings.ts';
export { getGaClientId } from './infrastructure/getGaClientId.ts';
export {
  type StartupMeasurementOrigin,
  type StartupMeasurementService,
  StartupMeasurementServiceToken,
} from './infrastructure/StartupMeasurementService.ts';
export { TiroTrackingService, TiroTrackingServiceToken } from './infrastructure/TiroTrackingService.ts';
export { type Tracking, trackingOf } from './infrastructure/trackingOf.ts';
export { vietnamAttributionKey, vietnamTracking } from './markets/vietnam.ts';
export { TiroVisibilityDetector } from './presentation/TiroVisibilityDetector';
export { useTracking } from './presentation/useTracking.ts';
export { TiroAppsflyer } from './TiroAppsflyer.ts';
export { TiroTrackingProd } from './TiroTrackingProd.ts';
