/*
 * Lists the routes of home's secondary screens and loads their code only when it is needed. Each
 * route shares the same registration step, which takes registerHome from the screens module. That
 * step may run for more than one route, since registerHome returns at once when home is
 * registered.
 */
import { type SarvoRoute, screenRoutesWith } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { HomeScreens } from './domain/screens.ts';

/**
 * A module is evaluated once however often it is imported, so the registration and the screens
 * taken from here share one instance. The inbox screen has a module of its own.
 */
const screens = () => import('./screens.ts');
/** They may open before the main screen, by a link. */
const homeRoute = screenRoutesWith({ register: async () => (await screens()).registerHome });

export const homeCoreRoutes: readonly SarvoRoute[] = [
  homeRoute(
    HomeScreens.SettingsMenuScreen,
    { routeName: 'settings_menu' },
    async () => (await screens()).SettingsMenuScreen,
  ),
  homeRoute(
    HomeScreens.AccountScreen,
    { routeName: 'account_screen' },
    async () => (await screens()).AccountScreen,
  ),
  homeRoute(
    HomeScreens.LoansScreen,
    { routeName: 'loans_screen' },
    async () => (await screens()).LoansScreen,
  ),
  homeRoute(
    Screens.InboxScreen,
    { routeName: 'messaging/inbox' },
    async () => (await import('./inbox.ts')).InboxScreen,
  ),
];
