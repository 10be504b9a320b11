import { lazyScreen, type SarvoRoute, sarvoRoute } from 'sarvo_core';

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
    type: 'ProxySettingScreen',
    routeName: 'proxy_setting_screen',
    child: lazyScreen(async () => (await import('./presentation/ProxySettingScreen.tsx')).proxySettingScreen),
  }),
];
