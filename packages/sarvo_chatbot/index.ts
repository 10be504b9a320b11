export type { ChatbotConfiguration } from './domain/ChatbotConfiguration.ts';
export { SarvoChatbot } from './SarvoChatbot.ts';
