import { Observable } from 'rxjs';
import type { Dimensions } from 'sarvo_shared_core';

type Answer = Promise<boolean | null>;

/** The marketing platform's SDK. A build for phones brings it as a native module of the name "sas_collector". */
export interface SasCollectorSdk {
  handleMobileMessage(message: { readonly data: Readonly<Record<string, unknown>> }): Answer;
  addAppEvent(event: { readonly eventName: string; readonly properties: Dimensions }): Answer;
  addScreenEvent(screen: { readonly screenName: string }): Answer;
  registerForMobileMessages(message: { readonly token: string }): Answer;
  attachIdentity(identity: { readonly cuid: string }): Answer;
  detachIdentity(): Answer;
  setPushNotificationChannelId(channel: { readonly channelId: string }): Answer;
  setTenant(tenant: SasTenant): Answer;
  shutdown(): Answer;
  addListener(name: 'sas_collector_spot_click', hear: (event: Dimensions) => void): { remove(): void };
}

interface SasTenant {
  readonly tagServer: string;
  readonly appId: string;
  readonly tenantId: string;
}

/** Marketing's ear in the app. What fails there is answered with false, and disturbs nobody. */
export class SasCollector {
  readonly #sdk: SasCollectorSdk;
  #isIdentityAttached = false;
  #isTenantSet = false;

  constructor(sdk: SasCollectorSdk) {
    this.#sdk = sdk;
  }

  /** What happens to the spots: "spot_loaded", "spot_failed" and their like, each with the spot's id. */
  get spotEvents(): Observable<Dimensions> {
    return new Observable((subscriber) => {
      const listener = this.#sdk.addListener('sas_collector_spot_click', (event) => subscriber.next(event));
      return () => listener.remove();
    });
  }

  get isTenantSet(): boolean {
    return this.#isTenantSet;
  }

  /** True for a push message of the platform's own. */
  handleMobileMessage(data: Readonly<Record<string, unknown>>): Answer {
    return this.#ask((sdk) => sdk.handleMobileMessage({ data }));
  }

  addAppEvent(eventName: string, properties: Dimensions): Answer {
    return this.#ask((sdk) => sdk.addAppEvent({ eventName, properties }));
  }

  addScreenEvent(screenName: string): Answer {
    return this.#ask((sdk) => sdk.addScreenEvent({ screenName }));
  }

  registerForMobileMessages(token: string): Answer {
    return this.#ask((sdk) => sdk.registerForMobileMessages({ token }));
  }

  setPushNotificationChannelId(): Answer {
    return this.#ask((sdk) => sdk.setPushNotificationChannelId({ channelId: 'qz-self-care' }));
  }

  /** Tells whether anybody's identity is attached by now. */
  async attachIdentity(cuid: string): Promise<boolean> {
    if ((await this.#ask((sdk) => sdk.attachIdentity({ cuid }))) !== false) this.#isIdentityAttached = true;
    return this.#isIdentityAttached;
  }

  /** Tells whether nobody's identity is attached any more. */
  async detachIdentity(): Promise<boolean> {
    if (this.#isIdentityAttached)
      this.#isIdentityAttached = (await this.#ask((sdk) => sdk.detachIdentity())) === false;
    return !this.#isIdentityAttached;
  }

  async setTenant(tenant: SasTenant): Promise<boolean> {
    this.#isTenantSet = (await this.#ask((sdk) => sdk.setTenant(tenant))) ?? false;
    return this.#isTenantSet;
  }

  async shutdown(): Promise<boolean> {
    const answer = await this.#ask((sdk) => sdk.shutdown());
    this.#isTenantSet = false;
    return answer ?? false;
  }

  async #ask(call: (sdk: SasCollectorSdk) => Answer): Answer {
    try {
      return await call(this.#sdk);
    } catch (error) {
      console.warn('SasCollector error:', error);
      return false;
    }
  }
}
