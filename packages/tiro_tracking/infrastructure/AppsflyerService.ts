/*
 * Wraps the attribution SDK: starts it, filters its deep links for a handler, and passes on the
 * customer id, push token and events. Most calls go through #attempt, which logs a rejection, but
 * logEvent returns the SDK's promise, so its caller has to deal with a failure.
 */
import type { Dimensions, IAppsflyerService, Logger } from 'sarvo_shared_core';
import type { IAttributionSdk } from './sdks/IAttributionSdk.ts';

interface AppsflyerServiceOptions {
  readonly sdk: IAttributionSdk;
  readonly logger: Logger;
  readonly devKey: string;
  /** The app's number or name in the store that it comes from. */
  readonly appId: string;
}

/** Building it starts the SDK. */
export class AppsflyerService implements IAppsflyerService {
  readonly #sdk: IAttributionSdk;
  readonly #logger: Logger;

  constructor({ sdk, logger, devKey, appId }: AppsflyerServiceOptions) {
    this.#sdk = sdk;
    this.#logger = logger;
    // A constructor cannot await, so #attempt has to catch a rejected start.
    this.#attempt('start', sdk.start({ devKey, appId, showDebug: false }));
  }

  setDeeplinkHandler(handler: (deeplink: string) => void): void {
    this.#sdk.addListener('onDeepLink', ({ status, clickEvent }) => {
      this.#logger.d(`DeeplinkService: deep link ${status}`);
      const value = clickEvent?.deep_link_value;
      if (status === 'found' && value) handler(value);
    });
  }

  async setCustomerUserId(id: string): Promise<void> {
    await this.#attempt('set customer id', this.#sdk.setCustomerUserId(id));
  }

  updateServerUninstallToken(pushToken: string): void {
    this.#attempt('update uninstall token', this.#sdk.updateServerUninstallToken(pushToken));
  }

  logEvent(eventName: string, values: Dimensions): Promise<void> {
    return this.#sdk.logEvent(eventName, values);
  }

  /**
   * The promise is already under way when it arrives here, so rejections are caught, not an
   * exception thrown while the call is made.
   */
  async #attempt(what: string, call: Promise<void>): Promise<void> {
    try {
      await call;
    } catch (error) {
      this.#logger.e(`Appsflyer: failed to ${what}`, error);
    }
  }
}
