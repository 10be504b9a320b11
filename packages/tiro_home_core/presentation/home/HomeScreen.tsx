import { memo, useState } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useIsOnTop, useSarvoCore } from 'sarvo_core';
import { type CurrentUser, isGuest, useFeatureFlag } from 'sarvo_shared_core';
import { navigateToAuthEntryPoint } from 'tiro_auth';
import { Screens } from 'tiro_domain';
import { TiroTrackingServiceToken, useTracking } from 'tiro_tracking';
import { type HomeBloc, HomeBlocToken } from '../../application/home/HomeBloc.ts';
import { HomeEvent } from '../../application/home/HomeState.ts';
import { UnreadBlocToken } from '../../application/inbox/UnreadBloc.ts';
import { allCategoryId } from '../../domain/inbox/InboxMessage.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import {
  PendingActionsSection,
  useHasPendingActions,
  useIsAwaitingPendingActions,
} from '../pendingActions/PendingActionsSection.tsx';
import { HomeView } from './HomeView.tsx';
import { InboxAction, SignInAction } from './homeActions.tsx';
import { useBlocks } from './useBlocks.ts';
import { useHomeEvents } from './useHomeEvents.ts';

interface HomeScreenProps {
  /** A quick action to open at once. */
  readonly homeAction: string | undefined;
}

/** The home tab: what the back-end wants such a customer to see. */
export function HomeScreen({ homeAction }: HomeScreenProps) {
  const bloc = useDependency(HomeBlocToken);
  const user = useBloc(bloc, (state) => state.userProfileModel);
  const isOnTop = useIsOnTop();
  const [shownTo, setShownTo] = useState(user);
  useHomeEvents({ bloc, homeAction });
  if (isOnTop && shownTo !== user) setShownTo(user);
  // Who signs in above gets a home of their own: this one is only drawn again for those who come back to it.
  if (shownTo !== user) return null;
  // Nothing that a block remembers passes from one customer to the next.
  return <Dashboard key={user?.id} bloc={bloc} user={user} />;
}

interface DashboardProps {
  readonly bloc: HomeBloc;
  readonly user: CurrentUser | undefined;
}

/** Screens that open over home, or are left, draw nothing of it. */
const Dashboard = memo(function Dashboard({ bloc, user }: DashboardProps) {
  const core = useSarvoCore();
  const widgets = useBloc(bloc, (state) => state.widgets);
  const isRefreshing = useBloc(bloc, (state) => state.isRefreshing);
  const blocks = useBlocks(widgets);
  const hasPendingActions = useHasPendingActions();
  const [isDrawn, setIsDrawn] = useState(false);
  // What comes above everything else comes with it, so that no button moves under the customer's finger.
  const isAwaiting = useIsAwaitingPendingActions(!isDrawn);
  if (!isDrawn && !isAwaiting && blocks.length > 0) setIsDrawn(true);
  const hasInbox = useFeatureFlag('f_6932_inbox');
  const { track } = useTracking(dashboardEvents);

  const signIn = () => {
    track('homeDashboardLoginRegisterClick');
    navigateToAuthEntryPoint(core);
  };
  const openInbox = () => {
    track('homeDashboardInboxClick');
    core.di.get(TiroTrackingServiceToken).trackClickEvent({
      category: 'user_action_top_bar',
      label: core.di.get(UnreadBlocToken).state[allCategoryId] ? 'inbox_new_message' : 'inbox_nonew_message',
    });
    void core.navigator.pushTyped(Screens.InboxScreen);
  };
  return (
    <HomeView
      blocks={isDrawn ? blocks : []}
      action={(look) => {
        if (user === undefined) return null;
        if (isGuest(user)) return <SignInAction {...look} onPress={signIn} />;
        return hasInbox && <InboxAction {...look} onPress={openInbox} />;
      }}
      drawPendingActions={
        hasPendingActions ? (isPinned) => <PendingActionsSection isPinned={isPinned} /> : undefined
      }
      isRefreshing={isRefreshing}
      onRefresh={() => bloc.add(HomeEvent.refresh())}
    />
  );
});
