/*
 * Builds the contents of the four tabs, in the order of the tabs' list, since the view finds a
 * page by its index. Home and promotions keep their state while other tabs are shown, loans and
 * account don't.
 */
import type { SarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import {
  type BlogsArguments,
  type LoansScreenArguments,
  type MainScreenArguments,
  Screens,
} from 'tiro_domain';
import { TiroHomeSettings } from '../../domain/TiroHomeSettings.ts';
import { AccountScreen } from '../account/AccountScreen.tsx';
import { HomeScreen } from '../home/HomeScreen.tsx';
import { LoansScreen } from '../loans/LoansScreen.tsx';
import { type Tab, tabIndexOf } from './BottomMenuItems.ts';
import type { MainPage } from './MainView.tsx';

/** Made once for each main screen, with the arguments and flags of that moment. */
export function createPages(
  core: SarvoCore,
  initialTab: number,
  tabArguments: MainScreenArguments['tabArguments'],
): readonly MainPage[] {
  // Only the tab that the screen opens on gets the arguments. With an initialTab of 1, asking for
  // 'loans' gives them and asking for 'home' gives undefined. The cast checks nothing, so the type
  // named by the caller has to fit the tab.
  const argumentsOf = <A,>(tab: Tab) =>
    (initialTab === tabIndexOf(tab) ? tabArguments : undefined) as Partial<A> | undefined;
  const { messageId: homeAction } = argumentsOf<{ messageId: string }>('home') ?? {};
  return [
    { content: <HomeScreen homeAction={homeAction} />, isKept: true },
    { content: <LoansScreen {...argumentsOf<LoansScreenArguments>('loans')} />, isKept: false },
    { content: drawPromotions(core, argumentsOf<BlogsArguments>('promo')), isKept: true },
    { content: <AccountScreen />, isKept: false },
  ];
}

function drawPromotions({ di, navigator }: SarvoCore, blogsArguments: Partial<BlogsArguments> | undefined) {
  if (di.get(IFeatureFlagRepository).isEnabledCached('us_76983_enable_promos_screen')) {
    return navigator.drawTyped(Screens.PromotionsScreen);
  }
  // The caller's arguments are spread last, so a category given there wins over the one from the
  // settings.
  const initialCategoryId = di.get(TiroHomeSettings).promotionsBlogCategoryId;
  return navigator.drawTyped(Screens.BlogsScreen, {
    arguments: { hideBackButton: true, initialCategoryId, ...blogsArguments },
  });
}
