import type { HttpClientOptions, HttpTimeouts } from 'sarvo_http';

export interface TiroApiSettings {
  readonly apiBaseUrl: string;
  /** One-time codes and push tokens. */
  readonly mobileCommonBaseUrl: string;
  readonly identityBaseUrl: string;
  readonly timeouts: HttpTimeouts;
  /** For the few calls that wait for another company. */
  readonly extendedTimeouts: HttpTimeouts;
}

export const defaultTimeouts = {
  timeouts: { connect: 25_000, receive: 25_000, send: 120_000 },
  extendedTimeouts: { connect: 30_000, receive: 30_000, send: 120_000 },
} as const satisfies Partial<TiroApiSettings>;

/** What the clients have in common: where they send, how long they wait, and the name that the back-end sees. */
export function optionSets(settings: TiroApiSettings) {
  const set = (baseUrl: string, name: string, timeouts = settings.timeouts): HttpClientOptions => ({
    baseUrl,
    headers: { 'x-zud': name },
    timeouts,
  });
  return {
    api: set(settings.apiBaseUrl, 'tiro_api_zud'),
    apiExtended: set(settings.apiBaseUrl, 'tiro_api_zud_extend_timeout', settings.extendedTimeouts),
    mobileCommon: set(settings.mobileCommonBaseUrl, 'mc_api_zud'),
    identity: set(settings.identityBaseUrl, 'identity_api_zud'),
    none: { baseUrl: '', headers: {}, timeouts: {} },
  };
}
export type OptionSet = keyof ReturnType<typeof optionSets>;
