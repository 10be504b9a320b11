import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Screens } from 'tiro_domain';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

/** Leads to the chat, or to whatever else reaches a lender who has none. */
export function useChat() {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroCards);
  const hasChat = navigator.hasScreen(Screens.ChatbotScreen);
  return {
    text: hasChat ? l10n.tiroCardsDeliveryChatWithUs : l10n.tiroCardsContactCustomerService,
    open: () => void navigator.pushTyped(hasChat ? Screens.ChatbotScreen : Screens.ContactUsScreen),
  };
}
