export type { ReportErrorModel } from './domain/ErrorReport.ts';
export { type EventOf, eventTable } from './domain/eventTable.ts';
export { IDiagnosticsRepository } from './domain/IDiagnosticsRepository.ts';
export {
  type StartupMeasurementService,
  StartupMeasurementServiceToken,
} from './infrastructure/StartupMeasurementService.ts';
export { TiroTrackingService, TiroTrackingServiceToken } from './infrastructure/TiroTrackingService.ts';
export { type Tracking, trackingOf } from './infrastructure/trackingOf.ts';
export { UserAuthorizationRepositoryToken } from './infrastructure/UserAuthorizationRepository.ts';
export { LegalLogTrackingBlocToken } from './legalLog/LegalLogTrackingBloc.ts';
export { LegalLogTrackingEvent } from './legalLog/LegalLogTrackingEvent.ts';
export { vietnamAttributionKey, vietnamTracking } from './markets/vietnam.ts';
export { TiroVisibilityDetector } from './presentation/TiroVisibilityDetector';
export { useTracking } from './presentation/useTracking.ts';
export { TiroAppsflyer } from './TiroAppsflyer.ts';
export { TiroTrackingProd } from './TiroTrackingProd.ts';
