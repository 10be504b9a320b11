import type { Dimensions } from 'sarvo_shared_core';

/** The install-attribution SDK. A build for phones brings it as a native module of the name "KubAttribution". */
export interface IAttributionSdk {
  start(options: {
    readonly devKey: string;
    readonly appId: string;
    readonly showDebug: boolean;
  }): Promise<void>;
  addListener(event: 'onDeepLink', listener: (result: DeepLinkResult) => void): void;
  setCustomerUserId(id: string): Promise<void>;
  updateServerUninstallToken(token: string): Promise<void>;
  logEvent(name: string, values: Dimensions): Promise<void>;
}

export interface DeepLinkResult {
  readonly status: 'found' | 'notFound' | 'error' | 'parseError';
  /** What the link carries. */
  readonly clickEvent?: { readonly deep_link_value?: string };
}
