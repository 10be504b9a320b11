/*
 * Lists the routes of the shared screens, tying each screen's identifier to its route names and to
 * a function that imports its component. The imports run only when those functions are called, so
 * reading this list loads no screen code. The developer screens come from one common module, while
 * the others each have their own.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SharedScreens } from './domain/SharedScreens.ts';

/**
 * Several routes call this, yet the module is evaluated once: a repeated dynamic import gives the
 * same module again.
 */
const devTools = () => import('./presentation/devTools/screens.ts');

/**
 * Each loader resolves to the component itself, picked from the module by its export name, and not
 * to the whole module. The identifiers come from `SharedScreens`, except that of the pending
 * actions, which comes from `Screens` in `tiro_domain`. `bussinesRouteName` and `transition` are
 * optional; only the force update screen sets a transition.
 */
export const sharedRoutes: readonly SarvoRoute[] = [
  screenRoute(
    SharedScreens.AppForceUpdateScreen,
    { routeName: 'app_force_update_screen', bussinesRouteName: 'Force Update', transition: 'fade' },
    async () => (await import('./presentation/ForceUpdateScreen.tsx')).ForceUpdateScreen,
  ),
  screenRoute(
    SharedScreens.FilterScreen,
    { routeName: 'filter_deal_product' },
    async () => (await import('./presentation/filters/FilterScreen.tsx')).FilterScreen,
  ),
  screenRoute(
    Screens.PendingActionsScreen,
    { routeName: 'pending_actions_screen', bussinesRouteName: 'Pending actions' },
    async () => (await import('./presentation/pendingActions/PendingActionsScreen.tsx')).PendingActionsScreen,
  ),

  screenRoute(
    SharedScreens.DevToolsScreen,
    { routeName: 'dev_tools', bussinesRouteName: 'Development tools' },
    async () => (await devTools()).DevToolsScreen,
  ),
  screenRoute(
    SharedScreens.FeatureFlagsScreen,
    { routeName: 'feature_flags_screen' },
    async () => (await devTools()).FeatureFlagsScreen,
  ),
  screenRoute(
    SharedScreens.GpsScreen,
    { routeName: 'general/gps' },
    async () => (await devTools()).GpsScreen,
  ),
  screenRoute(
    SharedScreens.HttpInspectorScreen,
    { routeName: 'http_inspector_screen' },
    async () => (await devTools()).HttpInspectorScreen,
  ),
  screenRoute(
    SharedScreens.LogConsoleScreen,
    { routeName: 'log_console_screen' },
    async () => (await devTools()).LogConsoleScreen,
  ),
  screenRoute(
    SharedScreens.ProxySettingScreen,
    { routeName: 'proxy_setting_screen' },
    async () => (await devTools()).ProxySettingScreen,
  ),
  screenRoute(
    SharedScreens.ThemeModeScreen,
    { routeName: 'theme_mode_screen' },
    async () => (await devTools()).ThemeModeScreen,
  ),
];
