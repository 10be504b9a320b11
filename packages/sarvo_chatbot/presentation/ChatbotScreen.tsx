/*
 * Shows the chat's page once it is known whose conversation the device holds. takeOverChat runs
 * first, and its answer tells ChatPage what to forget. Its keep runs when ChatPage reports the
 * page as loaded, so the customer isn't noted as the owner before that.
 */
import { ok } from 'neverthrow';
import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import { IDeeplinkService } from 'tiro_domain';
import type { ChatbotConfiguration } from '../domain/ChatbotConfiguration.ts';
import { takeOverChat } from '../infrastructure/takeOverChat.ts';
import { L10nSarvoChatbot } from '../l10n/L10nSarvoChatbot.ts';
import { buildUrl } from './buildUrl.ts';
import { ChatPage } from './ChatPage';

/** The page of the service that holds the chat. */
export const chatbotScreen = (configuration: ChatbotConfiguration) =>
  function ChatbotScreen() {
    const { di } = useSarvoCore();
    const l10n = useL10n(L10nSarvoChatbot);
    // Kept in state because the address is built anew in each render: a fresh time would change
    // it, and the page would load again in the middle of a chat.
    const [startTime] = useState(() => Date.now());
    const chat = useLoaded(async () => ok(await takeOverChat(di)));
    return (
      <SarvoScaffold
        isFullBleed
        appBar={<SarvoAppBar title={l10n.chatbotTitle} />}
        body={
          <LoadedView content={chat} screenName="chatbot_screen">
            {({ isAnew, isOthers, keep }) => (
              <ChatPage
                url={buildUrl(configuration, l10n, startTime)}
                isAnew={isAnew}
                isOthers={isOthers}
                onLoaded={keep}
                onLink={(url) => void di.get(IDeeplinkService).deeplinkOrLaunch(url)}
              />
            )}
          </LoadedView>
        }
      />
    );
  };
