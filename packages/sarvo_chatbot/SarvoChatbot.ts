import { ChildPackage, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import type { ChatbotConfiguration } from './domain/ChatbotConfiguration.ts';

/** Customers chat with the lender's bot. */
export class SarvoChatbot extends ChildPackage {
  readonly name = 'SarvoChatbot';
  readonly #configuration: ChatbotConfiguration;

  constructor(configuration: ChatbotConfiguration) {
    super();
    this.#configuration = configuration;
  }

  override get routes() {
    return [
      screenRoute(Screens.ChatbotScreen, { routeName: 'chatbot' }, async () =>
        (await import('./presentation/ChatbotScreen.tsx')).chatbotScreen(this.#configuration),
      ),
    ];
  }

  registerDependencies(): void {}
}
