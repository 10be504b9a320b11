export { ErrorBoundary } from './errors/ErrorBoundary.tsx';
export { ErrorObserver } from './errors/ErrorObserver.ts';
export { PageBoundary } from './errors/PageBoundary.tsx';
export { useArrival } from './errors/useArrival.ts';
export {
  type IModuleInitializationService,
  ModuleInitializationServiceBase,
} from './initialisation/ModuleInitializationService.ts';
export {
  InitializationException,
  type InitializationInput,
  RetryModuleInitializationService,
} from './initialisation/RetryModuleInitializationService.ts';
export { ISarvoInitializationService } from './initialisation/SarvoInitializationService.ts';
export { loadLater } from './locator/loadLater.ts';
export { ServiceLocator, type Token, token } from './locator/ServiceLocator.ts';
export { doubleTapMilliseconds } from './navigator/doubleTap.ts';
export { focusLeft } from './navigator/focusLeft.ts';
export { keepFocus } from './navigator/keepFocus.ts';
export type { NavigatorEntry } from './navigator/NavigatorEntry.ts';
export type { NavigatorObserver } from './navigator/NavigatorStack.ts';
export { NavigatorView } from './navigator/NavigatorView';
export { navigatorOf } from './navigator/navigatorOf.ts';
export { openAbove } from './navigator/openAbove.ts';
export { outOfSight } from './navigator/outOfSight';
export { SarvoNavigator, type TypedOptions } from './navigator/SarvoNavigator.ts';
export { type EntryHandle, useBackGuard, useEntry, useStepOfWay } from './navigator/useEntry.ts';
export { useFocusAgain } from './navigator/useFocusAgain.ts';
export { useIsNew } from './navigator/useIsNew';
export { useIsOnTop } from './navigator/useIsOnTop.ts';
export { useOnOpened } from './navigator/useOnOpened.ts';
export { useOnTurnedBack } from './navigator/useOnTurnedBack.ts';
export { useOwnBloc } from './navigator/useOwnBloc.ts';
export { useRenewal } from './navigator/useRenewal.ts';
export { whenOnTop } from './navigator/whenOnTop.ts';
export { ChildPackage } from './packages/ChildPackage.ts';
export { AppModule } from './packages/MainPackage.ts';
export { changesUnderWay } from './routes/changesUnderWay.ts';
export { fetchAhead } from './routes/codeLoader';
export { loadCode } from './routes/loadCode.tsx';
export { hasLostConnection, noteFailure } from './routes/lostConnection.ts';
export { PackageRoutes } from './routes/PackageRoutes.ts';
export { toSnakeCase } from './routes/routePath.ts';
export { type SarvoRoute, type ScreenArguments, sarvoRoute } from './routes/SarvoRoute.ts';
export { type Screen, screenRoute, screenRoutesWith } from './routes/screenRoute.ts';
export {
  type PackageScreen,
  type ScreenType,
  screensOf,
  screenType,
  UnknownScreenType,
} from './routes/screenType.ts';
export { useNewVersion } from './routes/useNewVersion.ts';
export { get, SarvoCore } from './SarvoCore.ts';
export {
  CoreProvider,
  createSarvoCoreApp,
  useDependency,
  useNavigator,
  useSarvoCore,
} from './SarvoCoreApp.tsx';
