// What loads with the first message or the list of them.
export { InboxScreen } from './presentation/inbox/InboxScreen.tsx';
export { MessageDetailScreen } from './presentation/inbox/MessageDetailScreen.tsx';
