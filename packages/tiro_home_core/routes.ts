import { SarvoCore, type SarvoRoute, screenRoute } from 'sarvo_core';
import { HomeScreens } from './domain/screens.ts';

/** They may open before the main screen, by a link. */
async function screens() {
  const loaded = await import('./screens.ts');
  loaded.registerHome(SarvoCore.I.di);
  return loaded;
}

export const homeCoreRoutes: readonly SarvoRoute[] = [
  screenRoute(
    HomeScreens.SettingsMenuScreen,
    { routeName: 'settings_menu' },
    async () => (await screens()).SettingsMenuScreen,
  ),
  screenRoute(
    HomeScreens.AccountScreen,
    { routeName: 'account_screen' },
    async () => (await screens()).AccountScreen,
  ),
  screenRoute(
    HomeScreens.LoansScreen,
    { routeName: 'loans_screen' },
    async () => (await screens()).LoansScreen,
  ),
];
