/*
 * Loads one message by its id, turns its definition into a form and draws that with the message
 * renderers. The id comes from the list's message or, failing that, from the push message. Once
 * the form is on screen, the view is reported and the message marked as read. Links followed
 * inside the form report back through `MessageLinkContext`, and deleting asks first, then archives
 * the message and closes the screen.
 */
import type { FormElement } from 'dynamic_forms';
import { FormRenderer } from 'dynamic_forms/rendering';
import { errAsync } from 'neverthrow';
import { StyleSheet, View } from 'react-native';
import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { PushMessage } from 'sarvo_shared';
import { Failure, getFormattedAnalyticsText, Logger } from 'sarvo_shared_core';
import { SarvoIconButton, SarvoSnackBar, showQuestion, showSarvoToast, spacing } from 'sarvo_ui';
import {
  BrokenBlock,
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  useLoaded,
} from 'sarvo_ui_components';
import type { MessageDetailArguments } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { countMessages } from '../../infrastructure/inbox/countMessages.ts';
import { inboxEvents } from '../../infrastructure/inbox/inboxEvents.ts';
import { inboxRepository } from '../../infrastructure/inbox/inboxRepository.ts';
import { readMessage } from '../../infrastructure/inbox/readMessage.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { MessageLinkContext, messageRenderers } from './messageRenderers.tsx';

/** One message of the inbox, from the list or from the push message that announced it. */
export function MessageDetailScreen({ opened, message }: MessageDetailArguments) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroHome);
  // May be undefined, as when the list opens the screen and passes `opened` alone.
  const announcement = message as PushMessage | undefined;
  // Empty where it names none.
  const id = opened?.id ?? announcement?.data?.inboxItemId ?? '';
  const repository = inboxRepository(di);
  const content = useLoaded(async () => {
    // Without an id there is nothing to ask for, so the screen goes straight to its failure and
    // sends no request.
    if (id === '') return errAsync(Failure('unexpected'));
    const reply = await repository.getInboxMessage(id);
    // A failed reply skips `readMessage` and passes its failure on, so failures of loading and of
    // reading reach the view the same way.
    return reply.andThen((definition) => readMessage(definition, di.get(Logger)));
  });
  // May use `track` although it is declared further down, because this runs after the render has
  // finished. `track` itself has to follow `content`, whose value it reads.
  const onShown = () => {
    track('inboxMessageScreenView', { message: id });
    // From a push message `opened` is undefined, so the message is marked as read without knowing
    // whether it already was. From the list, this is skipped for one that has a `dateRead`.
    if (opened?.dateRead === undefined) void repository.mark({ id, mark: 'read' });
  };
  // A message from the list brings its external id along. For a push message, the id is missing
  // until the content has loaded.
  const { track } = useTracking(inboxEvents, {
    cd_external_message_id: opened?.externalMessageId ?? content.value?.externalMessageId,
  });

  // Nothing is tracked or counted before the customer confirms. After that, a failed archiving
  // leaves the screen open for another try, and a successful one closes it.
  const remove = async () => {
    const isSure = await showQuestion(navigator, {
      title: l10n.inboxConfirmDelete,
      button: l10n.yes,
      otherButton: l10n.no,
      testID: '__inboxDetailConfirmDeleteDialog__',
      buttonTestID: '__inboxDetailDeleteYesButton__',
      otherButtonTestID: '__inboxDetailDeleteNoButton__',
    });
    if (!isSure) return;
    track('inboxMessageScreenDeleteClick', { message: id });
    const title = opened?.title ?? announcement?.title ?? '';
    // Tells the two ways in apart: `all` for a message from the list, `notifications` for one from
    // a push message.
    countMessages(di)('delete', title, opened ? 'all' : 'notifications');
    const reply = await repository.mark({ id, mark: 'archived' });
    if (reply.isErr()) return showSarvoToast({ isSuccess: false });
    SarvoSnackBar.show(l10n.messageDeleted);
    close();
  };
  return (
    <SarvoScaffold
      testID="__messageDetailScreen__"
      appBar={
        <SarvoAppBar
          title={l10n.messageDetail}
          actions={[
            <SarvoIconButton
              key="delete"
              icon="trash_outline"
              label={l10n.delete}
              onPressed={id === '' ? undefined : () => void remove()}
              testID="__inboxDetailDeleteButton__"
            />,
          ]}
        />
      }
      body={
        <LoadedView content={content} screenName="message_detail_screen">
          {(form) => (
            <MessageLinkContext
              value={(link) =>
                track('inboxMessageScreenLinkClick', { message: id, link: getFormattedAnalyticsText(link) })
              }
            >
              <MessageForm form={form} onShown={onShown} />
            </MessageLinkContext>
          )}
        </LoadedView>
      }
    />
  );
}

/**
 * A component of its own so that `useOnOpened` belongs to the loaded form. In the screen itself it
 * would not wait for the content, and a message that failed to load could be marked as read.
 */
function MessageForm({ form, onShown }: { readonly form: FormElement; readonly onShown: () => void }) {
  useOnOpened(onShown);
  return (
    <StickyFooterShadow
      content={
        <View style={styles.content}>
          <FormRenderer
            form={form}
            renderers={messageRenderers}
            dispatch={() => {}}
            fallback={({ retry }) => <BrokenBlock onRetry={retry} />}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ content: { padding: spacing.m } });
