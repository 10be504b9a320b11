/*
 * Adds the chat's screen to the app's routes, but only where the configuration has a base URL.
 */
import { ChildPackage, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import type { ChatbotConfiguration } from './domain/ChatbotConfiguration.ts';

/** Customers chat with the lender's bot, where there is one. */
export class SarvoChatbot extends ChildPackage {
  readonly name = 'SarvoChatbot';
  readonly #configuration: ChatbotConfiguration;

  constructor(configuration: ChatbotConfiguration) {
    super();
    this.#configuration = configuration;
  }

  override get routes() {
    if (!this.#configuration.baseUrl) return [];
    // The screen's code is imported inside the callback, so it loads only once the route calls for
    // it, and then gets the configuration.
    return [
      screenRoute(Screens.ChatbotScreen, { routeName: 'chatbot' }, async () =>
        (await import('./presentation/ChatbotScreen.tsx')).chatbotScreen(this.#configuration),
      ),
    ];
  }

  registerDependencies(): void {}
}
