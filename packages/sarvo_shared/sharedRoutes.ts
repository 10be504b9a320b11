/*
 * Builds a list of routes in which each screen is described by plain strings: a module, a type and
 * a route name, with a `bussinesRouteName` for some. The `child` of each entry wraps a dynamic
 * import in `lazyScreen`, so importing this list does not itself import the screens. `routes.ts`
 * exports a list under the same name, so the import path alone tells the two apart.
 */
import { lazyScreen, type SarvoRoute, sarvoRoute } from 'sarvo_core';

/**
 * Given to each entry below, so changing it changes the module of them all. `GpsScreen` and
 * `PendingActionsScreen` also name a `packageName`, `TiroConfig`; the other entries leave that
 * option out. An entry moved or copied within the list has to keep its own choice, as the shared
 * constant does not cover it.
 */
const module = 'SarvoSharedProd';

/** Screens that belong to no product. */
export const sharedRoutes: readonly SarvoRoute[] = [
  sarvoRoute({
    module,
    type: 'AppForceUpdateScreen',
    routeName: 'app_force_update_screen',
    bussinesRouteName: 'Force Update',
    transition: 'fade',
    child: lazyScreen(
      async () => (await import('./presentation/appForceUpdateScreen.tsx')).appForceUpdateScreen,
    ),
  }),
  sarvoRoute({
    module,
    type: 'FilterScreen',
    routeName: 'filter_deal_product',
    child: lazyScreen(async () => (await import('./presentation/filters/FilterScreen.tsx')).filterScreen),
  }),
  sarvoRoute({
    module,
    type: 'ProxySettingScreen',
    routeName: 'proxy_setting_screen',
    child: lazyScreen(async () => (await import('./presentation/ProxySettingScreen.tsx')).proxySettingScreen),
  }),
  sarvoRoute({
    module,
    type: 'DevToolsScreen',
    routeName: 'dev_tools',
    bussinesRouteName: 'Development tools',
    child: lazyScreen(
      async () => (await import('./presentation/devTools/DevToolsScreen.tsx')).devToolsScreen,
    ),
  }),
  sarvoRoute({
    module,
    type: 'FeatureFlagsScreen',
    routeName: 'feature_flags_screen',
    child: lazyScreen(
      async () => (await import('./presentation/devTools/FeatureFlagsScreen.tsx')).featureFlagsScreen,
    ),
  }),
  sarvoRoute({
    module,
    type: 'HttpInspectorScreen',
    routeName: 'http_inspector_screen',
    child: lazyScreen(
      async () => (await import('./presentation/devTools/HttpInspectorScreen.tsx')).httpInspectorScreen,
    ),
  }),
  sarvoRoute({
    module,
    type: 'LogConsoleScreen',
    routeName: 'log_console_screen',
    child: lazyScreen(
      async () => (await import('./presentation/devTools/LogConsoleScreen.tsx')).logConsoleScreen,
    ),
  }),
  sarvoRoute({
    module,
    type: 'ThemeModeScreen',
    routeName: 'theme_mode_screen',
    child: lazyScreen(
      async () => (await import('./presentation/devTools/ThemeModeScreen.tsx')).themeModeScreen,
    ),
  }),
  sarvoRoute({
    module,
    packageName: 'TiroConfig',
    type: 'GpsScreen',
    routeName: 'general/gps',
    child: lazyScreen(async () => (await import('./presentation/devTools/GpsScreen.tsx')).gpsScreen),
  }),
  sarvoRoute({
    module,
    packageName: 'TiroConfig',
    type: 'PendingActionsScreen',
    routeName: 'pending_actions_screen',
    bussinesRouteName: 'Pending actions',
    child: lazyScreen(
      async () =>
        (await import('./presentation/pendingActions/PendingActionsScreen.tsx')).pendingActionsScreen,
    ),
  }),
];
