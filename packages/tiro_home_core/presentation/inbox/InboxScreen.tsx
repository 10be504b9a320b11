/*
 * Lists the inbox messages page by page under category tabs, with headings by age. The selected
 * tab decides which category the screen's own `InboxBloc` opens, and `PagedView` draws that bloc's
 * messages through `drawMessage`. Categories load separately and add tabs, pictures and the ids
 * whose unread counts are followed. Deleting goes through the bloc, while undoing and marking as
 * unread go straight to the repository.
 */
import { useCallback, useEffect, useState } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useEntry, useIsOnTop, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useLifecycle } from 'sarvo_shared';
import { IEnumerationsRepository } from 'sarvo_shared_core';
import { ListTextDivider, SarvoSnackBar, showSarvoToast } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import {
  CategoryTabs,
  categoryTabsHeight,
  Mascot,
  PagedView,
  Placeholder,
  SarvoAppBar,
  SarvoScaffold,
  useLoaded,
  useReload,
} from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { InboxBloc } from '../../application/inbox/InboxBloc.ts';
import { UnreadBlocToken } from '../../application/inbox/UnreadBloc.ts';
import { InboxChangesToken } from '../../domain/inbox/InboxChanges.ts';
import { allCategoryId, type InboxMessage } from '../../domain/inbox/InboxMessage.ts';
import { countMessages } from '../../infrastructure/inbox/countMessages.ts';
import { inboxEvents } from '../../infrastructure/inbox/inboxEvents.ts';
import { inboxRepository } from '../../infrastructure/inbox/inboxRepository.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { InboxItem } from './InboxItem.tsx';
import { passedTimeHeading } from './passedTime.ts';

/** What the lender has written to the customer, by category. */
export function InboxScreen() {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroHome);
  const { updatedFailed } = useL10n(L10nSarvoUi);
  const { track } = useTracking(inboxEvents);
  // Kept in state so that one repository serves the screen for its whole life. A new one at each
  // render would also give `drawMessage` a new identity each time.
  const [repository] = useState(() => inboxRepository(di));
  const [count] = useState(() => countMessages(di));
  const inbox = useOwnBloc(() => new InboxBloc({ repository, changes: di.get(InboxChangesToken) }));
  const [selected, setSelected] = useState(allCategoryId);
  // Choosing a tab merely sets `selected`; the category itself is opened from here.
  useReload(() => void inbox.openCategory(selected), selected);
  // Phones get messages while the app is away.
  useLifecycle({ onResumed: () => void inbox.takeIn() });
  // Without them there are still all messages.
  const loaded = useLoaded(() => di.get(IEnumerationsRepository).getInboxMessageCategories());
  // Undefined until the categories have arrived, so each use below has to cope without them.
  const categories = loaded.value?.items;

  const unread = useDependency(UnreadBlocToken);
  const counts = useBloc(unread);
  const isOnTop = useIsOnTop();
  // Counts are followed while this screen is on top and the categories are known. The cleanup
  // passes an empty list when another screen covers this one, the categories change or the screen
  // closes, so nothing stays followed behind its back.
  useEffect(() => {
    if (!isOnTop || !categories) return undefined;
    unread.follow(categories.map(({ id }) => id));
    return () => unread.follow([]);
  }, [unread, categories, isOnTop]);

  // `categories` is among the dependencies because the messages may be drawn first: their category
  // pictures appear once this function is made anew.
  const drawMessage = useCallback(
    (message: InboxMessage, index: number, previous: InboxMessage | undefined) => {
      const { id, title, dataReceived } = message;
      const heading = passedTimeHeading(dataReceived, l10n);
      // Compares the heading texts, not the dates. Messages of 10 and 12 days ago both give "2
      // weeks ago", so the second gets no heading, while one of 15 days ago starts "3 weeks ago".
      // This relies on neighbours in the list being close in age.
      const isFirst = previous === undefined || passedTimeHeading(previous.dataReceived, l10n) !== heading;
      // Gives each event of this row the same position and ids, so that the handlers name just the
      // event.
      const tell = (event: Parameters<typeof track>[0]) =>
        track(
          event,
          { position: String(index), message: id },
          { cd_external_message_id: message.externalMessageId },
        );
      // Calls itself when the undo fails, now with the failure as its text, so the customer can
      // try again as often as needed.
      const offerUndo = (text: string) =>
        SarvoSnackBar.show(text, {
          actionLabel: l10n.undo,
          actionKey: '__undoButton__',
          async action() {
            tell('inboxScreenUndeleteClick');
            const reply = await repository.mark({ id, mark: 'unarchived' });
            // There is no other way back for a deleted message.
            if (reply.isErr()) offerUndo(updatedFailed);
          },
        });
      // One swipe counts as both a slide and a deletion, and both are counted before the outcome
      // is known, so failed deletions are included.
      const remove = async () => {
        tell('inboxScreenDeleteSwipe');
        count('slide', title);
        count('delete', title);
        // The undo is offered after a successful deletion; a failed one leaves nothing to undo and
        // shows a toast.
        if (await inbox.delete(message)) offerUndo(l10n.messageDeleted);
        else showSarvoToast({ isSuccess: false });
      };
      // Success shows no message; the customer hears of a failure only.
      const markUnread = async () => {
        tell('inboxScreenUnreadSwipe');
        const reply = await repository.mark({ id, mark: 'unread' });
        if (reply.isErr()) showSarvoToast({ isSuccess: false });
      };
      return (
        <>
          <ListTextDivider value={isFirst ? heading : undefined} textAlign="left" />
          <InboxItem
            message={message}
            categoryImage={categories?.find((it) => it.id === message.categoryId)?.imageUrl}
            onOpen={() => {
              tell('inboxScreenMessageClick');
              count('click', title);
              void navigator.pushTyped(Screens.MessageDetailScreen, { arguments: { opened: message } });
            }}
            onDelete={() => void remove()}
            onUnread={() => void markUnread()}
          />
        </>
      );
    },
    [l10n, updatedFailed, track, count, repository, inbox, categories, navigator],
  );
  // The tab for all messages stands first and does not depend on the categories, so the inbox is
  // usable while they load or when they fail.
  const tabs = [{ id: allCategoryId, key: 'all', title: l10n.messageCategoryAll }, ...(categories ?? [])];
  return (
    <SarvoScaffold
      testID="__inboxScreen__"
      appBar={
        <SarvoAppBar
          title={l10n.tiroMessagingInbox}
          onGoBack={() => {
            track('inboxScreenGoBackClick');
            close();
          }}
          bottomHeight={categoryTabsHeight + 1}
          bottom={
            <CategoryTabs
              tabs={tabs.map(({ id, key, title }) => ({
                id,
                title,
                count: counts[id] ?? 0,
                testID: `__inboxTab_${key}`,
              }))}
              selectedId={selected}
              onSelected={({ id }, index) => {
                // `index` refers to `tabs`, from which the shown tabs are mapped in the same
                // order. The event carries the tab's `key`, not its id or its translated title.
                track('inboxScreenMenuItemClick', { category: tabs[index]?.key ?? '' });
                setSelected(id);
              }}
            />
          }
        />
      }
      body={
        <PagedView
          list={inbox}
          beside={loaded}
          renderItem={drawMessage}
          screenName="inbox_screen"
          testID="__inbox_messages__"
          empty={<Placeholder image={<Mascot pose="search_fail" size={160} />} text={l10n.inboxEmpty} />}
        />
      }
    />
  );
}
