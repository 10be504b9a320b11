export { L10nSarvoChatbot } from './l10n/L10nSarvoChatbot.ts';
