import { useBloc } from 'sarvo_bloc';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { navigateToAuthEntryPoint } from 'tiro_auth';
import { HomeBlocToken } from '../../application/home/HomeBloc.ts';
import { HomeEvent } from '../../application/home/HomeState.ts';
import { MenuScreens } from '../../domain/screens.ts';
import { PendingActionsSection } from '../pendingActions/PendingActionsSection.tsx';
import { useTrack } from '../tracking.ts';
import { useIsOnTop } from '../useIsOnTop.ts';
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
  const core = useSarvoCore();
  const bloc = useDependency(HomeBlocToken);
  const widgets = useBloc(bloc, (state) => state.widgets);
  const user = useBloc(bloc, (state) => state.userProfileModel);
  const isRefreshing = useBloc(bloc, (state) => state.isRefreshing);
  const blocks = useBlocks(widgets);
  const isOnTop = useIsOnTop();
  const track = useTrack();
  useHomeEvents({ bloc, homeAction, isOnTop });

  const isGuest = user === undefined || user.signOnState === 'anonymous';
  const signIn = () => {
    track({
      action: 'click',
      category: 'home_dashboard',
      label: 'login_register',
      event: 'homeDashboardLoginRegisterClick',
    });
    navigateToAuthEntryPoint(core);
  };
  const openInbox = () => void core.navigator.pushTyped(MenuScreens.InboxScreen);
  return (
    <HomeView
      // Nothing that a block remembers passes from one customer to the next.
      key={user?.id}
      blocks={blocks}
      action={(look) =>
        isGuest ? <SignInAction {...look} onPress={signIn} /> : <InboxAction {...look} onPress={openInbox} />
      }
      drawPendingActions={(isPinned) => <PendingActionsSection isPinned={isPinned} />}
      isRefreshing={isRefreshing}
      isOnTop={isOnTop}
      onRefresh={() => bloc.add(HomeEvent.refresh())}
    />
  );
}
