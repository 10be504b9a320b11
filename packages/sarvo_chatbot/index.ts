export { SarvoChatbot } from './SarvoChatbot.ts';
