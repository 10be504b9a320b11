export { type MessageOpens, type MessageType, messageTypes } from './domain/messageTypes.ts';
export { SarvoMessaging } from './SarvoMessaging.ts';
