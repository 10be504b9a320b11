// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * The title goes into the app's own bar. The other three travel to the chat's page inside its
 * address, by way of buildUrl.
 */
interface Messages {
  readonly chatbotCustomerButtonText: string;
  readonly chatbotCustomerWelcomeText: string;
  readonly chatbotSendMessagePlaceholder: string;
  readonly chatbotTitle: string;
}

/**
 * Each catalogue has its own import, so its file is asked for only when that locale's function is
 * called.
 */
export const L10nSarvoChatbot = accessor<Messages>({
  package: 'chatbot',
  operations: [],
  catalogues: {
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
