import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { HomeScreens } from './domain/screens.ts';

const screens = () => import('./screens.ts');
/** They may open before the main screen, by a link. */
const register = async () => (await screens()).registerHome;

export const homeCoreRoutes: readonly SarvoRoute[] = [
  screenRoute(
    HomeScreens.SettingsMenuScreen,
    { register, routeName: 'settings_menu' },
    async () => (await screens()).SettingsMenuScreen,
  ),
  screenRoute(
    HomeScreens.AccountScreen,
    { register, routeName: 'account_screen' },
    async () => (await screens()).AccountScreen,
  ),
  screenRoute(
    HomeScreens.LoansScreen,
    { register, routeName: 'loans_screen' },
    async () => (await screens()).LoansScreen,
  ),
  screenRoute(
    Screens.InboxScreen,
    { register, routeName: 'messaging/inbox' },
    async () => (await import('./inbox.ts')).InboxScreen,
  ),
];
