/*
 * Puts the bot's code, its endpoint, the start time and the look of the chat into the query of the
 * service's address. The same arguments give the same address.
 */
import type { ChatbotConfiguration } from '../domain/ChatbotConfiguration.ts';
import type { L10nSarvoChatbot } from '../l10n/L10nSarvoChatbot.ts';

const red = '#e11931ff';

/** The chat's page in the app's colours and words. It says nothing about the customer. */
export function buildUrl(
  { botCode, baseUrl, serviceEndpoint, mascotUrl }: ChatbotConfiguration,
  l10n: typeof L10nSarvoChatbot,
  startTime: number,
): string {
  const styles = {
    primaryColor: '#d1d1d1ff',
    primaryTextColor: '#383838ff',
    secondaryColor: red,
    secondaryTextColor: '#ffffffff',
    buttonColor: '#fff2f3ff',
    buttonTextColor: '#383838ff',
    avatarBot: mascotUrl,
    sendMessagePlaceholder: l10n.chatbotSendMessagePlaceholder,
    customerLogo: mascotUrl,
    customerWelcomeText: l10n.chatbotCustomerWelcomeText,
    customerButtonText: l10n.chatbotCustomerButtonText,
    css: `i.v-icon { color: ${red} !important; }`,
  };
  // The styles travel as JSON, and must be encoded: a bare # from a colour would end the query
  // there. It becomes %23.
  const query = [
    `botcode=${botCode}`,
    `scendpoint=${encodeURIComponent(serviceEndpoint)}`,
    `time=${startTime}`,
    'subchannel=website_A',
    `styles=${encodeURIComponent(JSON.stringify(styles))}`,
  ];
  // The question mark is added here, so baseUrl must come without a query or fragment.
  return `${baseUrl}?&${query.join('&')}`;
}
