/*
 * Shows the inbox row in three states, each made from one base message with a few fields replaced.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { now, parseDateTime } from 'sarvo_shared_core';
import type { InboxMessage } from '../../domain/inbox/InboxMessage.ts';
import { InboxItem } from './InboxItem.tsx';

const meta = { title: 'Screens/Inbox', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
const message: InboxMessage = {
  id: '1',
  title: 'Your contract is ready',
  textPreview: 'You find it among your documents, where you can read it and keep a copy.',
  imageUrl: undefined,
  categoryId: '',
  archived: false,
  dateRead: undefined,
  dataReceived: parseDateTime('2026-07-15T08:00:00Z'),
  externalMessageId: undefined,
};
/**
 * The changes are spread last, so they win over the base message, and fields left out keep its
 * values.
 */
const storyOf = (changes: Partial<InboxMessage>): StoryObj => ({
  render: () => (
    <InboxItem
      message={{ ...message, ...changes }}
      categoryImage={undefined}
      onOpen={act}
      onDelete={act}
      onUnread={act}
    />
  ),
});

/**
 * The base message has no `dateRead`, which is what makes it unread.
 */
export const Unread = storyOf({});
/**
 * Any `dateRead` removes the dot and makes the row offer its unread swipe.
 */
export const Read = storyOf({ dateRead: now() });
export const LongTitle = storyOf({
  title: 'What everybody should know about interest before they sign a contract',
});
