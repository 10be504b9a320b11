import type { ClientName } from 'sarvo_http';
import type { ValueFlagKey } from 'sarvo_shared_core';
import type { OptionSet } from './TiroApiSettings.ts';

export interface NamedClient {
  readonly options: OptionSet;
  /** Whose token its requests carry; none where left out. */
  readonly token?: 'default' | 'authorized_token_manager';
  /** Names the page that a request comes from. */
  readonly isIdentity?: boolean;
  /** A feature flag whose value replaces the base URL. */
  readonly baseUrlFlag?: ValueFlagKey;
  readonly isNeverRepeated?: boolean;
  /** Answers from the response cache, as each request wishes. */
  readonly isCached?: boolean;
}

/** The HTTP clients, by the instance names that they are registered under. */
export const namedClients = {
  tiro_api_zud: { options: 'api', token: 'default', isCached: true },
  tiro_flag_controlled_base_url_zud: {
    options: 'api',
    token: 'default',
    baseUrlFlag: 'us_81908_api_base_url',
  },
  /** Analytics events for the lender's own collector. */
  forwarder_zud: { options: 'api', token: 'default', baseUrlFlag: 'f_79479_forwarder_url' },
  mc_api_zud: { options: 'mobileCommon', token: 'default' },
  tiro_api_zud_extend_timeout: { options: 'apiExtended', token: 'default' },
  identity_api_zud: { options: 'identity', token: 'default', isIdentity: true },
  /** Has no token while the app is locked. */
  identity_api_zud_authorized: {
    options: 'identity',
    token: 'authorized_token_manager',
    isIdentity: true,
  },
  /** Pictures of notifications, from any address. */
  external_api_zud: { options: 'none' },
  /** Refreshes tokens, so that it can neither wait for a new one nor use up an old one twice. */
  identity_refresh_api_zud: { options: 'identity', isIdentity: true, isNeverRepeated: true },
} as const satisfies Record<ClientName, NamedClient>;
