import { lazyScreen, type SarvoRoute, sarvoRoute } from 'sarvo_core';

const module = 'SarvoSharedProd';

/** Screens that belong to no product. */
export const sharedRoutes: readonly SarvoRoute[] = [
  sarvoRoute({
    module,
    type: 'ProxySettingScreen',
    routeName: 'proxy_setting_screen',
    child: lazyScreen(async () => (await import('./presentation/ProxySettingScreen.tsx')).proxySettingScreen),
  }),
];
