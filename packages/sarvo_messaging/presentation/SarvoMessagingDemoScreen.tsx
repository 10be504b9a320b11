/*
 * Puts the registration status, the sending form and the message history on three tabs. A message
 * is shown in a bottom sheet in two ways: when it arrives while this screen is subscribed, and
 * when its row in the history is tapped. Both use the same `show` function, so they share one
 * reference to the open sheet.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { type EntryHandle, useDependency, useNavigator } from 'sarvo_core';
import type { PushMessage } from 'sarvo_shared';
import { SarvoText, showSarvoBottomSheet, spacing, useSubscription } from 'sarvo_ui';
import { EmptyStateRow, MenuListView, SarvoAppBar, SarvoScaffold, TabbedPages } from 'sarvo_ui_components';
import { PushMessagesToken } from '../services.ts';
import { MessageForm } from './MessageForm.tsx';
import { RegistrationStatus } from './RegistrationStatus.tsx';

/** For developers: whether messages can reach this device, one to try it out, and all that have come. */
export function SarvoMessagingDemoScreen() {
  const messages = useDependency(PushMessagesToken);
  const show = useShowMessage();
  // Stands at the level of the screen, not of a tab, so the subscription does not depend on which
  // tab is chosen.
  useSubscription(messages.received, show);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title="Demo Notifications" />}
      body={
        <TabbedPages
          pages={[
            { title: 'Status', content: <RegistrationStatus /> },
            { title: 'Form', content: <MessageForm /> },
            { title: 'Types', content: <History onSelected={show} /> },
          ]}
        />
      }
    />
  );
}

function History({ onSelected }: { readonly onSelected: (message: PushMessage) => void }) {
  const history = useBloc(useDependency(PushMessagesToken).history);
  if (history.length === 0) return <EmptyStateRow />;
  // A message without a title goes by its `notificationType`: one with only `deeplink` there reads
  // "deeplink" above its time.
  const items = history.map(({ message, time }) => ({
    title: `${message.title ?? message.data?.notificationType ?? ''}\n${time}`,
    onTap: () => onSelected(message),
  }));
  return <MenuListView scrollable items={items} />;
}

/** One that comes takes the place of the one that is open. */
function useShowMessage(): (message: PushMessage) => void {
  const navigator = useNavigator();
  // A ref, since the handle has to outlast renders and storing it needs no new one.
  const open = useRef<EntryHandle>(null);
  return (message) => {
    open.current?.close();
    void showSarvoBottomSheet(navigator, (sheet) => {
      open.current = sheet;
      return (
        <View style={{ gap: spacing.m, padding: spacing.m }}>
          <SarvoText.subtitle1>{message.isDataMessage ? 'Data' : 'Notification'}</SarvoText.subtitle1>
          <SarvoText.body2>{JSON.stringify(message, null, 2)}</SarvoText.body2>
        </View>
      );
    });
  };
}
