export {
  PendingActionsBloc,
  PendingActionsBlocToken,
} from './application/pendingActions/PendingActionsBloc.ts';
export { PendingActionsEvent } from './application/pendingActions/PendingActionsState.ts';
export { ThemeModeCubitToken } from './application/ThemeModeCubit.ts';
export { balanceChanges } from './domain/balanceChanges.ts';
export { type DevToolsItems, DevToolsItemsToken } from './domain/DevToolsItems.ts';
export { IAppLock, type LockStatus } from './domain/IAppLock.ts';
export { IPushMessages, type PushMessage } from './domain/IPushMessages.ts';
export { IPushTokenStorage } from './domain/IPushTokenStorage.ts';
export { IPushTokens } from './domain/IPushTokens.ts';
export { newsOf } from './domain/newsOf.ts';
export { SharedScreens } from './domain/SharedScreens.ts';
export type { Begun, BegunEnd } from './infrastructure/begun/Begun.ts';
export { BegunStore, BegunStoreToken } from './infrastructure/begun/BegunStore.ts';
export { EndFinders, EndFindersToken } from './infrastructure/begun/EndFinders.ts';
export { consoleOutput } from './infrastructure/logging/consoleOutput.ts';
export { crashReporter } from './infrastructure/logging/crashReporter';
export type { ICrashReporter } from './infrastructure/logging/ICrashReporter.ts';
export { logFile } from './infrastructure/logging/logFile';
export { SarvoLogger } from './infrastructure/logging/SarvoLogger.ts';
export { ScreenNameRouterObserver } from './infrastructure/ScreenNameRouterObserver.ts';
export { SharedValue } from './infrastructure/SharedValue.ts';
export { DevToolsDetector } from './presentation/devTools/DevToolsDetector';
export { useLifecycle, watchLifecycle } from './presentation/lifecycle.ts';
export { useComeBack } from './presentation/useComeBack.ts';
export { SarvoSharedProd } from './SarvoSharedProd.ts';
