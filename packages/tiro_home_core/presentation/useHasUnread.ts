import { useBloc } from 'sarvo_bloc';
import { useDependency, useNavigator } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { UnreadBlocToken } from '../application/inbox/UnreadBloc.ts';
import { allCategoryId } from '../domain/inbox/InboxMessage.ts';

/** Whether the inbox holds something new. What nobody can read is no news. */
export function useHasUnread(): boolean {
  const hasInbox = useNavigator().hasScreen(Screens.InboxScreen);
  return useBloc(useDependency(UnreadBlocToken), (counts) => (counts[allCategoryId] ?? 0) > 0) && hasInbox;
}
