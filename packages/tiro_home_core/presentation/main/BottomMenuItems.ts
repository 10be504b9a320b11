/*
 * Fixes the order of the main screen's tabs and describes them for the navigation bar. Tabs are
 * selected by index, so the list of tabs, the items built here and the pages from createPages have
 * to keep the same order.
 */
import type { MainNavigationBarItem } from 'sarvo_ui_components';
import type { TabItem } from 'tiro_domain';
import type { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

/** The main screen's tabs, from the left. */
export const tabs = ['home', 'loans', 'promo', 'account'] as const satisfies readonly TabItem[];
export type Tab = (typeof tabs)[number];

/** The first tab where the wanted one has none. */
export const tabIndexOf = (tab: TabItem | undefined): number => Math.max(0, tabs.indexOf(tab as Tab));

export function bottomMenuItems({
  mainTabHome,
  mainTabLoans,
  mainTabPromo,
  mainTabAccount,
}: typeof L10nTiroHome): readonly MainNavigationBarItem[] {
  // One name gives both looks: 'receipt' becomes receipt_outline at rest and receipt_solid when
  // selected. The key also serves the bar as test id.
  const item = (
    tab: Tab,
    key: string,
    label: string,
    icon: 'home' | 'receipt' | 'promo' | 'account',
  ): MainNavigationBarItem => ({
    key,
    label,
    icon: `${icon}_outline`,
    activeIcon: `${icon}_solid`,
    tabId: `TabItem.${tab}`,
    trackingName: tab,
  });
  return [
    item('home', '__homeTab__', mainTabHome, 'home'),
    item('loans', '__loansTab__', mainTabLoans, 'receipt'),
    item('promo', '__promoTab__', mainTabPromo, 'promo'),
    item('account', '__profileTab__', mainTabAccount, 'account'),
  ];
}
