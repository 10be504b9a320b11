/*
 * Ties the main screen together: a bloc holds the selected tab and whether the keyboard is closed,
 * the pages are made once, and the view draws both. The bar, the back guard, the assistant and the
 * pages themselves change tabs through the same selectTab, which tells the bloc, whose new state
 * is then drawn. Through a second context the pages report whether they are scrolled to their end,
 * which takes the bar's shadow away.
 */
import { useCallback, useState } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import type { MainScreenArguments } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { MainEvent } from '../../application/main/MainBloc.ts';
import { HomeEventsToken } from '../../domain/HomeEvents.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { showAssistant } from '../assistant/showAssistant.tsx';
import { ScrolledToEndContext } from '../TabScrollView.tsx';
import { BackToHome } from './BackToHome.tsx';
import { bottomMenuItems, type Tab, tabIndexOf, tabs } from './BottomMenuItems.ts';
import { createPages } from './createPages.tsx';
import { MainView } from './MainView.tsx';
import { openMain } from './openMain.ts';
import { SelectTabContext } from './SelectTabContext.ts';
import { useFeedbackOffer } from './useFeedbackOffer.ts';
import { useKeyboard } from './useKeyboard.ts';
import { useMainGuard } from './useMainGuard.ts';

export function MainScreen({ tab, tabArguments }: MainScreenArguments) {
  const core = useSarvoCore();
  // This comes first, as openMain registers home with the container before the lines below ask it
  // for anything.
  const bloc = useOwnBloc(() => openMain(core, tabIndexOf(tab)));
  const selectedTab = useBloc(bloc, (state) => state.selectedTab);
  const isKeyboardHidden = useBloc(bloc, (state) => state.hasKeyboardClosed);
  // Only the tab and arguments of the first render count. Later props don't make the pages anew.
  const [pages] = useState(() => createPages(core, tabIndexOf(tab), tabArguments));
  const [isAtEnd, setIsAtEnd] = useState(false);
  const items = bottomMenuItems(useL10n(L10nTiroHome));
  const events = useDependency(HomeEventsToken);
  const { track } = useTracking(dashboardEvents);
  useKeyboard(bloc);
  useMainGuard();
  useFeedbackOffer(bloc);

  // Stays the same function as long as the bloc does, so that readers of the context aren't drawn
  // again with each render here.
  const selectTab = useCallback(
    (tab: Tab) => {
      bloc.add(MainEvent.selectTab(tabIndexOf(tab)));
      // What the last page reported doesn't hold for the next one, so the shadow is back until an
      // end is reported again.
      setIsAtEnd(false);
    },
    [bloc],
  );
  const tapTab = (index: number) => {
    selectTab(tabs[index] ?? 'home');
    track('homeMainNavigationItemClick', { tab: items[index]?.trackingName ?? '' });
    // Sent for a tap on the bar, even when home is already shown, but not when back or a page
    // leads there.
    if (index === tabIndexOf('home')) events.returned.next();
  };
  const openAssistant = () => {
    track('homeMainNavigationVelmoraClick');
    // The assistant has to know whether it talks to a guest, so it opens only after that answer.
    void core.di
      .get(ICurrentUserRepository)
      .isCurrentUserAnonymous()
      .then((isGuest) => showAssistant(core, { isGuest, selectTab }));
  };
  return (
    <SelectTabContext.Provider value={selectTab}>
      <ScrolledToEndContext.Provider value={setIsAtEnd}>
        <BackToHome selectedTab={selectedTab} onGoHome={() => selectTab('home')} />
        <MainView
          pages={pages}
          items={items}
          selectedTab={selectedTab}
          hasBar={isKeyboardHidden}
          hasShadow={!isAtEnd}
          onTabSelected={tapTab}
          onAssistant={openAssistant}
        />
      </ScrolledToEndContext.Provider>
    </SelectTabContext.Provider>
  );
}
