import { useBloc } from 'sarvo_bloc';
import { useDependency, useNavigator } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { UnreadBlocToken } from '../application/inbox/UnreadBloc.ts';

/** Whether the inbox holds something new. What nobody can read is no news. */
export function useHasUnread(): boolean {
  const hasInbox = useNavigator().hasScreen(Screens.InboxScreen);
  return useBloc(useDependency(UnreadBlocToken), (state) => state.hasUnread) && hasInbox;
}
